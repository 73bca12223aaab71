import type { World } from '../world/world';
import { seedLives } from './lives';
import { seedMembers } from './members';
import { Dice } from './random';

/** The same members, faces and conversations at each start; only the dates move along. */
export function seedWorld(world: World) {
  const dice = new Dice(20_260);
  seedMembers(world, dice);
  seedLives(world, dice);
}
