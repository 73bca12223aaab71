/*
 * Draws each text component with a few props and compares its flattened style with the expected
 * part. The device is mocked as an iPhone, since only there does the family decide the weight.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { STYLES } from '@/app/theme';

import * as texts from './text';

// Only an iPhone takes a weight beside the family.
jest.mock('@/platform/device', () => ({
  ...jest.requireActual('@/platform/device'),
  deviceOS: 'ios',
}));

const { PrimaryText, StyledText, Label, BtnText, BtnTextWhite } = texts;
const { FONT_WORKSANS_M, FONT_WORKSANS_R, FONT_WORKSANS_SB } = STYLES;

// Only the properties named in a row are compared. A plain `Label` expects '400' although its own
// family is the semi-bold one, because its weight looks at the family the caller names.
// "UltraLight" gets '300' through the pattern for "Light".
test.each([
  [<PrimaryText key="" />, { fontSize: 16, fontFamily: FONT_WORKSANS_R, fontWeight: 'normal' }],
  [<PrimaryText key="" fontFamily={FONT_WORKSANS_SB} />, { fontWeight: '600' }],
  [<PrimaryText key="" fontFamily={FONT_WORKSANS_SB} fontWeight={700} />, { fontWeight: 700 }],
  [<PrimaryText key="" fontFamily="AvenirNextCondensed-UltraLight" />, { fontWeight: '300' }],
  [<PrimaryText key="" fontFamily="WorkSans-Italic" />, { fontWeight: 'normal' }],
  [<PrimaryText key="" fontStyle="italic" />, { fontFamily: 'WorkSans-Italic' }],
  [<PrimaryText key="" size={0} />, { fontSize: 16 }],
  [<PrimaryText key="" size={12} style={{ fontSize: 20 }} />, { fontSize: 20 }],
  [<PrimaryText key="" color="red" isBlur />, { color: 'rgba(0,0,0,0.01)' }],
  [<StyledText key="" />, { color: STYLES.WHITE, fontWeight: '600' }],
  [<StyledText key="" fontFamily={FONT_WORKSANS_R} />, { fontWeight: '400' }],
  [<StyledText key="" fontFamily={FONT_WORKSANS_M} />, { fontWeight: '600' }],
  [<Label key="" />, { fontFamily: FONT_WORKSANS_SB, fontWeight: '400', marginTop: 0 }],
  [<Label key="" fontFamily={FONT_WORKSANS_SB} top={12} />, { fontWeight: '600', marginTop: 12 }],
  [<BtnText key="" />, { fontSize: 14, fontWeight: '600' }],
  [<BtnTextWhite key="" disabled />, { color: STYLES.NEUTRAL_GREEN_300 }],
  [<BtnTextWhite key="" color="red" disabled />, { color: 'red' }],
])('text %#', (text, style) => {
  // A copy of the element with two more props. Scaling is asked for here so that the last check
  // proves the component overrules it.
  render({ ...text, props: { ...text.props, testID: 'text', allowFontScaling: true } });
  const { props } = screen.getByTestId('text');
  expect(StyleSheet.flatten(props.style)).toMatchObject(style);
  expect(props.allowFontScaling).toBe(false);
});
