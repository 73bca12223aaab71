import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { rootReducer, updateStatistic } from '@dmrdev/valtry';
import type { RequestOptions } from '@dmrdev/valtry/core/request-actions';
import { statisticResults } from '@dmrdev/valtry/notifications/statistic-actions';
import { NavigationService } from '@/app/navigation/navigation-service';

import { NotificationButton } from './NotificationButton';

test.each([
  ['opens them once they are read', false, 'discovery', [['Notifications']]],
  ['opens nothing later when that failed', true, 'discovery', []],
  ['opens nothing over a screen that was opened since', false, 'chat', []],
])('a tap on unread notifications %s', (_case, hasFailed, laterPlace, opened) => {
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
  const request = dispatch.mock.calls[0][0] as RequestOptions;
  if (hasFailed) request.onErrorHook?.('');
  expect(navigate).not.toHaveBeenCalled();
  key = laterPlace;
  act(() => void store.dispatch(updateStatistic('notifications', false)));
  expect(navigate.mock.calls).toEqual(opened);
});
