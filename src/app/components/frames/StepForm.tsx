/*
 * Draws a page with one question: a top bar, an optional progress block, the titles and children,
 * and the buttons at the foot. The titles and children sit inside KeyboardAware, while
 * elementButton and the buttons stay outside it, so they don't move with that content. StepForm
 * passes its whole props object to TopBar, Titles and StepFormButtons, which read what they need.
 * The caller owns all state, loading flags included, and supplies the dictionary function too.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { isIos, widthPercentageToDP } from '@/app/helpers/screen';
import type { GetDico } from '@/app/hooks/use-dictionary';
import { IconLogoNoText } from '@/app/icons/brand';
import { IconHelpModal } from '../modals/IconHelpModal';
import { SPACING, STYLES } from '@/app/theme';

import { RoundBackButton } from '../headers/RoundBackButton';
import { StyledText } from '../text';
import { ProgressBar } from '../waiting/ProgressBar';
import { KeyboardAware } from './KeyboardAware';
import { StepFormButtons } from './StepFormButtons';

/**
 * stepNumber is divided by 100 for the bar, so 45 becomes 0.45. A value of 0 counts as none and
 * hides the label along with the bar.
 */
export interface StepFormProps {
  getDico: GetDico;
  goBack?: () => void;
  icon?: ReactNode;
  title?: string;
  customStyleTitle?: StyleProp<TextStyle>;
  subtitle?: string;
  /**
   * Styles the block around icon, title and subtitle together, not the icon alone.
   */
  customStyleWrapIcon?: StyleProp<ViewStyle>;
  /**
   * Reaches the arrow inside the round button; the button's own shape stays fixed.
   */
  customStyleBackButton?: StyleProp<ViewStyle>;
  children?: ReactNode;
  styleBody?: StyleProp<ViewStyle>;
  styleContainer?: StyleProp<ViewStyle>;
  /** In percent; none shows no progress. */
  stepNumber?: number;
  /**
   * Without nextAction and skipAction the whole button block is left out, its margins included.
   */
  nextAction?: () => void;
  /**
   * An empty string falls back to the dictionary's "continue".
   */
  actionBtnText?: string;
  actionBtnIcon?: ReactNode;
  /**
   * Blocks the next button and shows a spinner in it, disables the back button, and is passed to
   * the help button, so the page isn't left in the middle of a request.
   */
  loading?: boolean;
  /**
   * Blocks and greys the next button without a spinner. Going back and skipping stay possible.
   */
  disable?: boolean;
  skipAction?: () => void;
  /**
   * Null and undefined fall back to the dictionary, but an empty string is kept, unlike
   * actionBtnText.
   */
  textSkip?: string | null;
  /**
   * Puts a spinner in place of the skip text, and counts as loading for the help button.
   */
  loadingSkip?: boolean;
  /** Between the body and the buttons. */
  elementButton?: ReactNode;
  isKeyboardAware?: boolean;
  isNotScrollBody?: boolean;
}

/** The page of a single question, in the verification and password flows. */
export const StepForm = (props: StepFormProps) => (
  <View style={styles.page}>
    <SafeAreaView style={[styles.page, props.styleContainer]}>
      <TopBar {...props} />
      <View style={styles.main}>
        <View style={[styles.page, props.styleBody]}>
          {props.stepNumber ? (
            <View style={styles.progress}>
              <StyledText style={styles.progressTitle}>
                {props.getDico('create_your_profile')}
              </StyledText>
              <ProgressBar
                color={STYLES.NEUTRAL_BLUE_900}
                height={4.65}
                progress={props.stepNumber / 100}
                width={PROGRESS_WIDTH}
              />
            </View>
          ) : null}
          <KeyboardAware
            isKeyboardAware={props.isKeyboardAware}
            isNotScrollBody={props.isNotScrollBody}
            propsKeyboardAware={{ bottomOffset: isIos ? 0 : 20 }}
          >
            <Titles {...props} />
            <View style={styles.page}>{props.children}</View>
          </KeyboardAware>
        </View>
        {props.elementButton}
        {(props.nextAction || props.skipAction) && <StepFormButtons {...props} />}
      </View>
    </SafeAreaView>
  </View>
);

/**
 * The row spreads three items, so the logo stays in the middle as long as both sides are equally
 * wide. That is why a page without goBack gets an empty view of 48 by 48, the size given to the
 * round buttons.
 */
const TopBar = ({ goBack, loading, loadingSkip, customStyleBackButton }: StepFormProps) => (
  <View style={styles.topBar}>
    {goBack ? (
      <RoundBackButton
        disabled={loading}
        iconStyle={customStyleBackButton}
        onPress={goBack}
        style={styles.roundButton}
      />
    ) : (
      <View style={styles.noButton} />
    )}
    <IconLogoNoText color={STYLES.GREEN_500} height={34} width={34} />
    <IconHelpModal loading={loading || loadingSkip} styleButton={styles.roundButton} />
  </View>
);

/**
 * Icon, title and subtitle can each be absent, and an absent one leaves no gap because the margins
 * belong to the items. The wrapper is drawn in any case, so its bottom margin stays even with none
 * of them.
 */
const Titles = ({
  icon,
  title,
  subtitle,
  customStyleTitle,
  customStyleWrapIcon,
}: StepFormProps) => (
  <View style={[styles.titles, customStyleWrapIcon]}>
    {icon ? <View style={styles.icon}>{icon}</View> : null}
    {title ? (
      <StyledText
        accessibilityRole="header"
        aria-level={1}
        style={[styles.title, customStyleTitle]}
      >
        {title}
      </StyledText>
    ) : null}
    {subtitle ? <StyledText style={styles.subtitle}>{subtitle}</StyledText> : null}
  </View>
);

/**
 * Worked out once, when the module loads. StepForm stands above this line but reads the value when
 * it renders, by which time it is set.
 */
const PROGRESS_WIDTH = widthPercentageToDP(65);

/**
 * The page style serves the outer view, the safe area, the body and the wrapper of the children,
 * so a change to its background or flex shows in all four. styleContainer and styleBody come after
 * it and can override it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.NEUTRAL_BLUE_000 },
  topBar: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: SPACING.SPACE_16,
  },
  roundButton: {
    width: 48,
    height: 48,
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.GREEN_050,
  },
  noButton: { width: 48, height: 48 },
  main: { flex: 1, width: '100%', marginTop: SPACING.SPACE_16 },
  progress: { alignItems: 'center', marginBottom: SPACING.SPACE_32 },
  progressTitle: {
    marginBottom: 16,
    lineHeight: 24,
    fontWeight: '500',
    textAlign: 'center',
    color: STYLES.NEUTRAL_BLUE_900,
    fontFamily: STYLES.FONT_MONTSERRAT_M,
  },
  titles: {
    alignItems: 'center',
    marginHorizontal: SPACING.SPACE_32,
    marginBottom: SPACING.SPACE_32,
  },
  icon: { marginBottom: SPACING.SPACE_32 },
  title: {
    fontSize: 24,
    lineHeight: 32,
    fontWeight: isIos ? '700' : '600',
    textAlign: 'center',
    color: STYLES.SEA_700,
    fontFamily: STYLES.FONT_RECIFEDISPLAY_B,
  },
  subtitle: {
    marginTop: SPACING.SPACE_8,
    lineHeight: 24,
    fontWeight: '400',
    textAlign: 'center',
    color: STYLES.SEA_700,
  },
});
