import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import {
  activateDeactiveAudioCall,
  EHiddenNotice,
  EStatusCall,
  getCanSendMessage,
  report,
  updateNoticeCall,
} from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { SwitchComponent } from '@/app/components/switches/SwitchComponent';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconActiveDeactiveAudioCall } from '@/app/icons/calls';
import { STYLES } from '@/app/theme';

import { useChat } from '../chat-context';
import { useFaceCheck } from '../use-check-verify';

async function allowCalls(toUserId: number, isAllowed: boolean) {
  const reply = await activateDeactiveAudioCall({ toUserId, data: { block: isAllowed ? 0 : 1 } });
  if (!reply.success) throw new Error('The change was refused');
  if (!isAllowed) return;
  // Calls are on by now, whatever becomes of the notice about it.
  const data = { type: EHiddenNotice.STATUS_REACTIVATE };
  await updateNoticeCall({ toUserId, data }).catch(report('telling that calls are on'));
}

/** Turns calls with this partner off and on, once both have agreed to them. */
export function CallSwitch({ onClose }: { onClose: () => void }) {
  const dispatch = useDispatch();
  const { getDico } = useDictionary();
  const { uuid, rights } = useChat();
  const checkFace = useFaceCheck();
  const [wanted, setWanted] = useState<boolean>();
  const { mutate, isPending } = useMutation({
    mutationFn: (isAllowed: boolean) => allowCalls(uuid, isAllowed),
    onSuccess: onClose,
    onError: () => setWanted(undefined),
    // When only the answer got lost, they are changed all the same.
    onSettled: () => void dispatch(getCanSendMessage(uuid)),
  });

  const status = rights.audioCall?.status;
  const isBlocked = Boolean(rights.audioCall?.blocked_partner);
  const isOffered =
    status === EStatusCall.accepted || (status === EStatusCall.deactivated && isBlocked);
  if (!isOffered) return null;

  function toggle(isAllowed: boolean) {
    // The face check would open behind the options.
    if (!checkFace()) return onClose();
    setWanted(isAllowed);
    mutate(isAllowed);
  }

  const [title, note] = (isBlocked ? [7, 8] : [4, 5]).map((number) =>
    getDico(`description_activate_deactivate_${number}_audio_call`),
  );
  return (
    <Row style={styles.box}>
      <IconActiveDeactiveAudioCall />
      <View style={styles.texts}>
        <Span fontFamily={STYLES.FONT_WORKSANS_SB}>{title}</Span>
        <Span color={STYLES.NEUTRAL_BLUE_700} fontFamily={STYLES.FONT_WORKSANS_I} size={12}>
          {note}
        </Span>
      </View>
      <SwitchComponent
        accessibilityLabel={title}
        backgroundActive={STYLES.GREEN_400}
        barHeight={28}
        changeValueImmediately={false}
        circleBorderActiveColor={STYLES.GREEN_400}
        circleSize={28}
        disabled={isPending}
        onValueChange={toggle}
        renderActiveText={false}
        renderInActiveText={false}
        switchWidthMultiplier={1.8}
        value={wanted ?? !isBlocked}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  box: { gap: 16, padding: 16, borderRadius: 16, backgroundColor: STYLES.WHITE },
  texts: { flex: 1, gap: 2 },
});
