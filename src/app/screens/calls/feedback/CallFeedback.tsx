import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { feedbackCall } from '@dmrdev/valtry';
import { Back } from '@/app/components/Back';
import { Row } from '@/app/components/containers';
import { useBackKey } from '@/app/hooks/use-back-key';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useTimeout } from '@/app/hooks/use-timeout';
import { IconBad, IconWell } from '@/app/icons/emojis';
import type { ScreenProps } from '@/app/navigation/routes';
import { RoundButton } from '@/app/screens/chat/RoundButton';
import { STYLES } from '@/app/theme';

import { CallBackground } from '../CallBackground';
import { CallFeedbackSurveyModal } from './CallFeedbackSurveyModal';
import { FACE, StepHead } from './StepHead';

type CallFeedbackStep = 'Experience' | 'Bad_Feedback' | 'Good_Feedback';

/** Asks how a call went. Nobody waits for the server's answer. */
export function CallFeedback({ route, navigation }: ScreenProps<'CallFeedback'>) {
  const { getDico } = useDictionary();
  const { callId, callTime, name = '', photo, youId } = route.params ?? {};
  const [step, setStep] = useState<CallFeedbackStep>('Experience');
  const { mutate, isIdle } = useMutation({ mutationFn: feedbackCall });
  useBackKey(() => {});

  // A page that was loaded anew knows of no call.
  useTimeout(navigation.goBack, !youId && 0);

  function rate(rating: { feeling: string; experience?: string }, then: () => void) {
    if (!youId || !isIdle) return;
    mutate({ toUserId: youId, data: { ...rating, call_id: callId, call_time: callTime } });
    then();
  }

  return (
    <CallBackground photo={photo} testID="screen-CallFeedback">
      <KeyboardAvoidingView behavior="padding" style={styles.middle}>
        <View style={styles.card}>
          <Back
            color={STYLES.NEUTRAL_BLUE_400}
            iconName="close"
            onPress={() => navigation.goBack()}
            size={20}
            style={styles.close}
          />
          {step === 'Experience' && (
            <>
              <StepHead
                text={getDico('feedback_common_commitment')}
                title={getDico('how_did_your_call_with_go', { name })}
              />
              <Row style={styles.faces}>
                <RoundButton
                  {...FACE}
                  label="good"
                  onPress={() => rate({ feeling: 'happy' }, () => setStep('Good_Feedback'))}
                  testID="call-good"
                >
                  <IconWell />
                </RoundButton>
                <RoundButton
                  {...FACE}
                  label="bad"
                  onPress={() => setStep('Bad_Feedback')}
                  testID="call-bad"
                >
                  <IconBad />
                </RoundButton>
              </Row>
            </>
          )}
          {step === 'Bad_Feedback' && (
            <CallFeedbackSurveyModal
              onSubmit={(experience) => rate({ feeling: 'average', experience }, navigation.goBack)}
            />
          )}
          {step === 'Good_Feedback' && (
            <StepHead
              face={<IconWell />}
              text={getDico('feedback_thank_you_app_name')}
              title={getDico('feedback_great_title')}
            />
          )}
        </View>
      </KeyboardAvoidingView>
    </CallBackground>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, justifyContent: 'center' },
  card: { flexShrink: 1, margin: 16, padding: 24, borderRadius: 32, backgroundColor: STYLES.WHITE },
  close: { alignSelf: 'flex-end' },
  faces: { justifyContent: 'space-between', marginHorizontal: 32, marginVertical: 8 },
});
