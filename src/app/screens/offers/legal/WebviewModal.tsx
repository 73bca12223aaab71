import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Back } from '@/app/components/Back';
import { FullScreenModal } from '@/app/components/modals/shells/FullScreenModal';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconRefresh } from '@/app/icons/photos';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';
import { WebSite } from '@/platform/web-site';

import { getHostName } from './addresses';

interface WebviewModalProps {
  visible: boolean;
  onDismiss: () => void;
  uri: string;
}

/** One page of the web, over the whole screen. */
export function WebviewModal({ visible, onDismiss, uri }: WebviewModalProps) {
  const { getDico } = useDictionary();
  const [loads, setLoads] = useState(0);
  const title = getHostName(uri);
  return (
    <FullScreenModal onDismiss={onDismiss} style={styles.window} visible={visible}>
      <View style={styles.bar}>
        <Back onPress={onDismiss} />
        <PrimaryText accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </PrimaryText>
        <Touchable
          accessibilityLabel={getDico('refresh_maintenance')}
          hitSlop={20}
          onPress={() => setLoads(loads + 1)}
        >
          <IconRefresh color={STYLES.NEUTRAL_BLUE_900} height={24} width={24} />
        </Touchable>
      </View>
      {uri ? <WebSite key={loads} title={title} uri={uri} /> : null}
    </FullScreenModal>
  );
}

const styles = StyleSheet.create({
  window: { backgroundColor: STYLES.GREEN_400 },
  bar: { flexDirection: 'row', alignItems: 'center', padding: SPACING.SPACE_16 },
  title: { flex: 1, textAlign: 'center' },
});
