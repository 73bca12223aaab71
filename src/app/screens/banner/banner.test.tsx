import { act, fireEvent, screen } from '@testing-library/react-native';
import { useSelector } from 'react-redux';

import {
  clearAuthInfo,
  displayError,
  displaySuccess,
  displayXmppNotification,
  getMyPicturesSuccess,
  getMyProfileSuccess,
  hideMessage,
  setAuthInfo,
  updateSharedInfo,
  Utilisateur,
  type ApplicationState,
  type Picture,
} from '@dmrdev/valtry';
import { DisplayMessageModal } from '@/app/components/modals/shells/DisplayMessageModal';
import { NavigationService } from '@/app/navigation/navigation-service';
import { keepSession } from '@/app/testing/kept-session';
import { renderInApp } from '@/app/testing/render-in-app';

import { XmppMessages } from './XmppMessages';

jest.useFakeTimers();

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

function start() {
  const store = renderInApp(
    <>
      <DisplayMessageModal />
      <XmppMessages />
    </>,
  );
  act(() => {
    store.dispatch(getMyProfileSuccess(new Utilisateur({ uuid: 1, entity: 1, premium: true })));
    store.dispatch(getMyPicturesSuccess([{ id: 1 } as Picture]));
  });
  NavigationService.setCurrentScreen('Discovery');
  return { ...store, dispatch: (action: never) => act(() => void store.dispatch(action)) };
}

it('shows each message for four seconds, also one that is said again, the newest alone', () => {
  const { dispatch, getState } = start();
  dispatch(displaySuccess('Saved well') as never);
  wait(3000);
  dispatch(displayError('Then it failed') as never);
  expect(screen.queryByText('Saved well')).toBeNull();
  wait(3000);
  dispatch(displayError('Then it failed') as never);
  wait(3900);
  expect(screen.getByTestId('xmpp-message-error')).toBeTruthy();
  wait(100);
  wait(500);
  expect(screen.queryByText('Then it failed')).toBeNull();
  expect(getState().showMessage.message).toBe('');
  dispatch(displayError('Then it failed') as never);
  expect(screen.getByText('Then it failed')).toBeTruthy();
});

it('leads a member who must add a photo there, from any message', async () => {
  const { dispatch } = start();
  await keepSession();
  jest.spyOn(NavigationService, 'getCurrentNavigator').mockReturnValue({} as never);
  dispatch(getMyProfileSuccess(new Utilisateur({ uuid: 1, mandatoryPhoto: true })) as never);
  dispatch(getMyPicturesSuccess([]) as never);
  dispatch(displaySuccess('Saved well') as never);
  await act(async () => fireEvent.press(screen.getByTestId('xmpp-message-success')));
  expect(navigate).toHaveBeenLastCalledWith('BlurPhoto', { checkUploadPhoto: true });
});

it('takes a message back when the store does', () => {
  const { dispatch } = start();
  dispatch(displayError('Too early') as never);
  dispatch(hideMessage() as never);
  wait(500);
  expect(screen.queryByText('Too early')).toBeNull();
});

it('takes what was announced to a member back when they sign out, and leaves a toast', () => {
  const { dispatch } = start();
  const signIn = () => dispatch(setAuthInfo({ uuid: 1, token: 'token', puk: 'puk' }) as never);
  signIn();
  dispatch(
    displayXmppNotification({ type: 'message', body: 'Hello', pseudo_from: 'Sara' }) as never,
  );
  expect(screen.getByTestId('xmpp-message-info')).toBeTruthy();
  dispatch(clearAuthInfo() as never);
  expect(screen.queryByTestId('xmpp-message-info')).toBeNull();
  signIn();
  dispatch(displayError('Your session is over') as never);
  dispatch(clearAuthInfo() as never);
  expect(screen.getByText('Your session is over')).toBeTruthy();
});

it('makes links of what the service writes, never of what a member wrote', () => {
  const { dispatch } = start();
  const text = "Read <a href='https://example.com'>this</a>";
  dispatch(displayError(text) as never);
  expect(screen.getByRole('link')).toBeTruthy();
  dispatch(displayXmppNotification({ type: 'photo', body: text }) as never);
  expect(screen.queryByRole('link')).toBeNull();
  expect(screen.getByText(text)).toBeTruthy();
});

it('leads from a message to the conversation', async () => {
  const { dispatch } = start();
  const event = { type: 'message', body: 'Hello', id_from: 4, id_thread: 9, pseudo_from: 'Sara' };
  dispatch(displayXmppNotification(event) as never);
  await act(async () => fireEvent.press(screen.getByTestId('xmpp-message-info')));
  expect(navigate).toHaveBeenLastCalledWith(
    'Chat',
    expect.objectContaining({
      uuid: 4,
      threadId: 9,
      guest: expect.objectContaining({ entity: 2 }),
    }),
  );
  wait(500);
  expect(screen.queryByTestId('xmpp-message-info')).toBeNull();
});

it('knows by the session who may chat, until the profile and its photos have come', async () => {
  const { dispatch } = renderInApp(<XmppMessages />);
  NavigationService.setCurrentScreen('Discovery');
  const event = { type: 'message', body: 'Hello', id_from: 4, id_thread: 9, pseudo_from: 'Sara' };
  act(() => {
    dispatch(updateSharedInfo({ premium: true }));
    dispatch(displayXmppNotification(event));
  });
  await act(async () => fireEvent.press(screen.getByTestId('xmpp-message-info')));
  expect(navigate).toHaveBeenLastCalledWith('Chat', expect.objectContaining({ uuid: 4 }));
});

it('celebrates an accepted invitation', async () => {
  const { dispatch } = start();
  const event = {
    type: 'contact_request',
    sub_type: 'accepted',
    body: 'Sara said yes',
    id_from: 4,
  };
  dispatch(displayXmppNotification(event) as never);
  expect(screen.getByText('🎉 Sara said yes')).toBeTruthy();
  await act(async () => fireEvent.press(screen.getByRole('link')));
  expect(navigate).toHaveBeenLastCalledWith('Chat', expect.objectContaining({ uuid: 4 }));
});

it('announces an event that came before the first screen', () => {
  const Late = () =>
    useSelector((state: ApplicationState) => state.xmppNotification.display) && <XmppMessages />;
  const { dispatch } = renderInApp(<Late />);
  NavigationService.setCurrentScreen('Discovery');
  act(() => void dispatch(displayXmppNotification({ type: 'photo', body: 'Came early' }) as never));
  expect(screen.getByTestId('xmpp-message-info')).toBeTruthy();
});

it('shows a notice that is there before its toast', () => {
  renderInApp(
    <DisplayMessageModal
      clearMessageCustom={() => {}}
      messageCustom="Came early"
      onlyIOS={false}
    />,
  );
  expect(screen.getByText('Came early')).toBeTruthy();
});
