/*
 * Checks both range sliders by dragging their handles with simulated touches and comparing what
 * they report. `drag` plays a whole gesture on one handle, and the tests read the outcome from
 * `onValueChange`. Tracks are sized so that the expected values can be worked out by hand.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { RangeSlider } from './RangeSlider';
import { SimpleRangeSlider } from './SimpleRangeSlider';

type Step = { pageX?: number; pageY?: number };

function drag(handle: number, ...steps: Step[]) {
  // The grant is at 0, so a step's position is the whole travel since then, not the distance from
  // the previous step.
  const send = (event: string, step?: Step) =>
    fireEvent(screen.getAllByRole('adjustable')[handle], event, {
      nativeEvent: { pageX: 0, pageY: 0, ...step },
    });
  send('responderGrant');
  steps.forEach((step) => send('responderMove', step));
  send('responderRelease');
}

// Up is negative. 30 of 300 points over a range of 110 is 11, so 160 becomes 171; then 79 points
// add 28.97, which rounds to 200. The move to -900 changes nothing.
test('a height counts from the start, follows a drag, and ignores what lies off the track', () => {
  const report = jest.fn();
  const heights = { min: 140, max: 250, size: 300, unit: 'both', defaultValue: [160] };
  render(<RangeSlider {...heights} isVertical onValueChange={report} />);
  drag(0, { pageY: -10 }, { pageY: -30 });
  drag(0, { pageY: -79 }, { pageY: -900 });
  expect(report.mock.calls).toEqual([[[160]], [[171]], [[200]]]);
  expect(screen.getByText("2m\n(6'7'')")).toBeTruthy();
});

// The first handle goes from 30 to 60 and passes the one at 40.
test('handles that passed each other are reported in order', () => {
  const report = jest.fn();
  const track = { min: 0, max: 100, size: 100, defaultValue: [30, 40] };
  render(<RangeSlider {...track} isDouble onValueChange={report} />);
  drag(0, { pageX: 30 });
  expect(report).toHaveBeenLastCalledWith([40, 60]);
});

// One point is one value here. The 5 starts at the minimum, 18, so 10 points give 28 and 22 give
// 40; 50 would pass the other handle and is not reported.
test('the simple handles meet, but never pass', () => {
  const report = jest.fn();
  const track = { min: 18, max: 99, width: 81, defaultValue: [40, 5] };
  render(<SimpleRangeSlider {...track} onValueChange={report} />);
  drag(0, { pageX: 10 }, { pageX: 22 }, { pageX: 50 });
  expect(report.mock.calls).toEqual([[[28, 40]], [[40, 40]]]);
});
