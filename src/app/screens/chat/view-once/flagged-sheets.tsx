/*
 * Holds the three sheets about a flagged photo: for its sender before it goes out, for its
 * receiver before it is viewed, and for blocking its sender. Each fills an AdviceSheet with
 * dictionary texts and wraps its final actions with getAnswers, so that the sheet closes along
 * with them. What happens to the photo itself is left to usePhotoActions.
 */
import { use, useState } from 'react';

import type { MessageDetail } from '@dmrdev/valtry';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconPhotoShield, IconPhotoWarning, IconPhotoWarning2 } from '@/app/icons/photos';
import { MainContext } from '@/app/modals/main/MainContext';

import { AdviceSheet } from '../dialogs/AdviceSheet';
import { getAnswers, type DialogProps } from '../dialogs/use-chat-modals';
import { useChatActions } from '../use-chat-actions';
import { usePhotoActions } from './use-photo-actions';

/**
 * `message` is taken out before the rest is spread, so AdviceSheet gets the dialog's props alone.
 */
type PhotoSheetProps = DialogProps & { message: MessageDetail };

/** The foot of each of these sheets; `question` is a dictionary key. */
function useContactLink(dialog: DialogProps, question: string) {
  const { getDico } = useDictionary();
  const { showModal } = use(MainContext);
  // Pressing it closes the sheet and opens the `contactServices` modal of the main context.
  return {
    text: getDico(question),
    label: getDico('contact_service_client'),
    onPress: getAnswers(dialog).closeThen(() => showModal('contactServices')),
  };
}

/** The sender of a flagged photo is asked twice before it goes out. */
export function WarningSendPhotoModal({ message, ...dialog }: PhotoSheetProps) {
  const { getDico } = useDictionary();
  const { sendAnyway, cancelSending } = usePhotoActions(message);
  const { closeAnd } = getAnswers(dialog);
  const foot = useContactLink(dialog, 'if_you_think_this_mistake');
  // Keeps the id of the message and not a mere flag: if the sheet is given another message, the
  // ids differ and it starts at the first question again.
  const [insistsOn, setInsistsOn] = useState<number>();

  // Cancelling is the main button in both steps, and `sendAnyway` can be reached only from the
  // second. The "yes" of the first step leaves the sheet open and stores the id, which swaps the
  // contents; `onBack` clears it and returns to the first question.
  return insistsOn === message.id ? (
    <AdviceSheet
      {...dialog}
      foot={foot}
      icon={<IconPhotoWarning2 />}
      main={{ label: getDico('cancel_sending'), onPress: closeAnd(cancelSending) }}
      onBack={() => setInsistsOn(undefined)}
      other={{ label: getDico('sending_anyway'), onPress: closeAnd(sendAnyway) }}
      texts={[getDico('reminder_abuse_consequence')]}
      title={getDico('reminder_respect_is_key')}
    />
  ) : (
    <AdviceSheet
      {...dialog}
      foot={foot}
      icon={<IconPhotoWarning />}
      main={{ label: getDico('dont_send_anymore'), onPress: closeAnd(cancelSending) }}
      other={{ label: getDico('yes'), onPress: () => setInsistsOn(message.id) }}
      texts={[getDico('photo_inapriopriate_send_description')]}
      title={getDico('photo_inapriopriate_send_alert')}
    />
  );
}

/** The receiver of a flagged photo is free not to look. */
export function WarningViewPhotoModal({ message, ...dialog }: PhotoSheetProps) {
  const { getDico } = useDictionary();
  const { view, ignore } = usePhotoActions(message);
  const { closeAnd } = getAnswers(dialog);
  const foot = useContactLink(dialog, 'if_you_need_help');
  // Ignoring is the main answer here and viewing the other one; either closes the sheet.
  return (
    <AdviceSheet
      {...dialog}
      foot={foot}
      icon={<IconPhotoWarning />}
      main={{ label: getDico('ignore_photo'), onPress: closeAnd(ignore) }}
      other={{ label: getDico('view_photo'), onPress: closeAnd(view) }}
      texts={[getDico('photo_inappropriate_warning')]}
      title={getDico('safety_reminder')}
    />
  );
}

/** What the receiver of a flagged photo can do about its sender. */
export function ReportBlockedPhotoModal(dialog: DialogProps) {
  const { getDico } = useDictionary();
  // Needs no message, unlike the sheets above: blocking comes from the chat's actions and not from
  // those of a photo.
  const { addToBlacklist } = useChatActions();
  const { closeThen } = getAnswers(dialog);
  const foot = useContactLink(dialog, 'if_you_need_help');
  return (
    <AdviceSheet
      {...dialog}
      foot={foot}
      icon={<IconPhotoShield />}
      main={{ label: getDico('i_block_this_user'), onPress: closeThen(addToBlacklist) }}
      texts={[getDico('your_space_privacy')]}
      title={getDico('you_control_your_space')}
    />
  );
}
