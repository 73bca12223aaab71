import { StyleSheet, View } from 'react-native';

import type { MessageOptions } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconEndCall } from '@/app/icons/calls';
import { STYLES } from '@/app/theme';

/** A call that has ended or was missed; `isMe` if the member placed it. */
export function AudioCallItem({ options, isMe }: { options?: MessageOptions; isMe: boolean }) {
  const { getDico } = useDictionary();
  const { call_status: status, call_time: time } = options ?? {};
  if (status !== 'ended' && status !== 'missed') return null;
  const isMissed = status === 'missed';

  return (
    <Row style={[styles.row, isMissed && styles.missedRow]} testID={`call-${status}`}>
      <View style={[styles.disc, isMissed && !isMe && styles.missed]}>
        <IconEndCall endCall={isMissed} received={!isMe} />
      </View>
      <View>
        <Span fontFamily={STYLES.FONT_WORKSANS_M}>
          {getDico(isMissed ? 'missed_voice_call' : 'voice_call')}
        </Span>
        {!isMissed && Boolean(time) && (
          <Span color={STYLES.NEUTRAL_BLUE_700} size={12}>
            {time}
          </Span>
        )}
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { gap: 14, minHeight: 56, paddingHorizontal: 16 },
  missedRow: { gap: 12, paddingVertical: 16 },
  disc: { padding: 4, borderRadius: 100, backgroundColor: STYLES.NEUTRAL_GREEN_050 },
  missed: { backgroundColor: STYLES.CRIMSON_500 },
});
