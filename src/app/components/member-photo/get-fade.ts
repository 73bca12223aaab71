import type { Placement } from './place-photo';

/** The shade that hides where a photo ends above the bottom of its frame. */
export function getFade({ frame, image }: Placement) {
  const gap = Math.max(0, frame.height - (image.height + image.top));
  if (!gap) return undefined;
  const height = gap * (gap >= 0.1 * image.height ? 2.5 : 3);
  const from = Math.max(0, gap - 60) / height;
  // Black at the photo's edge at the latest, or the edge would show.
  const to = Math.min(height - gap, gap + 40) / height;
  return { height, locations: [from, to] as const };
}
