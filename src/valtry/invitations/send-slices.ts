import type { ApiResponse } from '../core/http';
import { genericSlice } from '../core/state/generic-slice';
import { answered, refused, requestSlice } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import * as actions from './send-actions';
import type { Invited } from './send-actions';

interface LikeState {
  isFetching: boolean;
  data: ApiResponse | null;
  error: string;
  success: boolean;
  /** Whom the last like went to. */
  uuid?: number | string;
}

const initialLikeProfileState: LikeState = {
  isFetching: false,
  data: null,
  error: '',
  success: false,
};

/** What became of each way to invite a member. */
export const sendSlices = {
  requestedContact: requestSlice<Invited>({
    attempt: actions.requestContactAttempt,
    success: actions.requestContactSuccess,
    failure: actions.requestContactError,
    clear: actions.clearRequestContact,
  }),
  sendProfileReaction: requestSlice<ApiResponse>({
    attempt: actions.sendProfileReactionAttempt,
    success: actions.sendProfileReactionSuccess,
    failure: actions.sendProfileReactionFail,
  })
    .on(actions.sendProfileReactionSuccess, answered)
    .on(actions.sendProfileReactionFail, refused),
  likeProfile: slice(initialLikeProfileState)
    .on(actions.likeProfileAttempt, { isFetching: true, uuid: undefined })
    .on(actions.likeProfileSuccess, ({ data, uuid }) => ({ ...answered({ data }), uuid }))
    .on(actions.likeProfileError, refused)
    .reset(actions.clearLikeProfile),
  sendSuperInvitation: requestSlice<Invited>({
    attempt: actions.sendSuperInvitationAttempt,
    success: actions.sendSuperInvitationSuccess,
    failure: actions.sendSuperInvitationFail,
  }).on(actions.sendSuperInvitationSuccess, answered),
  sendReactionInvitation: genericSlice<ApiResponse>('sendReactionInvitation'),
};
