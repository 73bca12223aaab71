import { genericSlice } from '../core/state/generic-slice';
import { sameId } from '../core/state/ids';
import { slice } from '../core/state/slice';
import type { ContactRequest } from './contact-request';
import { highlighted } from './highlighted-actions';
import { dropInvitations, hasBegun } from './list-slices';

const request = genericSlice<ContactRequest[]>('highlightedInvitations');
type State = ReturnType<typeof request>;

const live = slice<State>(request(undefined, { type: '' }))
  .become(highlighted.remove, (state, { uuid }) =>
    dropInvitations(state, ({ from }) => sameId(from?.uuid, uuid)),
  )
  .become(highlighted.add, (state, { invitation }) => {
    const held = state.data ?? [];
    return !invitation?.id || held.some(({ id }) => sameId(id, invitation.id))
      ? state
      : { ...state, data: [invitation, ...held] };
  })
  .become(highlighted.realtime, (state, { uuid, typeMessage }) =>
    dropInvitations(state, hasBegun(uuid, typeMessage, 'received')),
  );

/** The unread invitations: loaded as any request is, then kept up to date by the chat server. */
export const highlightedInvitations = (state: State | undefined, action: { type: string }) =>
  live(request(state, action), action);
