import type { ApplicationState } from '../../vindara/root-reducer';
import { action } from './action';

type SliceName = keyof ApplicationState;

/** What belongs to the device or to everybody. A slice that isn't named here is the member's. */
const SHARED_SLICES: SliceName[] = [
  'appVersion',
  'catchError',
  'checkMaintenance',
  'countries',
  'countryCodeFromIP',
  'deepLinkState',
  'insultWords',
  'languages',
  'measurementSystem',
  'origins',
  'rnscreenState',
  'showMessage',
  'signOut',
];

/** What a sign-in by link has gathered by the time it forgets the member before. */
const SIGN_IN_SLICES: SliceName[] = [
  'auth',
  'checkGoogleApple',
  'checkSmsCodeVerify',
  'form',
  'registration',
  'signin',
];

/**
 * Brings every slice of the member back to its start, in one step. With `duringSignIn` the
 * sign-in that is under way goes on.
 */
export const resetMemberData = action('RESET_MEMBER_DATA', (duringSignIn: boolean = false) => ({
  duringSignIn,
}));

const keptBy = ({ duringSignIn }: ReturnType<typeof resetMemberData>) =>
  duringSignIn ? [...SHARED_SLICES, ...SIGN_IN_SLICES] : SHARED_SLICES;

/** A test for the actions that empty a slice. A name that no slice has is the member's, too. */
export const forgets =
  (sliceName: string) =>
  (incoming: { type: string }): boolean =>
    incoming.type === resetMemberData.type &&
    !keptBy(incoming as ReturnType<typeof resetMemberData>).some((kept) => kept === sliceName);

export function forgetMember(
  state: Partial<ApplicationState> | undefined,
  incoming: { type: string },
): Partial<ApplicationState> | undefined {
  if (!state || incoming.type !== resetMemberData.type) return state;
  const kept = keptBy(incoming as ReturnType<typeof resetMemberData>);
  return Object.fromEntries(kept.map((name) => [name, state[name]]));
}
