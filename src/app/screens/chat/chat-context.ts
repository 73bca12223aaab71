import { createContext, use } from 'react';

import type { CanSend, MessageDetail, Utilisateur } from '@dmrdev/valtry';
import type { Picture } from '@/platform/pictures';

import type { EShowCallRequestModal } from './calls/call-request';

export type Partner = Partial<Utilisateur>;

/** What may lie over the chat, one at a time. */
export type Dialog =
  | { name: 'options' | 'revert' | 'report' | 'reveal' | 'photo-source' | 'blocked-photo' }
  | { name: 'call-guide' }
  | { name: 'call-request'; kind: EShowCallRequestModal }
  | { name: 'preview'; picture: Picture }
  | {
      name: 'report-photo' | 'report-voice' | 'send-warning' | 'view-warning';
      about: MessageDetail;
    };

/** What all parts of a chat share. The messages aren't among it: a new one redraws no other. */
export interface ChatContextValue {
  /** The partner's. */
  uuid: number;
  /** 0 as long as the two have no thread. */
  threadId: number;
  /** Nothing was said yet, as far as the app knows. */
  isUnbegun: boolean;
  partner: Partner;
  me: { uuid: number; name: string };
  rights: CanSend;
  isRecordingVoice: boolean;
  openDialog(dialog: Dialog): void;
}

export const ChatContext = createContext<ChatContextValue | null>(null);

export function useChat() {
  const chat = use(ChatContext);
  if (!chat) throw new Error('useChat must be used within a chat');
  return chat;
}
