import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { rootReducer, updateStatistic } from '@dmrdev/valtry';
import type { RequestOptions } from '@dmrdev/valtry/core/request-actions';
import { statisticResults } from '@dmrdev/valtry/notifications/statistic-actions';
import { NavigationService } from '@/app/navigation/navigation-service';

import { NotificationButton } from './NotificationButton';

test.each([
  ['opens them once they are read', false, [['Notifications']]],
  ['opens nothing later when that failed', true, []],
])('a tap on unread notifications %s', (_case, hasFailed, opened) => {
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
  act(() => void store.dispatch(updateStatistic('notifications', false)));
  expect(navigate.mock.calls).toEqual(opened);
});
