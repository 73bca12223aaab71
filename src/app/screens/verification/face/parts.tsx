import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconCheckMyProfile } from '@/app/icons/navigation';
import { IconUnverification, IconVerification } from '@/app/icons/verification';
import { SPACING, STYLES } from '@/app/theme';

export const DISC = { width: 170, height: 170, borderRadius: 85 };

interface BadgedPortraitProps {
  source?: string | number;
  isVerified: boolean;
}

export const BadgedPortrait = ({ source, isVerified }: BadgedPortraitProps) => (
  <View>
    <Image accessibilityLabel="" contentFit="cover" source={source} style={DISC} />
    <View style={styles.badge}>{isVerified ? <IconVerification /> : <IconUnverification />}</View>
  </View>
);

/** Takes dictionary keys. */
export function Tips({ tips }: { tips: string[] }) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.tips}>
      {tips.map((tip) => (
        <View key={tip} style={styles.tip}>
          <IconCheckMyProfile color={STYLES.GREEN_500} />
          <PrimaryText size={14} style={styles.text}>
            {getDico(tip)}
          </PrimaryText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', right: 10, bottom: 0 },
  tips: { maxWidth: '100%', gap: SPACING.SPACE_8 },
  tip: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_12 },
  text: { flexShrink: 1 },
});
