import { useDispatch } from 'react-redux';

import { displayError, setRevealPhoto } from '@dmrdev/valtry';
import { ConfirmEndConnection } from '@/app/components/modals/dialogs/ConfirmEndConnection';
import { ConfirmModal } from '@/app/components/modals/dialogs/ConfirmModal';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconEyeFill, IconEyeOffFill } from '@/app/icons/verification';
import { STYLES } from '@/app/theme';

import { useChat } from '../chat-context';
import { useChatActions } from '../use-chat-actions';
import { getAnswers, type DialogProps } from './use-chat-modals';

export function ConfirmRevert(dialog: DialogProps) {
  const { onRevertProfile } = useChatActions();
  return (
    <ConfirmEndConnection {...dialog} onSubmit={getAnswers(dialog).closeAnd(onRevertProfile)} />
  );
}

const REVEAL = {
  title: 'are_you_sure_reveal_photo_to_pseudo',
  body: 'you_can_blur_photo_in_this_chat_when_you_want',
  yes: 'yes_i_reveal_my_photo',
  no: 'no_i_dont_reveal',
  Icon: IconEyeFill,
  ground: STYLES.GREEN_050,
};

const BLUR = {
  title: 'are_you_sure_off_reveal_photo_to_pseudo',
  body: 'reveal_photo_is_better_in_conversation',
  yes: 'yes_i_blur_my_photo',
  no: 'no_i_reveal_my_photo',
  Icon: IconEyeOffFill,
  ground: STYLES.CRIMSON_050,
};

export function ConfirmReveal({ hasMessages, ...dialog }: DialogProps & { hasMessages: boolean }) {
  const dispatch = useDispatch();
  const { getDico } = useDictionary();
  const { uuid, partner, rights } = useChat();
  const { closeAnd, closeThen } = getAnswers(dialog);
  const isBlurred = rights.blurAvatarState === 'off';
  const { title, body, yes, no, Icon, ground } = isBlurred ? REVEAL : BLUR;

  return (
    <ConfirmModal
      {...dialog}
      cancelBtnText={getDico(no)}
      headIcon={<Icon />}
      headIconBoxColor={ground}
      onSubmit={
        isBlurred && !hasMessages
          ? closeThen(() => dispatch(displayError('error_on_off_first_message')))
          : closeAnd(() => dispatch(setRevealPhoto(uuid, isBlurred ? 'on' : 'off')))
      }
      redConfirm={!isBlurred}
      submitBtnText={getDico(yes)}
      textHeader={getDico(title, { pseudo: partner.name })}
      titleStyle={{ lineHeight: 24 }}
      verticalBtn
    >
      <Span textAlign="center">{getDico(body)}.</Span>
    </ConfirmModal>
  );
}
