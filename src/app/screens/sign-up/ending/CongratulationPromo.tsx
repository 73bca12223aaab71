import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';

import { CustomStatusBar } from '@/app/components/CustomStatusBar';
import { StepButton } from '@/app/components/frames/StepButton';
import { Glyph } from '@/app/components/Glyph';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ScreenProps } from '@/app/navigation/routes';
import { restoreSession } from '@/app/service/restore-session';
import { SPACING, STYLES } from '@/app/theme';

import { FADE_IN, play, POP_IN, riseBy } from '../motion';
import { forgetAnswers, useNoWayBack } from '../steps';

/** The last screen. Only now does the store learn of the session, which brings the tabs. */
export function CongratulationPromo({ navigation }: ScreenProps<'CongratulationPromo'>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  useNoWayBack();
  useEffect(() => void dispatch(forgetAnswers()), [dispatch]);

  return (
    <CustomStatusBar>
      <SafeAreaView style={styles.page} testID="step-CongratulationPromo">
        <View style={styles.middle}>
          <Animated.View style={play(POP_IN, 1000, 200)}>
            <Glyph color={STYLES.GREEN_500} name="checkcircle" size={86} />
          </Animated.View>
          <Animated.View style={play(FADE_IN, 800, 1000)}>
            <PrimaryText
              accessibilityRole="header"
              aria-level={1}
              fontFamily={STYLES.FONT_WORKSANS_SB}
              lineHeight={26}
              size={20}
              textAlign="center"
            >
              {getDico('description_additional_54_profile_details')}
            </PrimaryText>
          </Animated.View>
        </View>
        <Animated.View style={[styles.buttons, play(riseBy(SPACING.SPACE_12), 800, 1600)]}>
          <StepButton
            onPress={() => restoreSession(dispatch)}
            title="description_additional_56_profile_details"
            type="primary"
          />
          <StepButton
            onPress={() => navigation.navigate('EnterCode')}
            testID="promo-code-button"
            title="i_have_promo_code"
            type="secondary"
          />
        </Animated.View>
      </SafeAreaView>
    </CustomStatusBar>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_16,
    padding: SPACING.SPACE_32,
  },
  buttons: { gap: SPACING.SPACE_8, marginBottom: SPACING.SPACE_16 },
});
