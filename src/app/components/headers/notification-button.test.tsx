import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { rootReducer } from '@dmrdev/valtry';
import { tellOutcome } from '@dmrdev/valtry/core/outcome';
import { statisticResults } from '@dmrdev/valtry/notifications/statistic-actions';
import { NavigationService } from '@/app/navigation/navigation-service';

import { NotificationButton } from './NotificationButton';

test.each([
  ['opens them once they are read', '', 'discovery', [['Notifications']]],
  ['opens nothing when that failed', 'error_try_again', 'discovery', []],
  ['opens nothing over a screen that was opened since', '', 'chat', []],
])('a tap on unread notifications %s', (_case, error, laterPlace, opened) => {
  let key = 'discovery';
  const container = { getCurrentRoute: () => ({ key, name: key }) };
  jest.spyOn(NavigationService, 'getCurrentNavigator').mockReturnValue(container as never);
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  navigate.mockClear();
  const store = createStore(rootReducer);
  store.dispatch(statisticResults.success({ data: { notifications: 3 } }));
  const dispatch = jest.spyOn(store, 'dispatch');
  render(
    <Provider store={store}>
      <NotificationButton />
    </Provider>,
  );

  fireEvent.press(screen.getByTestId('notification-btn'));
  expect(navigate).not.toHaveBeenCalled();
  key = laterPlace;
  tellOutcome(dispatch.mock.calls[0][0], error);
  expect(navigate.mock.calls).toEqual(opened);
});
