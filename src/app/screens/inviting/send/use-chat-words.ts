import { useDispatch } from 'react-redux';

import {
  InvitationState,
  MessageButtonAction,
  optionSendOtherDevice,
  seenMessageXmpp,
  sendMessageXmpp,
  toNumber,
  updateContactRequest,
  type Utilisateur,
} from '@dmrdev/valtry';
import { useOwnRequest } from '@/app/hooks/use-own-request';

const { Connected, Received } = MessageButtonAction;

/**
 * Between two who talk, or once one of them has asked, there is nothing left to invite to: the words
 * are a message of their chat, and the first of them accepts.
 */
export function useChatWords(member: Utilisateur) {
  const dispatch = useDispatch();
  const { send } = useOwnRequest('updateContactRequests');
  const { uuid = 0, myMessageButton, contactRequest } = member;
  const isAsked = myMessageButton?.action === Received && Boolean(contactRequest);

  /** Tells whether it went out; the member hears by itself why not. */
  async function answer(message: string) {
    let threadId = toNumber(myMessageButton?.thread_id);
    if (isAsked && contactRequest) {
      const acceptance = updateContactRequest(contactRequest, InvitationState.Accepted);
      const { data, error } = await send(acceptance);
      if (error) return false;
      threadId = toNumber(data?.threadId);
      // Whoever answers the words of an invitation has read them.
      if (message && threadId) dispatch(seenMessageXmpp(threadId, uuid));
    }
    if (message)
      dispatch(sendMessageXmpp(threadId, uuid, message, { ...optionSendOtherDevice(member) }));
    return true;
  }

  return { isChat: isAsked || myMessageButton?.action === Connected, isAsked, answer };
}
