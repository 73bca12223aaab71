import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { hasWindow } from '@/app/navigation/open-windows';

import { GrowingField } from './GrowingField';

test('nothing opens while the member writes, until the keyboard is put away', () => {
  const nothing = () => {};
  const handlers = { onChangeText: nothing, onLines: nothing, onTouch: nothing };
  render(<GrowingField {...handlers} ref={null} isEditable placeholder="" value="" />);
  const field = screen.getByTestId('chat-input');
  const tell = (event: string) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { height: 300 } }));
  const steps: [() => unknown, boolean][] = [
    [() => fireEvent(field, 'focus'), true],
    [() => tell('keyboardDidShow'), true],
    // Android's back key: no blur comes.
    [() => tell('keyboardDidHide'), false],
    [() => tell('keyboardDidShow'), true],
    [() => fireEvent(field, 'blur'), false],
    [() => fireEvent(field, 'focus'), true],
  ];
  for (const [step, isWriting] of steps) {
    step();
    expect(hasWindow()).toBe(isWriting);
  }
  screen.unmount();
  expect(hasWindow()).toBe(false);
});
