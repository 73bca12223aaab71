import type { Placement } from './place-photo';

/** The shade that hides where a photo ends above the bottom of its frame. */
export function getFade({ frame, image }: Placement) {
  const gap = Math.max(0, frame.height - (image.height + image.top));
  if (!gap) return undefined;
  const height = gap * (gap >= 0.1 * image.height ? 2.5 : 3);
  const edge = height - gap;
  // It begins shortly before the photo's edge: any sooner, and a low photo would lose the face.
  const from = Math.max(gap - 60, edge - 110);
  // Black at the edge at the latest, or the edge would show.
  const to = Math.min(edge, from + 100);
  return { height, locations: [Math.max(0, from) / height, to / height] as const };
}
