/*
 * Tests the knob hook through a harness that plays the owner, then the drawn switch for taps while
 * disabled. The owner's value changes only when a test passes new props, which keeps what a tap
 * asks for apart from the answer to it. Fake timers carry the movement, so `wait` decides how far
 * the knob has come.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import { SwitchComponent } from './SwitchComponent';
import { useKnob } from './use-knob';

beforeEach(() => void jest.useFakeTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/**
 * `change` replaces the props as a whole: an option left out falls back to the defaults below, so
 * a test repeats the ones it needs.
 */
function knobOf(initial: { value: boolean; disabled?: boolean; changeValueImmediately?: boolean }) {
  const onValueChange = jest.fn();
  const { result, rerender } = renderHook(
    (props: typeof initial) =>
      useKnob({
        disabled: false,
        changeValueImmediately: true,
        speed: 12,
        onValueChange,
        ...props,
      }),
    { initialProps: initial },
  );
  return {
    onValueChange,
    change: rerender,
    tap: () => act(() => result.current.toggle()),
    // Rounded to the nearer side, as a spring can stop a hair from its end.
    getPosition: () => Math.round(result.current.position.get()),
  };
}

test('the owner moves the knob, not the tap', () => {
  const knob = knobOf({ value: false });
  knob.tap();
  wait(1000);
  // The value is still false, so the second tap asks for true again.
  knob.tap();
  expect(knob.onValueChange.mock.calls).toEqual([[true], [true]]);
  expect(knob.getPosition()).toBe(0);

  knob.change({ value: true });
  wait(1000);
  expect(knob.getPosition()).toBe(1);
});

test.each([
  { changeValueImmediately: true, atOnce: [[false]], later: [[false]] },
  { changeValueImmediately: false, atOnce: [], later: [[true]] },
])('a tap on a moving knob: %j', ({ changeValueImmediately, atOnce, later }) => {
  const knob = knobOf({ value: false, changeValueImmediately });
  knob.change({ value: true, changeValueImmediately });
  // Too short for the spring to rest: the value is true while the settled side is still false.
  wait(50);
  knob.tap();
  expect(knob.onValueChange.mock.calls).toEqual(atOnce);
  wait(2000);
  expect(knob.onValueChange.mock.calls).toEqual(later);
});

test('a disabled knob stays still and catches up afterwards', () => {
  const knob = knobOf({ value: false, disabled: true });
  knob.change({ value: true, disabled: true });
  wait(1000);
  expect(knob.getPosition()).toBe(0);
  knob.change({ value: true, disabled: false });
  wait(1000);
  expect(knob.getPosition()).toBe(1);
});

test('a disabled switch ignores taps', () => {
  const onValueChange = jest.fn();
  render(<SwitchComponent disabled onValueChange={onValueChange} testID="switch" />);
  fireEvent.press(screen.getByTestId('switch'));
  expect(onValueChange).not.toHaveBeenCalled();
});
