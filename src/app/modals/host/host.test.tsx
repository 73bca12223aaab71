/*
 * Drives the modal host through a real render: `Opener` hands the operations to the tests and
 * records reports, `Host` does the drawing, and the fake modal hands out its own props. Tests act
 * through `modals` from outside and `inside` from within, move the fake clock, and then look at
 * the screen and the store. `start` must run first in each test, as it mounts all of this and
 * returns the reader of the stack.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { onBackButton } from '@/platform/back-button';

import { renderInApp } from '@/app/testing/render-in-app';
import type { ModalComponentProps, ModalList } from './types';
import { useAnimateModal } from './use-animate-modal';

jest.useFakeTimers();
// Keeps the handler that the host registers, so `pressBack` can call it; the inner function stands
// in for unsubscribing.
jest.mock('@/platform/back-button', () => ({ onBackButton: jest.fn(() => () => {}) }));

let modals: ReturnType<typeof useAnimateModal>;
let inside: ModalComponentProps;
const heard = jest.fn();

const Modal = (props: ModalComponentProps) => {
  // Without a dependency list this runs after every render, so `inside` holds the props of the
  // modal drawn last.
  useEffect(() => {
    inside = props;
  });
  return <Text>{JSON.stringify(props.params ?? {})}</Text>;
};
/**
 * Names left out here count as unregistered, which the test of the missing modal relies on.
 * `comeBack` has no configs and so takes the defaults, with a 300 ms exit.
 */
const list = {
  comeBack: { component: Modal },
  limitVisitProfile: { component: Modal, configs: { animateIn: 'none' } },
  profileEvolve: { component: Modal, configs: { hasClose: false, canPressBackdrop: false } },
} as ModalList;

/** Opens modals but doesn't draw them. */
function Opener() {
  const operations = useAnimateModal();
  const { modalData } = operations;
  useEffect(() => {
    modals = operations;
  });
  // Skips the null that follows each report, so the calls of `heard` count reports alone.
  useEffect(() => {
    if (modalData) heard(modalData);
  }, [modalData]);
  return null;
}

const Host = () => useAnimateModal().AnimateModal;

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const pressBack = () => act(() => void jest.mocked(onBackButton).mock.lastCall?.[0]());

function start() {
  const { getState } = renderInApp(
    <>
      <Opener />
      <Host />
    </>,
    list,
  );
  // Reads the store anew at each call: the open names from bottom to top, then the active one,
  // which is empty when none is open.
  return () => {
    const { rnscreenState, modal } = getState();
    return [...rnscreenState.modals, `active: ${modal.active}`];
  };
}

it('draws the last one opened, and the one beneath with its params when that closes', () => {
  const getModals = start();
  act(() => modals.showModal('comeBack', { comebackFrom: 'first' }));
  act(() => inside.showModal('limitVisitProfile'));
  expect(screen.queryByText(/first/)).toBeNull();
  expect(getModals()).toEqual(['comeBack', 'limitVisitProfile', 'active: limitVisitProfile']);

  // `limitVisitProfile` has no animation and leaves at once, so no time needs to pass before the
  // checks.
  act(() => inside.onDismiss());
  expect(screen.getByText(/first/)).toBeTruthy();
  expect(getModals()).toEqual(['comeBack', 'active: comeBack']);
  fireEvent.press(screen.getByTestId('animate-modal-backdrop'));
  // The exit takes 300 ms: at 299 the modal is still drawn, and one more removes it.
  wait(299);
  expect(screen.getByText(/first/)).toBeTruthy();
  wait(1);
  expect(screen.queryByText(/first/)).toBeNull();
  expect(getModals()).toEqual(['active: ']);
});

it('runs what shall follow once the modal has gone', () => {
  const getModals = start();
  const follow = jest.fn(() => expect(getModals()).toEqual(['active: ']));
  act(() => modals.showModal('comeBack', { comebackFrom: 'deleted' }));
  act(() => inside.onDismiss(follow));
  // The second dismissal comes while the modal is leaving and is ignored, so `follow` runs once.
  act(() => inside.onDismiss(follow));
  // 300 ms of exit and 100 ms of pause make 400: at 399 nothing has run, and the next 10 pass the
  // mark.
  wait(399);
  expect(follow).not.toHaveBeenCalled();
  wait(10);
  expect(follow).toHaveBeenCalledTimes(1);
});

it('takes its dismissal as a press handler', () => {
  const getModals = start();
  act(() => modals.showModal('limitVisitProfile'));
  // A press handler receives the event as its first argument, where `afterFn` would be; not being
  // a function, it is never scheduled.
  act(() => inside.onDismiss({ nativeEvent: {} } as never));
  wait(100);
  expect(getModals()).toEqual(['active: ']);
});

it('forgets the params of a closed modal', () => {
  start();
  act(() => modals.showModal('limitVisitProfile', { secret: 1 } as never));
  act(() => inside.onDismiss());
  // Opened anew without params, the name is no longer in the stack, so nothing is carried over
  // from the first time.
  act(() => modals.showModal('limitVisitProfile'));
  expect(screen.getByText('{}')).toBeTruthy();
});

it('closes with the back key only what a member may close', () => {
  const getModals = start();
  act(() => modals.showModal('profileEvolve'));
  pressBack();
  // Longer than an exit, so a modal that had begun to leave would be gone by now.
  wait(400);
  expect(getModals()).toContain('profileEvolve');
  act(() => modals.showModal('limitVisitProfile'));
  pressBack();
  expect(getModals()).toEqual(['profileEvolve', 'active: profileEvolve']);
});

it('says in development that a modal is missing, and opens nothing', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const getModals = start();
  act(() => modals.showModal('saveFilterForm'));
  expect(getModals()).toEqual(['active: ']);
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

it('lets every listener hear a report once', () => {
  start();
  act(() => modals.showModal('comeBack', { comebackFrom: 'deleted' }));
  act(() => inside.sendModalEvent({ action: 'goToPayment' }));
  expect(heard).toHaveBeenCalledWith({ modal: 'comeBack', data: { action: 'goToPayment' } });
  // Lets the zero-delay timer run that sets the event back to null.
  wait(0);
  expect(modals.modalData).toBeNull();
  expect(heard).toHaveBeenCalledTimes(1);
});
