/*
 * Drives `useFirstModal` from the outside: `Shell` mounts it with a modal host, and the tests put
 * names into the store's queue or log a member in, let fake time pass and look for text on the
 * screen. The modals of `list` print their name and parameters, so a plain text query tells which
 * one is up. `close` and `show` are filled in by the rendered components, so a test can call them
 * only once something is rendered.
 */
import { act, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import {
  addModalQueue,
  getMyProfileSuccess,
  getSigninSuccess,
  setRNScreenState,
  Utilisateur,
} from '@dmrdev/valtry';
import { AuthInformation } from '@dmrdev/valtry/session/records';
import { BaseModal } from '@/app/components/modals/BaseModal';
import { NavigationService } from '@/app/navigation/navigation-service';

import type { ModalComponentProps, ModalList } from '../host/types';
import { useAnimateModal } from '../host/use-animate-modal';
import { renderInApp } from '@/app/testing/render-in-app';
import { useFirstModal } from './use-first-modal';

let close: () => void;
const modal = (name: string) => ({
  component: function Modal({ params, onDismiss }: ModalComponentProps) {
    // Each render overwrites it, so `close` dismisses the modal that rendered last.
    close = () => onDismiss();
    return <Text>{`${name} ${JSON.stringify(params)}`}</Text>;
  },
  configs: { animateIn: 'none' as const },
});
/**
 * `limitVisitProfile` is left out on purpose of the first test: the hook finds no entry for it and
 * has to skip it.
 */
const list = {
  comeBack: modal('comeBack'),
  freeInvitation: modal('freeInvitation'),
  lastFreeInvitation: modal('lastFreeInvitation'),
  forceSelvane: modal('forceSelvane'),
} as ModalList;

let show: ReturnType<typeof useAnimateModal>['showModal'];

function Shell() {
  const { AnimateModal, showModal, hideModal } = useAnimateModal();
  // Without a dependency list it runs after each render of `Shell`, so `show` doesn't go stale.
  useEffect(() => {
    show = showModal;
  });
  useFirstModal(showModal, hideModal, false);
  return AnimateModal;
}

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  // The service is shared by the tests, and some leave it on another screen. On 'Discovery' offers
  // may appear, but the tutorial isn't due.
  NavigationService.setCurrentScreen('Discovery');
});

jest.useFakeTimers();
/**
 * The asynchronous variant also lets promises run between the timers, which `present` needs: it
 * awaits before it shows anything.
 */
const settle = (time = 300) => act(() => jest.advanceTimersByTimeAsync(time));

it('shows one offer after the other, and passes over what is not there yet', async () => {
  const { dispatch } = renderInApp(<Shell />, list);
  act(() => {
    for (const name of ['limitVisitProfile', 'freeInvitation', 'lastFreeInvitation'])
      dispatch(addModalQueue(name));
  });
  await settle();
  // The case of the letters matters: /freeInvitation/ doesn't match 'lastFreeInvitation', so the
  // two offers can't be confused.
  expect(screen.getByText(/freeInvitation/)).toBeTruthy();
  act(() => close());
  await settle();
  expect(screen.getByText(/lastFreeInvitation/)).toBeTruthy();
});

it('waits for a modal that the member opened', async () => {
  const { dispatch } = renderInApp(<Shell />, list);
  act(() => show('forceSelvane'));
  act(() => dispatch(addModalQueue('freeInvitation')));
  await settle();
  expect(screen.queryByText(/freeInvitation/)).toBeNull();
  act(() => close());
  await settle();
  expect(screen.getByText(/freeInvitation/)).toBeTruthy();
});

it('waits for a window that the member opened, and for the next one', async () => {
  let openDialog: (isOpen: boolean) => void;
  function Dialog() {
    const [isOpen, setIsOpen] = useState(true);
    useEffect(() => {
      openDialog = setIsOpen;
    }, []);
    return <BaseModal visible={isOpen} />;
  }
  const { dispatch } = renderInApp(
    <>
      <Shell />
      <Dialog />
    </>,
    list,
  );
  act(() => dispatch(addModalQueue('freeInvitation')));
  act(() => show('forceSelvane'));
  await settle();
  // The dialog is still open beneath, so closing the modal alone must not let the offer through.
  act(() => close());
  await settle();
  expect(screen.queryByText(/freeInvitation/)).toBeNull();
  act(() => openDialog(false));
  // A gap of 100 ms between two windows is too short for the offer. Only the full 300 ms after the
  // last closing bring it.
  await settle(100);
  act(() => openDialog(true));
  await settle();
  expect(screen.queryByText(/freeInvitation/)).toBeNull();
  act(() => openDialog(false));
  await settle();
  expect(screen.getByText(/freeInvitation/)).toBeTruthy();
});

it("passes over one whose code can't be fetched", async () => {
  const load = () => Promise.reject(new Error('offline'));
  const { freeInvitation, lastFreeInvitation } = list;
  // `present` awaits `load` before it shows a modal. The rejection makes it give up this offer,
  // and the next in the queue gets its turn.
  const { dispatch } = renderInApp(<Shell />, {
    freeInvitation: { ...freeInvitation, component: Object.assign(() => null, { load }) },
    lastFreeInvitation,
  } as ModalList);
  act(() => {
    for (const name of ['freeInvitation', 'lastFreeInvitation']) dispatch(addModalQueue(name));
  });
  await settle();
  expect(screen.getByText(/lastFreeInvitation/)).toBeTruthy();
});

it.each(['VerificationLiveness', 'CardPayment'])('waits until %s is left', async (screenName) => {
  NavigationService.setCurrentScreen(screenName);
  const { dispatch } = renderInApp(<Shell />, list);
  act(() => dispatch(addModalQueue('freeInvitation')));
  await settle();
  expect(screen.queryByText(/freeInvitation/)).toBeNull();
  act(() => {
    NavigationService.setCurrentScreen('Discovery');
    // `useCurrentScreen` listens to the store and only then reads the service, so the screen is
    // set first and the dispatch makes the hook look again.
    dispatch(setRNScreenState({ screen: 'Discovery' }));
  });
  await settle();
  expect(screen.getByText(/freeInvitation/)).toBeTruthy();
});

it('tells a member who comes back why, once', async () => {
  const { dispatch, getState } = renderInApp(<Shell />, list);
  const session = Object.assign(new AuthInformation(), { comeback_from: 'suspended' });
  act(() => {
    dispatch(getSigninSuccess(session));
    // The rules are checked only when the profile has a uuid, so the session alone would queue
    // nothing.
    dispatch(getMyProfileSuccess(new Utilisateur({ uuid: 7 })));
  });
  await settle();
  expect(screen.getByText('comeBack {"comebackFrom":"suspended"}')).toBeTruthy();
  act(() => close());
  await settle();
  expect(screen.queryByText(/comeBack/)).toBeNull();
  // Showing the modal clears `comeback_from`. The check that follows this change finds no reason
  // left and queues nothing.
  expect(getState().modal).toEqual({ active: '', queue: [] });
});
