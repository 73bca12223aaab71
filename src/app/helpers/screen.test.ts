/*
 * Checks the size helpers on a mocked screen 400 wide with 2.625 pixels to the point, then the
 * texts that convertDistance gives for each unit.
 */
import { getScreenSize } from '@/platform/screen';

import { convertDistance } from './units';

jest.mock('@/platform/screen', () => ({ getScreenSize: jest.fn() }));

// 33 per cent of 400 is 132, or 346.5 pixels, which rounds to 347. Below a scale of 1 the width
// skips that pixel step and stays 132.
test.each([
  [1, 33, 347 / 2.625, 347 / 2.625],
  [0.85, 33, 132, 347 / 2.625 / 0.85],
  [1.3, '5', 53 / 2.625, 53 / 2.625 / 1.3],
])('at the text size %d, %s per cent of the width', (fontScale, percent, width, fontSize) => {
  jest
    .mocked(getScreenSize)
    .mockReturnValue({ width: 400, height: 800, pixelRatio: 2.625, fontScale });
  // The width is read while the module loads, so each row sets the mock first and then loads a
  // fresh copy.
  jest.isolateModules(() => {
    const screen = jest.requireActual<typeof import('./screen')>('./screen');
    expect(screen.widthPercentageToDP(percent)).toBeCloseTo(width);
    expect(screen.responsiveFontWidth(percent)).toBeCloseTo(fontSize);
  });
});

test.each([
  [175, 'both', '1m75'],
  [175, 'feet', "5'9''"],
  [100, 'mi', '62 mi'],
  [150, 'km', '150 km'],
  [undefined, 'mi', '0 mi'],
])('%s in the unit %s reads %s', (value, unit, text) => {
  expect(convertDistance(value, unit)).toBe(text);
});
