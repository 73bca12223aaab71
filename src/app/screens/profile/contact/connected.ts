import {
  MessageButtonAction,
  Utilisateur,
  type ContactRequest,
  type Id,
  type MessageButton,
} from '@dmrdev/valtry';

/** A profile as the server will tell it, now that the two have a conversation. */
export const asConnected = (
  profile: Utilisateur,
  threadId: Id,
  contactRequest: ContactRequest | undefined = profile.contactRequest,
) =>
  new Utilisateur({
    ...profile,
    contactRequest,
    myMessageButton: {
      ...(profile.myMessageButton as MessageButton),
      action: MessageButtonAction.Connected,
      type: 'message',
      text: 'write_message',
      thread_id: threadId,
    },
  });
