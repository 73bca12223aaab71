/*
 * Wraps the common step frame with smaller titles and tighter spacing, and capitalizes both
 * titles. The caller's body style is added after the own one, and the remaining props are spread
 * last, so either can override what is set here.
 */
import { StyleSheet } from 'react-native';

import { capitalize } from '@/app/helpers/text';
import { SPACING } from '@/app/theme';

import { Step, type StepProps } from '../../frames/Step';

/** A step whose titles leave most of the page to the answers. */
export const EditorStep = ({ title, titleScreen, styleBody, ...step }: StepProps) => (
  <Step
    styleBody={[styles.body, styleBody]}
    styleTitle={styles.title}
    styleWrapTitle={styles.titles}
    title={capitalize(title).trim()}
    titleScreen={capitalize(titleScreen)}
    {...step}
  />
);

const styles = StyleSheet.create({
  body: { padding: SPACING.SPACE_24, paddingBottom: 0 },
  titles: { marginBottom: SPACING.SPACE_24 },
  title: { fontSize: 26, lineHeight: 32 },
});
