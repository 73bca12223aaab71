/*
 * Centres a page's title and text under an optional boxed icon.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconInBox } from '@/app/components/containers';
import { PrimaryText, Span } from '@/app/components/text';
import { SPACING, STYLES } from '@/app/theme';

import { shared } from '../styles';

interface PageHeadProps {
  /**
   * Without it the box is left out too, so no empty frame stands above the title.
   */
  icon?: ReactNode;
  /**
   * Drawn as given, like `text`, so the caller translates both first.
   */
  title: string;
  text: string;
}

export const PageHead = ({ icon, title, text }: PageHeadProps) => (
  <View style={styles.head}>
    {icon && <IconInBox>{icon}</IconInBox>}
    <PrimaryText size={18} style={shared.title} textAlign="center">
      {title}
    </PrimaryText>
    <Span color={STYLES.NEUTRAL_BLUE_700} textAlign="center">
      {text}
    </Span>
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: SPACING.SPACE_8, paddingVertical: SPACING.SPACE_8 },
});
