import { useState } from 'react';

import { ReportForm } from '@/app/screens/profile/report/ReportForm';
import type { Picture } from '@/platform/pictures';

import { useChat } from '../chat-context';
import { CallRequestModal } from '../calls/CallRequestModal';
import { CallGuide } from '../calls/guide/CallGuide';
import { useChatActions } from '../use-chat-actions';
import {
  ReportBlockedPhotoModal,
  WarningSendPhotoModal,
  WarningViewPhotoModal,
} from '../view-once/flagged-sheets';
import { PhotoSourceSheet } from '../view-once/PhotoSourceSheet';
import { PreviewPictureModal } from '../view-once/PreviewPictureModal';
import { ChatOptionsModal } from './ChatOptionsModal';
import { ConfirmReveal, ConfirmRevert } from './confirmations';
import { ReportEphemeralModal, ReportVoiceModal } from './report-modals';
import type { ChatModals } from './use-chat-modals';

interface ChatDialogsProps extends ChatModals {
  hasMessages: boolean;
  isCallHeldBack: boolean;
  onSendPhoto: (picture: Picture, seconds: number) => void;
}

/** Draws the dialog that was opened last, and no other. */
export function ChatDialogs(props: ChatDialogsProps) {
  const { dialog, isOpen, closeDialog, hasMessages, isCallHeldBack, onSendPhoto } = props;
  const { uuid } = useChat();
  const { onReportProfil } = useChatActions();
  const [isBlock, setIsBlock] = useState(false);
  const shell = { visible: isOpen, onDismiss: closeDialog };

  switch (dialog?.name) {
    case 'options':
      return <ChatOptionsModal {...shell} isCallHeldBack={isCallHeldBack} />;
    case 'call-guide':
      return <CallGuide {...shell} isHeldBack={isCallHeldBack} />;
    case 'call-request':
      return <CallRequestModal {...shell} kind={dialog.kind} />;
    case 'revert':
      return <ConfirmRevert {...shell} />;
    case 'reveal':
      return <ConfirmReveal {...shell} hasMessages={hasMessages} />;
    case 'report':
      return <ReportForm {...shell} about={uuid} onReport={onReportProfil} />;
    case 'report-photo':
      return <ReportEphemeralModal {...shell} message={dialog.about} />;
    case 'report-voice':
      return <ReportVoiceModal {...shell} {...{ isBlock, setIsBlock }} message={dialog.about} />;
    case 'photo-source':
      return <PhotoSourceSheet {...shell} />;
    case 'preview':
      return <PreviewPictureModal {...shell} image={dialog.picture} onSendPhoto={onSendPhoto} />;
    case 'blocked-photo':
      return <ReportBlockedPhotoModal {...shell} />;
    case 'send-warning':
      return <WarningSendPhotoModal {...shell} message={dialog.about} />;
    case 'view-warning':
      return <WarningViewPhotoModal {...shell} message={dialog.about} />;
    case undefined:
      return null;
  }
}
