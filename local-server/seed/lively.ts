import { onlineState } from '../world/member';
import { MINUTE } from '../world/time';
import type { World } from '../world/world';

/** Whoever is online at the start stays, so that the app never looks deserted. */
export function keepLively(world: World): () => void {
  const regulars = [...world.members.values()].filter((member) => onlineState(member) === 1);
  const timer = setInterval(() => regulars.forEach((member) => world.seen(member)), MINUTE);
  timer.unref();
  return () => clearInterval(timer);
}
