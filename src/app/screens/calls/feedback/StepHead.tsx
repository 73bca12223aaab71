import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Centered } from '@/app/components/containers';
import { PrimaryText } from '@/app/components/text';
import { STYLES } from '@/app/theme';

export const FACE = { size: 80, color: 'rgba(255, 152, 0, 0.10)' };

interface StepHeadProps {
  face?: ReactNode;
  title: string;
  text: string;
}

export const StepHead = ({ face, title, text }: StepHeadProps) => (
  <View style={styles.head}>
    {face && <Centered style={styles.face}>{face}</Centered>}
    <PrimaryText aria-level={1} role="heading" style={styles.title}>
      {title}
    </PrimaryText>
    <PrimaryText fontFamily={STYLES.FONT_WORKSANS_M} lineHeight={22} textAlign="center">
      {text}
    </PrimaryText>
  </View>
);

const styles = StyleSheet.create({
  head: { gap: 12, paddingTop: 4, paddingBottom: 20 },
  face: {
    alignSelf: 'center',
    width: FACE.size,
    height: FACE.size,
    borderRadius: FACE.size / 2,
    backgroundColor: FACE.color,
  },
  title: {
    fontSize: 22,
    lineHeight: 28,
    fontFamily: STYLES.FONT_RECIFEDISPLAY_B,
    textAlign: 'center',
  },
});
