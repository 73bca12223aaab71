import { useMutation } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import {
  displayError,
  EHiddenNotice,
  EStatusCall,
  getCanSendMessage,
  localNow,
  requestCall,
  sendMessageXmppSuccess,
  type Utilisateur,
} from '@dmrdev/valtry';
import { CenterInfoModal } from '@/app/components/modals/shells/CenterInfoModal';
import { Avatar } from '@/app/components/portraits/Avatar';
import { BtnText, PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_COLORS, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { useChat } from '../chat-context';
import type { DialogProps } from '../dialogs/use-chat-modals';
import { useFaceCheck } from '../use-check-verify';
import { DAYS_AFTER_REFUSAL, EShowCallRequestModal } from './call-request';
import { useCalling } from './use-calling';

const ASK = { state: 0 };
const ACCEPT = { state: 1 };
const ACCEPT_ONCE = { state: 1, times: 1 };
const WITHDRAW = { state: 3 };

type Wish = typeof ASK;

interface Kind {
  body: string;
  /** The main button first. One without a wish only closes. */
  buttons: [text: string, wish?: Wish][];
}

const RECEIVED = 'approve_the_request_to_allow_them_to_call_you';

const KINDS: Record<EShowCallRequestModal, Kind> = {
  request: {
    body: 'must_give_you_permission_to_call_ask_now_and_stay_tuned',
    buttons: [['send_request', ASK], ['cancel_its_too_early']],
  },
  cancel: {
    body: 'your_last_request_is_still_recent_are_you_sure_you_want_to_cancel_it',
    buttons: [['cancel_my_request', WITHDRAW], ['i_wait_a_little']],
  },
  refused: {
    body: 'your_last_request_is_still_fresh_will_be_able_to_resend_an_invitation_in_days',
    buttons: [['got_it']],
  },
  receive_first: {
    body: RECEIVED,
    buttons: [
      ['yes_lets_go', ACCEPT],
      ['accept_that_this_time', ACCEPT_ONCE],
      ['not_at_the_moment'],
    ],
  },
  receive: { body: RECEIVED, buttons: [['yes_lets_go', ACCEPT], ['not_at_the_moment']] },
};

/** The five dialogs in which two members agree on calls. */
export function CallRequestModal({
  kind,
  visible,
  onDismiss,
}: DialogProps & { kind: EShowCallRequestModal }) {
  const dispatch = useDispatch();
  const { getDico } = useDictionary();
  const { uuid, partner } = useChat();
  const { hideNotice, withMicrophone } = useCalling();
  const checkFace = useFaceCheck();
  const { name = '', thumbnail, entity, isHijab } = partner;

  const complain = () => void dispatch(displayError('error_try_again'));
  const { mutate, isPending } = useMutation({
    mutationFn: (data: Wish) => requestCall({ toUserId: uuid, data }),
    onSuccess({ success }, wish) {
      if (!success) return complain();
      const callState = { status: wish === ASK ? EStatusCall.pending : kind };
      const row = { from: partner as Utilisateur, update: localNow(), isRead: true };
      dispatch(sendMessageXmppSuccess({ ...row, callState }, true));
      onDismiss();
    },
    onSettled: () => void dispatch(getCanSendMessage(uuid)),
  });

  const isFirst = kind === EShowCallRequestModal.receive_first;
  function close() {
    onDismiss();
    if (isFirst && visible) hideNotice(EHiddenNotice.STATUS_PENDING);
  }

  function press(wish?: Wish) {
    if (!visible || isPending) return;
    // The face check would open behind this window.
    if ((wish || isFirst) && !checkFace()) onDismiss();
    else if (!wish) close();
    else if (wish.state === ACCEPT.state) withMicrophone(() => mutate(wish));
    else mutate(wish);
  }

  const { body, buttons } = KINDS[kind];
  const [[main, mainWish], ...others] = buttons;
  return (
    <CenterInfoModal
      btnStyle={styles.main}
      btnTestID={main}
      btnText={main}
      icon={
        <Avatar
          borderRadius={8}
          entity={entity}
          isHijab={isHijab}
          size={64}
          thumbnail={thumbnail && `${thumbnail}?width=80`}
        />
      }
      isLoading={isPending}
      onDismiss={close}
      onPress={() => press(mainWish)}
      SubButton={others.map(([text, wish]) => (
        <Touchable
          key={text}
          onPress={() => press(wish)}
          style={[styles.other, wish && styles.framed]}
          testID={text}
        >
          <BtnText color={STYLES.SUCCESS_600} size={16} textAlign="center">
            {getDico(text)}
          </BtnText>
        </Touchable>
      ))}
      testID={`call-${kind}`}
      title={
        body === RECEIVED
          ? `${getDico('call_request_on_hold', { name })} 📞`
          : getDico('call_request')
      }
      visible={visible}
    >
      <PrimaryText fontFamily={STYLES.FONT_WORKSANS_M} lineHeight={22} textAlign="center">
        {getDico(body, { name, number: DAYS_AFTER_REFUSAL })}
        {kind === EShowCallRequestModal.refused && `\n${getDico('patience_its_worth_it')}🌟`}
      </PrimaryText>
    </CenterInfoModal>
  );
}

const { SUCCESS_600 } = LIGHT_COLORS;

const styles = StyleSheet.create({
  main: { borderColor: SUCCESS_600, backgroundColor: SUCCESS_600 },
  other: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    minHeight: 48,
    marginTop: 8,
    padding: 8,
  },
  framed: { borderWidth: 2, borderRadius: 1000, borderColor: STYLES.SUCCESS_600 },
});
