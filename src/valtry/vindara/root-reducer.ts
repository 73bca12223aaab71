import { combineReducers, type UnknownAction } from 'redux';

import { accountSlices } from '../account/slices';
import { callSlices } from '../calls/slices';
import { formSlice } from '../core/state/form';
import { forgetMember } from '../core/state/member-data';
import { discoverySlices } from '../discovery/slices';
import { invitationSlices } from '../invitations/slices';
import { mySlices } from '../me/slices';
import { memberSlices } from '../members/slices';
import { messageSlices } from '../messages/slices';
import { notificationSlices } from '../notifications/slices';
import { offerSlices } from '../offers/slices';
import { placeSlices } from '../places/slices';
import { registrationSlices } from '../registration/slices';
import { sessionSlices } from '../session/slices';
import { uiSlices } from '../ui/slices';

const slices = {
  form: formSlice,
  ...sessionSlices,
  ...registrationSlices,
  ...memberSlices,
  ...mySlices,
  ...discoverySlices,
  ...invitationSlices,
  ...messageSlices,
  ...notificationSlices,
  ...callSlices,
  ...offerSlices,
  ...accountSlices,
  ...placeSlices,
  ...uiSlices,
};

/** The whole state of the app. */
export type ApplicationState = { [Name in keyof typeof slices]: ReturnType<(typeof slices)[Name]> };

const reduceAll = combineReducers(slices);
const SLICE_COUNT = Object.keys(slices).length;

type SliceName = keyof ApplicationState;
type Reducer = ((state: unknown, action: UnknownAction) => unknown) & {
  heeds?(type: string): boolean;
};

/** For each type of action the slices that it can change: a few out of many. */
const heeding = new Map<string, SliceName[]>();

function findHeeding(type: string): SliceName[] {
  const known = heeding.get(type);
  if (known) return known;
  const names = (Object.keys(slices) as SliceName[]).filter(
    (name) => (slices[name] as Reducer).heeds?.(type) ?? true,
  );
  heeding.set(type, names);
  return names;
}

/** Hands an action to the slices that heed it; when none changes, the very same tree comes back. */
export function rootReducer(
  state: Partial<ApplicationState> | undefined,
  action: UnknownAction,
): ApplicationState {
  const remembered = forgetMember(state, action);
  const isWhole = state && remembered === state && Object.keys(state).length === SLICE_COUNT;
  if (!isWhole) return reduceAll(remembered, action);
  const changes: Record<string, unknown> = {};
  for (const name of findHeeding(action.type)) {
    const next = (slices[name] as Reducer)(state[name], action);
    if (next !== state[name]) changes[name] = next;
  }
  const current = state as ApplicationState;
  return Object.keys(changes).length > 0 ? { ...current, ...changes } : current;
}

/** The store is built over this name, which is also the type of its state. */
// eslint-disable-next-line @typescript-eslint/no-redeclare
export const ApplicationState = rootReducer;
