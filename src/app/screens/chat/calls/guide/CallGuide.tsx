import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Centered, Row } from '@/app/components/containers';
import { FullScreenModal } from '@/app/components/modals/shells/FullScreenModal';
import { PrimaryText } from '@/app/components/text';
import { VEIL } from '@/app/components/tour/veil';
import { capitalize, splitStringWithLinks } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LIGHT_STYLES, STYLES } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';
import { Touchable } from '@/platform/touchable';

import { useChat } from '../../chat-context';
import { getAnswers, type DialogProps } from '../../dialogs/use-chat-modals';
import { useCalling } from '../use-calling';
import { AnimatedFirst, AnimatedSecond, AnimatedThird } from './animations';
import { useCallGuide } from './use-call-guide';

const SLIDES = [
  { title: 'ready_to_chat', subTitle: 'ready_to_chat_description', Picture: AnimatedFirst },
  {
    title: 'that_it_the_appeal_is_accepted',
    subTitle: 'once_permission_given_you_can_call_yourself',
    Picture: AnimatedSecond,
  },
  {
    title: 'need_to_take_break',
    subTitle: 'in_the_conversation_settings_you_can_enable_or_disable_calls_temporarily',
    Picture: AnimatedThird,
  },
];
const FADE = 100;

/** Three slides on calls, once for each device. Then the call button does what it was pressed for. */
export function CallGuide({ isHeldBack, ...dialog }: DialogProps & { isHeldBack: boolean }) {
  const { getDico } = useDictionary();
  const { openDialog } = useChat();
  const { onClickPhone } = useCalling();
  const { markSeen } = useCallGuide();
  const { width } = useScreenSize();
  const slides = useRef<ScrollView>(null);
  const [index, setIndex] = useState(0);

  const leaveFor = (act: () => void) => () => {
    markSeen();
    getAnswers(dialog).closeThen(act)();
  };
  const close = leaveFor(() => onClickPhone(isHeldBack));
  const next = () =>
    index < SLIDES.length - 1 ? slides.current?.scrollTo({ x: (index + 1) * width }) : close();

  return (
    <FullScreenModal
      animationInTiming={FADE}
      animationOutTiming={FADE}
      onBackButtonPress={close}
      onDismiss={dialog.onDismiss}
      style={styles.window}
      testID="call-guide"
      visible={dialog.visible}
    >
      <Row style={styles.bar}>
        <Touchable hitSlop={16} onPress={close} testID="call-guide-close">
          <PrimaryText color={LIGHT_STYLES.NEUTRAL_BLUE_300}>
            {capitalize(getDico('close'))}
          </PrimaryText>
        </Touchable>
        <Row style={styles.dots}>
          {SLIDES.map(({ title }, i) => (
            <View key={title} style={[styles.dot, i !== index && styles.faint]} />
          ))}
        </Row>
        <Touchable hitSlop={16} onPress={next} testID="call-guide-next">
          <PrimaryText style={styles.bold}>{capitalize(getDico('next'))}</PrimaryText>
        </Touchable>
      </Row>
      <ScrollView
        ref={slides}
        horizontal
        onScroll={({ nativeEvent }) => setIndex(Math.round(nativeEvent.contentOffset.x / width))}
        pagingEnabled
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {SLIDES.map(({ title, subTitle, Picture }, i) => {
          const [before, link, after] = splitStringWithLinks(
            getDico(subTitle).replace(/\.?$/, '.'),
          );
          return (
            <View key={title} style={[styles.slide, { width }]}>
              <Centered aria-hidden style={styles.picture}>
                <Picture />
              </Centered>
              <PrimaryText role="heading" style={[styles.bold, styles.title]}>
                {getDico(title)}
              </PrimaryText>
              <PrimaryText style={styles.text}>
                {i === 0 && '➤ '}
                {before}
                {Boolean(link) && (
                  <PrimaryText
                    onPress={leaveFor(() => openDialog({ name: 'options' }))}
                    role="link"
                    style={styles.text}
                    textDecorationLine="underline"
                  >
                    {link}
                  </PrimaryText>
                )}
                {after}
              </PrimaryText>
            </View>
          );
        })}
      </ScrollView>
    </FullScreenModal>
  );
}

const { WHITE } = LIGHT_STYLES;

const styles = StyleSheet.create({
  window: { backgroundColor: VEIL },
  bar: { justifyContent: 'space-between', marginTop: 128, marginHorizontal: 32 },
  dots: { gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: WHITE },
  faint: { opacity: 0.3 },
  bold: { color: WHITE, fontFamily: STYLES.FONT_WORKSANS_B },
  slide: { gap: 12, padding: 40 },
  picture: { height: 120, marginBottom: 12 },
  title: { textAlign: 'center' },
  text: {
    color: WHITE,
    fontSize: 14,
    lineHeight: 21,
    fontFamily: STYLES.FONT_WORKSANS_M,
    textAlign: 'center',
  },
});
