/** The multiple of `step` next to a value. */
export const roundToNearest = (value = 0, step = 1, direction: 'up' | 'down' = 'up') =>
  step ? (direction === 'up' ? Math.ceil : Math.floor)(value / step) * step : value;
