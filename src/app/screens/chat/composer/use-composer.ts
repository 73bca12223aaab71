import { useState } from 'react';
import { useSelector, useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { useThrottledCallback } from '@/app/hooks/timing';
import { useOnChange } from '@/app/hooks/use-on-change';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { hideKeyboard } from '@/platform/keyboard';

import { useChat } from '../chat-context';
import type { Sending } from '../use-chat-messages';
import { useCheckVerify } from '../use-check-verify';
import { useVoiceRecorder } from '../voice/use-voice-recorder';
import { hasInsult } from './insults';
import { useComposerTouch } from './use-composer-touch';
import { useDraft } from './use-draft';
import { useGifSearch } from './use-gif-search';
import { useWarning } from './use-warning';

export interface ComposerProps {
  hasMessages: boolean;
  requirePhoto: boolean;
  sending: Sending;
  onRecording: (isRecording: boolean) => void;
  onScrollToBottom: () => void;
}

const SEND_THROTTLE = 500;

/** What the composer holds, and what its buttons do. */
export function useComposer(props: ComposerProps) {
  const { hasMessages, requirePhoto, sending, onRecording, onScrollToBottom } = props;
  const store = useStore<ApplicationState>();
  const { rights, openDialog } = useChat();
  const checkVerify = useCheckVerify();
  const touch = useComposerTouch(requirePhoto);
  const canSend = Boolean(rights.can) && !requirePhoto;
  const gifs = useGifSearch();
  const [warning, warn] = useWarning();
  const [isInsulting, setIsInsulting] = useState(false);

  const isNew = canSend && !hasMessages;
  const canSendPhoto = canSend && Boolean(rights.ephemeral) && !gifs.isOpen && !isNew;
  const recorder = useVoiceRecorder({
    canSendVoice: canSend && Boolean(rights.voice),
    isNew,
    checkVerify,
    onSend: sending.sendVoice,
    onWarning: (key) => warn(isNew ? 'can_not_use_voice_message_at_first_message' : key),
    onRecording(isRecording) {
      onRecording(isRecording);
      sending.onTyping(isRecording, isRecording || undefined);
    },
  });
  const isWriting = canSend && !gifs.isOpen && !recorder.isRecordingVoice;
  const draft = useDraft(isWriting, sending);
  const text = draft.text.trim();

  useOnChange(canSend, () => {
    // Its button only says from now on why they may not write.
    if (!canSend) gifs.close();
  });

  const call = useSelector(({ currentCall }: ApplicationState) => currentCall.data?.call);
  useOnChange(call, () => {
    if (!call) onScrollToBottom();
    else if (call.action === 'new' || call.action === 'add_track') recorder.cancelRecordingVoice();
  });

  function sendText() {
    setIsInsulting(false);
    if (text && sending.sendText(text)) draft.clearSent();
  }

  const send = useThrottledCallback(() => {
    if (!canSend) return;
    if (gifs.isOpen) {
      if (!gifs.selected || !sending.sendGif(gifs.selected)) return;
      gifs.close();
      draft.rest();
    } else if (recorder.isRecordingVoice) {
      draft.rest();
      void recorder.sendVoiceMessage();
    } else if (hasInsult(draft.text, store.getState().insultWords.data)) {
      setIsInsulting(true);
      void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.POPUP_ARE_YOU_SURE);
    } else {
      sendText();
    }
  }, SEND_THROTTLE);

  function pickPhoto() {
    hideKeyboard();
    if (!touch()) return;
    if (isNew) warn('can_not_use_photo_message_at_first_message');
    else if (canSendPhoto) openDialog({ name: 'photo-source' });
  }

  function toggleGifs() {
    if (!touch()) return;
    if (!gifs.isOpen) return gifs.open();
    gifs.close();
    sending.onTyping(false);
  }

  return {
    canSend,
    canSendPhoto,
    hasText: text !== '',
    draft,
    gifs,
    recorder,
    warning,
    isInsulting,
    closeInsultWarning: () => setIsInsulting(false),
    touch,
    send,
    sendText,
    pickPhoto,
    toggleGifs,
  };
}
