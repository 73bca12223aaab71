import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Modal, Text } from 'react-native';

import { useTimeout } from '@/app/hooks/use-timeout';
import { NavigationService } from '@/app/navigation/navigation-service';
import { areCutShort, closeWindows } from '@/app/navigation/open-windows';

import { BaseModal } from './BaseModal';
import { useAfterWindow, useHasModalFlag, useWhileAway, useWindow } from './windows';

// As on an iPhone.
jest.mock('@/platform/window-end', () => ({ windowEnd: { isTold: true, afterUnmount: 500 } }));
jest.useFakeTimers();

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
/** The system has taken the window away. */
const tellEnd = (index: number) =>
  act(async () => screen.UNSAFE_getAllByType(Modal)[index].props.onDismiss());

function Window({ isOpen }: { isOpen: boolean }) {
  useHasModalFlag(isOpen);
  return null;
}

it.each([
  ['the upper first', [true, false], [false, false]],
  ['the lower first', [false, true], [false, false]],
])('the app knows of two windows until both have closed, %s', (_order, one, none) => {
  const Windows = ({ open }: { open: boolean[] }) =>
    open.map((isOpen, i) => <Window key={i} isOpen={isOpen} />);
  const { rerender, unmount } = render(<Windows open={[true, true]} />);
  act(() => rerender(<Windows open={one} />));
  expect(NavigationService.getHasModal()).toBe(true);
  act(() => rerender(<Windows open={none} />));
  expect(NavigationService.getHasModal()).toBe(false);

  act(() => rerender(<Windows open={[true, false]} />));
  unmount();
  expect(NavigationService.getHasModal()).toBe(false);
});

it('a second window waits until the first has really gone, however slow the phone', async () => {
  function Owner() {
    const [shown, show] = useState('first');
    const afterWindow = useAfterWindow();
    function goOn() {
      show('');
      afterWindow(() => show('second'));
    }
    return (
      <>
        <BaseModal visible={shown === 'first'}>
          <Text onPress={goOn}>go on</Text>
        </BaseModal>
        <BaseModal visible={shown === 'second'}>
          <Text>second</Text>
        </BaseModal>
      </>
    );
  }
  render(<Owner />);
  fireEvent.press(screen.getByText('go on'));
  await wait(1500);
  expect(screen.queryByText('second')).toBeNull();
  await tellEnd(0);
  expect(screen.getByText('second')).toBeTruthy();
});

it('what comes from outside waits until all windows have gone, and for none that stays', async () => {
  const asked: string[] = [];
  function Page({ name, stays = false }: { name: string; stays?: boolean }) {
    const [isOpen, setIsOpen] = useState(true);
    const close = () => {
      asked.push(name);
      setIsOpen(stays);
    };
    return <BaseModal onDismiss={close} visible={isOpen} />;
  }
  render(
    <>
      <Page name="lower" />
      <Page name="busy" stays />
      <Page name="upper" />
    </>,
  );
  const open = jest.fn();
  await act(async () => void closeWindows().then(open));
  await wait(500);
  expect(asked).toEqual(['upper']);
  await tellEnd(2);
  await wait(100);
  await wait(500);
  expect(asked).toEqual(['upper', 'busy', 'lower']);
  expect(open).not.toHaveBeenCalled();
  await tellEnd(0);
  expect(open).toHaveBeenCalled();
});

it('what lies beneath a leaving window is closed, too, and one that fails to close stops nothing', async () => {
  function Page({ fails = false }: { fails?: boolean }) {
    const [isOpen, setIsOpen] = useState(true);
    function close() {
      if (fails) throw new Error('no');
      setIsOpen(false);
    }
    return <BaseModal onDismiss={close} visible={isOpen} />;
  }
  function Stack() {
    const [isOnTop, setIsOnTop] = useState(true);
    useWindow({ isSystem: false, isThere: isOnTop, isLeaving: isOnTop }, {});
    useTimeout(() => setIsOnTop(false), 300);
    return isOnTop ? null : <Page />;
  }
  render(
    <>
      <Page fails />
      <Stack />
    </>,
  );
  const open = jest.fn();
  await act(async () => void closeWindows().then(open));
  await wait(300);
  expect(open).not.toHaveBeenCalled();
  await wait(200);
  await wait(3000);
  expect(open).toHaveBeenCalled();
  expect(screen.UNSAFE_getAllByType(Modal).map(({ props }) => props.visible)).toEqual([
    true,
    false,
  ]);
  expect(areCutShort()).toBe(false);
});

it('a double press opens one picker, and the next press another', async () => {
  let answer = () => {};
  const pick = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
  const { result } = renderHook(useWhileAway);
  const press = () => act(async () => result.current(pick));
  await press();
  await press();
  expect(pick).toHaveBeenCalledTimes(1);
  await act(async () => answer());
  await press();
  expect(pick).toHaveBeenCalledTimes(2);
  // One that never opened bars nothing.
  await wait(1000);
  await press();
  expect(pick).toHaveBeenCalledTimes(3);
});
