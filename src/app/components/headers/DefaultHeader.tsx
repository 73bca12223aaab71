/*
 * Fills the shared bar with three places: left, middle and right. A place left undefined gets its
 * default, which is a back button, the title, or the bell for a signed-in member; an element
 * passed in takes over. DefaultHeader hands its whole props object to these defaults, so fields
 * for the back button and the bell are set directly on the header. The member's state comes from
 * the Redux store, and going back uses the navigation around the header.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { isIos, isNarrowScreen } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconBackMyAccount } from '@/app/icons/navigation';
import { NotificationButton, type NotificationButtonProps } from './NotificationButton';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Row } from '../containers';
import { Glyph, type GlyphName } from '../Glyph';
import { StyledText } from '../text';
import { BaseHeader } from './BaseHeader';

interface BackProps {
  /**
   * Replaces the default step back altogether, including its canGoBack check.
   */
  onBackPress?: () => void;
  backTestID?: string;
  backStyle?: StyleProp<ViewStyle>;
  /**
   * Choosing a glyph also brings backColor and backSize into play; the standard arrow has a fixed
   * colour and size.
   */
  nameIconAntDesign?: GlyphName;
  backColor?: string;
  backSize?: number;
  /**
   * The bell reads a prop of the same name, so setting it on the header disables both the back
   * button and the bell.
   */
  disabled?: boolean;
}

interface DefaultHeaderProps extends BackProps, NotificationButtonProps {
  title?: string;
  leftTitle?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  testID?: string;
  /** Each of the three places takes an element of the screen; null leaves it empty. */
  left?: ReactNode;
  /**
   * Wins over the title, and null counts as given: the title then isn't drawn.
   */
  middle?: ReactNode;
  right?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

export const DefaultHeader = (props: DefaultHeaderProps) => {
  const { title, middle, left, right, containerStyle } = props;
  // The comparisons with undefined matter: a test for truth would bring the defaults back where a
  // screen passed null to keep a place empty.
  return (
    <BaseHeader style={containerStyle}>
      <Row justifyContent="space-between" testID="header-container">
        {left === undefined ? <BackButton {...props} /> : left}
        {middle !== undefined || !title ? (
          <View style={styles.middle}>{middle}</View>
        ) : (
          <Title {...props} />
        )}
        {right === undefined ? <MemberBell {...props} /> : right}
      </Row>
    </BaseHeader>
  );
};

/**
 * titleStyle comes last, so it can undo the left margin of 18 that leftTitle sets, as
 * HeaderMyProfile does.
 */
const Title = ({ title, leftTitle, titleStyle, testID }: DefaultHeaderProps) => (
  <StyledText
    accessibilityRole="header"
    aria-level={1}
    numberOfLines={2}
    style={[styles.title, leftTitle && styles.leftTitle, titleStyle]}
    testID={testID}
  >
    {title}
  </StyledText>
);

function BackButton({
  onBackPress,
  backTestID,
  backStyle,
  nameIconAntDesign,
  backColor = STYLES.NEUTRAL_BLUE_900,
  backSize = 20,
  disabled,
}: BackProps) {
  const { getDico } = useDictionary();
  const navigation = useNavigation();
  // On the first screen of a stack there is nothing to return to, so the press does nothing there.
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <Touchable
      accessibilityLabel={getDico('back')}
      disabled={disabled}
      hitSlop={10}
      onPress={onBackPress ?? goBack}
      style={[styles.back, backStyle]}
      testID={backTestID ?? 'back'}
    >
      {nameIconAntDesign ? (
        <Glyph name={nameIconAntDesign} size={backSize} color={backColor} />
      ) : (
        <IconBackMyAccount color={STYLES.NEUTRAL_BLUE_900} height={12} width={18} />
      )}
    </Touchable>
  );
}

function MemberBell(props: NotificationButtonProps) {
  // Reduced to a boolean inside the selector, so the header renders again when the member signs in
  // or out, not when other shared data changes.
  const isSignedIn = useSelector((state: ApplicationState) => Boolean(state.sharedInfo.uuid));
  return isSignedIn ? <NotificationButton {...props} /> : null;
}

/**
 * The middle place covers the whole row, which centres its content whatever the widths of the two
 * sides. It lies over the back button, so "box-none" is needed to let touches through to it.
 */
const styles = StyleSheet.create({
  back: { minWidth: 24, minHeight: 24, justifyContent: 'center' },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  title: {
    flex: 1,
    marginHorizontal: 8,
    // Two lines make the bar taller.
    marginVertical: 8,
    // Most titles then stay on one line.
    fontSize: isNarrowScreen ? 20 : 22,
    lineHeight: 28,
    fontWeight: isIos ? '700' : 'normal',
    textAlign: 'center',
    color: STYLES.NEUTRAL_BLUE_900,
    fontFamily: STYLES.FONT_RECIFEDISPLAY_B,
  },
  leftTitle: { textAlign: 'left', marginLeft: 18 },
});
