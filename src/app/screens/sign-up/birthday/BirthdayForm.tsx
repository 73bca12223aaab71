import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Error as ErrorLine } from '@/app/components/Error';
import { ageInYears } from '@/app/helpers/dates';
import { isNarrowScreen } from '@/app/helpers/screen';
import { notOlderEnough, tooOld } from '@/app/helpers/validators';
import { SPACING, STYLES } from '@/app/theme';

import { SignUpStep } from '../SignUpStep';
import { continueButton, useAnswer, useNextStep } from '../steps';
import { ConfirmAge } from './ConfirmAge';
import { DatePicker } from './DatePicker';

const FIRST_SHOWN = '1990-01-01';

export function BirthdayForm() {
  const [birthday = FIRST_SHOWN, setBirthday] = useAnswer<string>('birthday');
  const [isConfirming, setIsConfirming] = useState(false);
  const goOn = useNextStep();
  const isTooYoung = notOlderEnough(birthday);

  function confirm() {
    setIsConfirming(false);
    setBirthday(birthday);
    goOn();
  }

  return (
    <SignUpStep
      buttons={[
        continueButton(() => setIsConfirming(true), { disabled: isTooYoung || tooOld(birthday) }),
      ]}
      enableScrollViewBody
      title="my_birthday_is"
    >
      <View style={styles.box}>
        <DatePicker onChange={setBirthday} value={birthday} />
      </View>
      {isTooYoung && <ErrorLine containerStyle={styles.error} text="error_18_or_older" />}
      <ConfirmAge
        age={ageInYears(birthday)}
        onCancel={() => setIsConfirming(false)}
        onConfirm={confirm}
        visible={isConfirming}
      />
    </SignUpStep>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingVertical: SPACING.SPACE_32,
    paddingHorizontal: isNarrowScreen ? SPACING.SPACE_4 : SPACING.SPACE_16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: STYLES.NEUTRAL_BLUE_050,
  },
  error: { backgroundColor: STYLES.TRANSPARENT },
});
