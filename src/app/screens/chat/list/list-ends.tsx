import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { INVALID_RESPONSE, type ApplicationState, type MessageDetail } from '@dmrdev/valtry';
import { Centered } from '@/app/components/containers';
import { P } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { PulsingDots } from '@/app/components/waiting/PulsingDots';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

import { MissedCall } from '../calls/MissedCall';
import { useChat } from '../chat-context';
import { DateHeader } from '../rows/DateHeader';
import { useIsLoadingMessages } from '../use-chat-state';
import { useTypists } from '../use-typists';

// Both ends keep their height, so that no message moves for what comes and goes in them.

/** Above the oldest message. */
export function ListStart({ oldest }: { oldest?: MessageDetail }) {
  const isLoading = useIsLoadingMessages();
  return (
    <Centered style={styles.start}>
      {isLoading ? (
        <LoadingMaterialIndicator color={STYLES.GREEN_400} size={32} />
      ) : (
        oldest && <DateHeader message={oldest} />
      )}
    </Centered>
  );
}

/** A conversation that couldn't be loaded mustn't pass for one in which nothing was said. */
export function NoMessages() {
  const { getDico } = useDictionary();
  const { isUnbegun } = useChat();
  const error = useSelector(({ messageDetail }: ApplicationState) => messageDetail.error);
  if (!error || isUnbegun) return <ListStart />;
  // Where the server said nothing the connection is at fault, and the app goes on trying by itself.
  return (
    <Centered style={styles.failed} testID="chat-failed">
      <P role="alert" style={styles.centred}>
        {getDico(error === INVALID_RESPONSE ? 'conversation_not_loaded' : error)}
      </P>
    </Centered>
  );
}

/** Under the newest message. */
export function ListEnd({ missedCall }: { missedCall?: MessageDetail }) {
  const { getDico } = useDictionary();
  const { uuid } = useChat();
  const isTyping = Boolean(useTypists()[uuid]);
  return (
    <>
      {missedCall && (
        <View style={styles.card}>
          <MissedCall key={missedCall.options?.uuid} call={missedCall} />
        </View>
      )}
      <View style={styles.end}>
        {isTyping && (
          <Centered
            accessibilityLabel={getDico('message_is_typing')}
            role="img"
            style={styles.typing}
            testID="typing"
          >
            <PulsingDots color={STYLES.NEUTRAL_BLUE_500} size={6} />
          </Centered>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  start: { height: 40, paddingTop: 8 },
  failed: { flex: 1, padding: 32 },
  centred: { textAlign: 'center' },
  card: { paddingTop: 20 },
  end: { height: 40, justifyContent: 'center', paddingHorizontal: 16 },
  typing: { width: 52, height: 28, borderRadius: 14, backgroundColor: STYLES.WHITE },
});
