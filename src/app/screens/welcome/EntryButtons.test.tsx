import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { getDeeplinkSigninError, getSigninAttempt, rootReducer } from '@dmrdev/valtry';
import { INVALID_RESPONSE } from '@dmrdev/valtry/core/http';
import { storage } from '@/platform/storage';

import { EntryButtons } from './EntryButtons';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const member = { uuid: '12', puk: 'key', connectBy: 'email' };
const daysAgo = (days: number) => dayjs().subtract(days, 'day').toISOString();

async function open(record: object) {
  await storage.setItem('rememberDevice', JSON.stringify(record));
  const store = createStore(rootReducer);
  jest.spyOn(store, 'dispatch');
  render(
    <Provider store={store}>
      <EntryButtons onLogIn={() => {}} onRegister={() => {}} />
    </Provider>,
  );
  return store.dispatch;
}

test('a remembered member comes back with one tap', async () => {
  const dispatch = await open({ ...member, dateLogout: daysAgo(60) });
  fireEvent.press(await screen.findByTestId('se_reconnect-button'));
  const details = { uuid: '12', secret: 'key', connectBy: 'email' };
  await waitFor(() =>
    expect(dispatch).toHaveBeenCalledWith({ type: 'GET_DEEPLINK_SIGNIN_REMEMBER_ME', details }),
  );
});

test.each([
  ['the server refuses', 'Your account is closed', false],
  ['cannot be reached', INVALID_RESPONSE, true],
])('a reconnection that %s', async (_case, error, isKept) => {
  const dispatch = await open({ ...member, dateLogout: daysAgo(1) });
  fireEvent.press(await screen.findByTestId('se_reconnect-button'));
  act(() => dispatch(getSigninAttempt(true)));
  act(() => dispatch(getDeeplinkSigninError(error)));
  await screen.findByTestId(isKept ? 'se_reconnect-button' : 'register-button');
  expect(Boolean(await storage.getItem('rememberDevice'))).toBe(isKept);
});

test.each([
  ['is too old', { ...member, dateLogout: daysAgo(61) }],
  ['has no key', { ...member, puk: '', dateLogout: daysAgo(1) }],
  ['has no date', { ...member, dateLogout: 'yesterday' }],
])('a record that %s is forgotten', async (_case, record) => {
  await open(record);
  await waitFor(async () => expect(await storage.getItem('rememberDevice')).toBeNull());
  expect(screen.getByTestId('register-button')).toBeTruthy();
});
