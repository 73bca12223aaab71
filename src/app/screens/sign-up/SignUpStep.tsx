import { useNavigation, useRoute } from '@react-navigation/native';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

import { CustomStatusBar } from '@/app/components/CustomStatusBar';
import { Settling } from '@/app/components/frames/Settling';
import { Step, type StepProps } from '@/app/components/frames/Step';
import { getValueProcessStep } from '@/app/constants/sign-up-steps';
import { isNarrowScreen } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING } from '@/app/theme';

export interface SignUpStepProps extends StepProps {
  /** A dictionary key. */
  title: string;
  hasBack?: boolean;
}

/** A page of the sign-up. Unless told otherwise its bar shows how far along its route is. */
export function SignUpStep({ title, hasBack = true, ...step }: SignUpStepProps) {
  const { getDico } = useDictionary();
  const navigation = useNavigation();
  const { name } = useRoute();
  return (
    <CustomStatusBar disableOnIos>
      <Settling>
        <KeyboardAvoidingView behavior="padding" style={styles.page} testID={`step-${name}`}>
          <Step
            onBack={hasBack ? () => navigation.goBack() : undefined}
            progress={getValueProcessStep(name)}
            styleBody={styles.body}
            styleSubTitle={styles.subTitle}
            styleTitle={styles.title}
            styleWrapTitle={styles.titles}
            // Some titles also lead a sentence of the profile in.
            title={getDico(title).replace(/\s*:$/, '')}
            {...step}
          />
        </KeyboardAvoidingView>
      </Settling>
    </CustomStatusBar>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: {
    marginTop: 0,
    paddingTop: isNarrowScreen ? SPACING.SPACE_8 : SPACING.SPACE_18,
    paddingBottom: 0,
    paddingHorizontal: SPACING.SPACE_32,
  },
  title: { lineHeight: isNarrowScreen ? 32 : 38 },
  subTitle: { lineHeight: 20 },
  titles: { marginBottom: isNarrowScreen ? SPACING.SPACE_16 : SPACING.SPACE_32 },
});
