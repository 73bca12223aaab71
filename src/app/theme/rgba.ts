/** "#rgb" and "#rrggbb" become an rgba text; any other colour comes back as it is. */
export function hex2rgba(colour: string, alpha = 1) {
  if (!/^#([\da-f]{3}){1,2}$/i.test(colour)) return colour;
  const digits = colour.length === 4 ? colour.slice(1).replace(/./g, '$&$&') : colour.slice(1);
  return `rgba(${channels(digits).join(',')}, ${alpha})`;
}

export const channels = (digits: string) =>
  [0, 2, 4].map((at) => parseInt(digits.slice(at, at + 2), 16));
