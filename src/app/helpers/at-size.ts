/** Asks for a picture in twice the points that it covers; the device's own stay as they are. */
export const atSize = (uri: string | null | undefined, width: unknown) =>
  uri?.startsWith('http') && typeof width === 'number'
    ? `${uri}${uri.includes('?') ? '&' : '?'}width=${Math.round(2 * width)}`
    : uri;
