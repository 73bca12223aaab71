/*
 * Builds one page of a flow: a header row, a body with titles and children, and the buttons below.
 * Step hands its whole props object to StepHeader and StepBody, and StepBody passes the rest on to
 * StepTitle, so each part picks out the fields it needs. Scrolling is chosen in one of two places:
 * Step can wrap body and buttons together, or StepBody can wrap the body alone. The header stays
 * outside the scrolled area in both cases.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isNarrowScreen, widthPercentageToDP } from '@/app/helpers/screen';
import { useBottomEdge } from '@/app/hooks/use-bottom-edge';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

import { Back } from '../Back';
import { Row } from '../containers';
import { PageQuestion } from '../fields/choices/ChoiceGroup';
import { PrimaryText } from '../text';
import { ProgressBar } from '../waiting/ProgressBar';
import { StepButton, type StepButtonRecord } from './StepButton';

export interface StepProps {
  children?: ReactNode;
  onBack?: () => void;
  /** From 0 to 1; 0 shows an empty bar. */
  progress?: number;
  /** A dictionary key. */
  titleScreen?: string;
  title?: string;
  /**
   * A string gets the subtitle look and styleSubTitle; another node is drawn as it is, without
   * them.
   */
  subTitle?: ReactNode;
  /**
   * Empty entries are skipped, so a caller can write a condition straight into the list.
   */
  buttons?: (StepButtonRecord | null | undefined | false)[];
  buttonComponent?: ReactNode;
  /** Everything under the header scrolls. */
  enableScrollView?: boolean;
  /** The body scrolls, the buttons stay under it. */
  enableScrollViewBody?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Goes to the content container when the body scrolls, and to the plain body view otherwise.
   */
  styleBody?: StyleProp<ViewStyle>;
  styleWrapTitle?: StyleProp<ViewStyle>;
  styleTitle?: StyleProp<TextStyle>;
  styleSubTitle?: StyleProp<TextStyle>;
}

/** One page of a flow that goes step by step. */
export function Step(props: StepProps) {
  const { buttons = [], buttonComponent, enableScrollView, containerStyle } = props;
  const { top } = useSafeAreaInsets();
  const bottom = useBottomEdge();
  const { getDico } = useDictionary();
  // Built once and then placed either inside Scroll or directly on the page. The keys are
  // positions in the list, and a skipped entry keeps its position: in [false, next] the second
  // button has key 1, the same as when the first one appears, so it isn't mounted anew.
  const content = (
    <>
      <StepBody {...props} />
      {buttons.map((button, i) => button && <StepButton key={i} {...button} />)}
      {buttonComponent}
    </>
  );
  // The insets are added to a fixed 8, so a top inset of 44 gives a padding of 52. containerStyle
  // comes last and can replace these paddings. PageQuestion takes the title, or the translated
  // titleScreen where the title is empty.
  return (
    <View style={[styles.page, { paddingTop: top + 8, paddingBottom: bottom + 8 }, containerStyle]}>
      <StepHeader {...props} />
      <PageQuestion value={props.title || getDico(props.titleScreen)}>
        {enableScrollView ? <Scroll>{content}</Scroll> : content}
      </PageQuestion>
    </View>
  );
}

/**
 * Without onBack an empty view of the same height as the button keeps the row from collapsing. The
 * bar is tested against undefined rather than for truth, because a progress of 0 must still draw
 * it. The empty view after the title is as wide as the back button, which balances the two sides
 * so that the title sits in the middle.
 */
function StepHeader({ onBack, progress, titleScreen }: StepProps) {
  const { getDico } = useDictionary();
  return (
    <Row style={styles.header}>
      {onBack ? <Back onPress={onBack} style={styles.back} /> : <View style={styles.noBack} />}
      {progress !== undefined && (
        <ProgressBar
          color={STYLES.GREEN_700}
          height={8}
          progress={progress}
          style={styles.progress}
          width={widthPercentageToDP(65)}
        />
      )}
      {titleScreen ? (
        <View style={styles.titleScreen}>
          <PrimaryText
            accessibilityRole="header"
            aria-level={1}
            fontFamily={STYLES.FONT_WORKSANS_SB}
            fontWeight="600"
            style={styles.titleScreenText}
          >
            {getDico(titleScreen)}
          </PrimaryText>
          <View style={styles.back} />
        </View>
      ) : null}
    </Row>
  );
}

/**
 * styleBody is taken out here, and everything else goes on to StepTitle.
 */
function StepBody({ enableScrollViewBody, styleBody, ...props }: StepProps) {
  const content = (
    <>
      <StepTitle {...props} />
      {props.children}
    </>
  );
  // The scrolling form doesn't use styles.body, so its margins and its padding of 32 are absent; a
  // caller that wants them passes them in styleBody.
  if (enableScrollViewBody) return <Scroll style={styleBody}>{content}</Scroll>;
  return <View style={[styles.body, styleBody]}>{content}</View>;
}

/**
 * A page should have one heading of the first level. When the header already shows titleScreen at
 * level 1, the title here steps down to level 2.
 */
function StepTitle(props: StepProps) {
  const { titleScreen, title, subTitle, styleWrapTitle, styleTitle, styleSubTitle } = props;
  // Leaving early also drops the wrapper, whose bottom margin of 58 would otherwise push the
  // children down.
  if (!title && !subTitle) return null;
  return (
    <View style={[styles.titles, styleWrapTitle]}>
      {title ? (
        <PrimaryText
          accessibilityRole="header"
          aria-level={titleScreen ? 2 : 1}
          style={[styles.title, styleTitle]}
        >
          {title}
        </PrimaryText>
      ) : null}
      {typeof subTitle === 'string' && subTitle ? (
        <PrimaryText style={[styles.subTitle, styleSubTitle]}>{subTitle}</PrimaryText>
      ) : (
        subTitle
      )}
    </View>
  );
}

/**
 * The style goes to the content, not to the frame. Growing content lets a short page fill the
 * height, and "handled" lets a button take its tap while the keyboard is open instead of the first
 * tap just closing it.
 */
const Scroll = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <ScrollView
    contentContainerStyle={[styles.scrolled, style]}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    style={styles.scroll}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.NEUTRAL_BLUE_000 },
  header: { paddingHorizontal: 24 },
  back: {
    width: 48,
    height: 48,
    padding: 12,
    borderRadius: 1000,
    alignItems: 'center',
    justifyContent: 'center',
  },
  noBack: { width: 32, height: 48 },
  progress: { marginLeft: 16 },
  titleScreen: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  titleScreenText: { flex: 1, textAlign: 'center' },
  scroll: { flex: 1, marginBottom: 8 },
  scrolled: { flexGrow: 1 },
  body: { flex: 1, marginTop: 8, marginBottom: 16, padding: 32, paddingTop: 10 },
  titles: { marginBottom: 58 },
  title: {
    fontSize: isNarrowScreen ? 26 : 32,
    textAlign: 'center',
    fontFamily: STYLES.FONT_RECIFEDISPLAY_SB,
  },
  subTitle: {
    marginTop: 8,
    fontSize: 14,
    textAlign: 'center',
    color: STYLES.NEUTRAL_GREEN_800,
    fontFamily: STYLES.FONT_WORKSANS_M,
  },
});
