import { Image } from 'expo-image';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { displayError } from '@dmrdev/valtry';
import { Glyph } from '@/app/components/Glyph';
import { PrimaryText } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { isIos } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { FaceCamera, type FaceCameraHandle } from '@/platform/faces';
import { useScreenSize } from '@/platform/screen';

import { FacePage } from './FacePage';
import { Tips } from './parts';
import { calculateDimensions } from './rules';
import { useFaceCheck, type Phase } from './use-face-check';

const TIPS = ['center_your_face', 'choose_sufficient_light', 'do_not_move_for_a_few_seconds'];

const BUTTON_TEXTS: Record<Phase, string> = {
  waiting: 'check',
  armed: 'blink_now',
  capturing: 'being_verified',
  sending: 'being_verified',
};

const FOUND = {
  ring: STYLES.SUCCESS_500,
  color: STYLES.GREEN_500,
  glyph: 'checkcircle',
  text: 'face_detected',
} as const;
const LOST = {
  ring: STYLES.GRENADE_700,
  color: STYLES.CRIMSON_500,
  glyph: 'closecircle',
  text: 'face_not_detected',
} as const;

interface VerificationProps {
  onNextStep: (picture: string, isVerified: boolean) => void;
  onGoBack: () => void;
}

/** The camera step: a face in the oval, a press, a blink. */
export function Verification({ onNextStep, onGoBack }: VerificationProps) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const camera = useRef<FaceCameraHandle>(null);
  const oval = calculateDimensions(useScreenSize().height, isIos);
  const { isPlaced, phase, picture, onFaces, arm } = useFaceCheck(camera, oval, onNextStep);
  useEffect(
    () => void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.LIVENESS_PRE_VERIFICATION),
    [],
  );

  function giveUp() {
    dispatch(displayError('error_try_again'));
    onGoBack();
  }

  const finding = isPlaced === undefined ? undefined : isPlaced ? FOUND : LOST;
  const isBusy = phase !== 'waiting';
  return (
    <FacePage
      button={{
        text: BUTTON_TEXTS[phase],
        onPress: arm,
        icon: isBusy && <LoadingMaterialIndicator color={LIGHT_COLORS.WHITE} size={22} />,
        disabled: !isPlaced,
        isBusy,
      }}
      onBack={onGoBack}
      picture={
        <View style={[styles.oval, oval]}>
          {picture ? (
            <Image
              accessibilityLabel=""
              contentFit="cover"
              source={picture}
              style={StyleSheet.absoluteFill}
            />
          ) : (
            <FaceCamera ref={camera} onFaces={onFaces} onUnavailable={giveUp} />
          )}
          <View style={[styles.ring, { borderColor: finding?.ring ?? STYLES.NEUTRAL_BLUE_200 }]} />
        </View>
      }
    >
      <View accessibilityLiveRegion="polite" style={styles.finding}>
        {finding ? (
          <>
            <Glyph color={finding.color} name={finding.glyph} size={22} />
            <PrimaryText color={finding.color} fontFamily={STYLES.FONT_WORKSANS_M} size={20}>
              {getDico(finding.text)}
            </PrimaryText>
          </>
        ) : (
          <LoadingMaterialIndicator color={STYLES.GREEN_500} size={22} />
        )}
      </View>
      {!isPlaced && (
        <>
          <PrimaryText textAlign="center">
            {getDico('place_your_face_in_the_space_provided_for_that')}
          </PrimaryText>
          <Tips tips={TIPS} />
        </>
      )}
    </FacePage>
  );
}

const styles = StyleSheet.create({
  oval: { borderRadius: 300, overflow: 'hidden', backgroundColor: STYLES.NEUTRAL_BLUE_050 },
  ring: { ...StyleSheet.absoluteFill, borderWidth: 5, borderRadius: 300, pointerEvents: 'none' },
  finding: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_8, minHeight: 28 },
});
