import { ClientConfiguration } from '../core/config';
import { LOWEST_SCORE, MAXIMUM_VISITED } from '../core/constants';

const DAY = 86_400_000;

const storage = () => ClientConfiguration.getInstance().getStorage();
const storeVisits = (visited: string[]) =>
  storage().setItem('visitedProfiles', JSON.stringify(visited));

async function hasLowScore() {
  const score = await storage().getItem('profileScore');
  return Boolean(score) && Number(score) * 100 < LOWEST_SCORE;
}

/** The profiles visited in the present 24 hours; new ones start with an empty list. */
async function readVisits(): Promise<string[]> {
  const start = Number(await storage().getItem('lastLogin24'));
  if (Date.now() - start < DAY) {
    return JSON.parse((await storage().getItem('visitedProfiles')) || '[]');
  }
  await storage().setItem('lastLogin24', String(Date.now()));
  await storeVisits([]);
  return [];
}

/** A member with little in the profile may visit only so many others a day. */
export const isLimitVisit = async () =>
  (await hasLowScore()) && (await readVisits()).length >= MAXIMUM_VISITED;

/** Counts a visit, as long as visits are counted for this member. */
export async function updateVisit(uuid: number | string): Promise<void> {
  const visits = (await hasLowScore()) ? [...(await readVisits()), String(uuid)] : [];
  await storeVisits([...new Set(visits)]);
}
