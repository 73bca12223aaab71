import { useDispatch } from 'react-redux';

import {
  InvitationState,
  MessageButtonAction,
  optionSendOtherDevice,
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
    if (isAsked && contactRequest) {
      const { error } = await send(updateContactRequest(contactRequest, InvitationState.Accepted));
      if (error) return false;
    }
    const threadId = toNumber(myMessageButton?.thread_id);
    if (message)
      dispatch(sendMessageXmpp(threadId, uuid, message, { ...optionSendOtherDevice(member) }));
    return true;
  }

  return { isChat: isAsked || myMessageButton?.action === Connected, isAsked, answer };
}
