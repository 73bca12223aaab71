/*
 * Checks what signing out leaves on the device: a record for a member who asked for it, another
 * member's record untouched, and a way out even when storage fails. Each test calls start, which
 * renders the dialog for member 7 and returns the function that confirms it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getMyProfileSuccess, Utilisateur } from '@dmrdev/valtry';
import { asyncLogout } from '@/app/service/log-out';
import { getValueRememberDevice, saveValueRememberDevice } from '@/app/service/remember-device';
import { storage } from '@/platform/storage';

import { ConfirmLogout } from './ConfirmLogout';
import { renderInApp } from '@/app/testing/render-in-app';

jest.mock('@/app/service/log-out', () => ({ asyncLogout: jest.fn() }));

/**
 * Lets pending promises, such as the storage reads made on mount, finish inside act.
 */
const settle = () => act(async () => {});

async function start() {
  await storage.setItem('uuid', '7');
  await storage.setItem('puk', 'secret');
  const close = jest.fn();
  const { dispatch } = renderInApp(
    <ConfirmLogout
      onDismiss={close}
      params={undefined}
      sendModalEvent={jest.fn()}
      showModal={jest.fn()}
    />,
  );
  const me = { uuid: 7, connectBy: 'email', email: 'sara@example.com' };
  act(() => void dispatch(getMyProfileSuccess(new Utilisateur(me))));
  await settle();
  return async () => {
    fireEvent.press(screen.getByTestId('btn-confirm-logout'));
    // asyncLogout is called last, after the dialog closes, so waiting for it covers the check on
    // close as well.
    await waitFor(() => expect(asyncLogout).toHaveBeenCalled());
    expect(close).toHaveBeenCalled();
  };
}

// Forgets the calls, so that one test's logout can't satisfy the next; a spy's implementation is
// not undone by this.
afterEach(() => jest.clearAllMocks());

it('remembers a member who wants it, and then asks no more', async () => {
  const logout = await start();
  expect(screen.getByText('sara@example.com')).toBeTruthy();
  fireEvent.press(screen.getByTestId('remember-device'));
  await logout();
  expect(await getValueRememberDevice()).toMatchObject({ uuid: '7', puk: 'secret' });

  // The record saved by the logout above is still there, and its uuid equals the stored one, so
  // the box is gone.
  await start();
  expect(screen.queryByTestId('remember-device')).toBeNull();
});

it('leaves another member’s record alone', async () => {
  await saveValueRememberDevice({ uuid: '8', puk: 'other', connectBy: 'phone' });
  const logout = await start();
  await logout();
  expect(await getValueRememberDevice()).toMatchObject({ uuid: '8' });
});

it('signs out also when the device can’t forget', async () => {
  const logout = await start();
  // Broken only after start, so the reads on mount succeed and those of the logout fail.
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('Broken'));
  await logout();
});
