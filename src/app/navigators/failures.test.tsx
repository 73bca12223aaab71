import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { openOAuthVerificationPopup, sendCatchError } from '@dmrdev/valtry';
import { useAnimateModal } from '@/app/modals/host/use-animate-modal';
import { renderInApp } from '@/app/testing/render-in-app';

import { Banner } from './Banner';
import { AccountVerification } from './main/AccountVerification';

jest.useFakeTimers();
jest.mock('@dmrdev/valtry/core/error-actions', () => ({
  ...jest.requireActual('@dmrdev/valtry/core/error-actions'),
  sendCatchError: jest.fn(() => ({ type: 'REPORTED' })),
}));
jest.mock('@/app/screens/banner/XmppMessages', () => ({ XmppMessages: () => <MockFragile /> }));
jest.mock('@/app/screens/verify-account', () => ({
  OAuthVerificationPopup: () => <MockFragile />,
}));

let isBroken: boolean;

function MockFragile() {
  if (isBroken) throw new Error('Broken');
  return <Text>whole</Text>;
}

beforeEach(() => {
  isBroken = true;
  jest.spyOn(console, 'error').mockImplementation();
});

function Screen() {
  const { AnimateModal, showModal } = useAnimateModal();
  return (
    <>
      <Text onPress={() => showModal('forceSelvane')}>open</Text>
      {AnimateModal}
    </>
  );
}

test('a modal that fails is reported, and can be left or tried again', () => {
  renderInApp(<Screen />, {
    forceSelvane: { component: MockFragile, configs: { animateIn: 'none', hasClose: false } },
  });
  fireEvent.press(screen.getByText('open'));
  expect(sendCatchError).toHaveBeenCalledWith(new Error('Broken'), 'Drawing forceSelvane');
  fireEvent.press(screen.getByTestId('failure-back'));
  expect(screen.queryByTestId('failure')).toBeNull();

  fireEvent.press(screen.getByText('open'));
  isBroken = false;
  fireEvent.press(screen.getByTestId('failure-retry'));
  expect(screen.getByText('whole')).toBeTruthy();
});

test('a banner that fails comes back for the next notice', () => {
  renderInApp(<Banner />);
  isBroken = false;
  act(() => jest.runOnlyPendingTimers());
  expect(screen.getByText('whole')).toBeTruthy();
});

test('a pop-up that fails leaves the screens, and can be closed or tried again', async () => {
  const { dispatch, getState } = renderInApp(
    <>
      <Text>screens</Text>
      <AccountVerification />
    </>,
  );
  await act(async () => dispatch(openOAuthVerificationPopup()));
  expect(screen.getByText('screens')).toBeTruthy();
  fireEvent.press(screen.getByTestId('icon-back'));
  expect(getState().oAuthVerificationPopup.open).toBe(false);

  await act(async () => dispatch(openOAuthVerificationPopup()));
  isBroken = false;
  fireEvent.press(screen.getByTestId('failure-retry'));
  expect(screen.getByText('whole')).toBeTruthy();
});
