import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Back } from '@/app/components/Back';
import { Row } from '@/app/components/containers';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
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
