import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Back, Row, Span } from '@/app/components';
import { useDictionary } from '@/app/hooks';
import { STYLES } from '@/app/theme';

import { useChat } from '../chat-context';

/** Says why the member may not write here, until they close it. */
export function WarningBanner() {
  const { getDico } = useDictionary();
  const { rights, partner } = useChat();
  const [isClosed, setIsClosed] = useState(false);
  if (rights.can || isClosed) return null;

  return (
    <Row accessibilityRole="alert" style={styles.banner} testID="chat-warning">
      <Span style={styles.text}>
        {getDico(rights.message || 'account_not_active', { receiverName: partner.name ?? '' })}
      </Span>
      <Back iconName="close" onPress={() => setIsClosed(true)} size={18} />
    </Row>
  );
}

const styles = StyleSheet.create({
  banner: {
    gap: 16,
    marginTop: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 16,
    backgroundColor: STYLES.SEA_100,
  },
  text: { flex: 1 },
});
