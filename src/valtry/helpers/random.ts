/** A whole number from `min` to `max`, both included. */
export function getRandomInt(min: number, max: number): number {
  const lowest = Math.ceil(min);
  return lowest + Math.floor(Math.random() * (Math.floor(max) - lowest + 1));
}

/** Up to `length` small letters; no secret. */
export const getRandomRefId = (length = 10) =>
  Math.random()
    .toString(36)
    .replace(/[^a-z]/g, '')
    .slice(0, length);

const GRADIENTS = [
  [45, '#00C1FF', '#2524FF'],
  [45, '#FF59F4', '#FF5978'],
  [43, '#FFCD3A', '#FF905A'],
  [-135, '#FF3359', '#FF7A2D'],
] as const;

export function randomGadientColor() {
  const [degrees, from, to] = GRADIENTS[getRandomInt(0, GRADIENTS.length - 1)];
  return {
    colors: [from, to] as const,
    backgroundImage: `linear-gradient(${degrees}deg, ${from} 0%, ${to} 100%)`,
    backColor: to,
  };
}
