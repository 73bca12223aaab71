/**
 * The address of a photo with blurred faces. `level` tells apart the versions of the blurring, so
 * that no older one comes from a cache.
 */
export function getBlurredImageUri(
  address?: string | null,
  isPixelated?: boolean,
  level?: string | number,
): string {
  if (!address) return '';
  const options = [isPixelated && 'v=pixelblur', level && `v_blur=${level}`].filter(Boolean);
  if (!options.length) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${options.join('&')}`;
}
