import { channels } from '@/app/theme/rgba';

export { hex2rgba } from '@/app/theme/rgba';

/** `count` colours that lead from one colour to the other, both included. */
export function splitGradient(from: string, to: string, count: number) {
  if (![from, to].every((colour) => /^#?[\da-f]{6}$/i.test(colour))) return [];
  const [start, end] = [from, to].map((colour) => channels(colour.replace('#', '')));
  return Array.from({ length: count }, (_, i) => {
    const t = count > 1 ? i / (count - 1) : 0;
    const mixed = start.map((value, c) => Math.round(value * (1 - t) + end[c] * t));
    return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
  });
}

const gradient = (degrees: number, from: string, to: string) => ({
  colors: [from, to] as const,
  backgroundImage: `linear-gradient(${degrees}deg, ${from} 0%, ${to} 100%)`,
  backColor: to,
});

const GRADIENTS = [
  gradient(45, '#00C1FF', '#2524FF'),
  gradient(45, '#FF59F4', '#FF5978'),
  gradient(43, '#FFCD3A', '#FF905A'),
  gradient(-135, '#FF3359', '#FF7A2D'),
];

export const randomGadientColor = () => GRADIENTS[Math.floor(Math.random() * GRADIENTS.length)];
