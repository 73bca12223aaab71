/*
 * Pins how blur options extend an address that already has a query.
 */
import { getBlurredImageUri } from './blurred-image';

test('only a private photo is asked for blurred', () => {
  expect(getBlurredImageUri('/a?w=2', true, 3)).toBe('/a?w=2&v=pixelblur&v_blur=3');
  expect(getBlurredImageUri('/a')).toBe('/a');
});
