/*
 * Has the member accept what the confidential mode costs before it is confirmed. The photo is
 * shown twice, plain and blurred, above a list of statements with a checkbox each. The form
 * wrapper at the end supplies `values`, the ticks by field name, and the confirm button stays
 * disabled until every statement is ticked. Confirming and cancelling are left to the caller's
 * callbacks; nothing is saved here.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { TwoButtonSubmit } from '@/app/components/buttons/TwoButtonSubmit';
import { CheckboxField } from '@/app/components/fields/choices/CheckboxField';
import { OwnPicture } from '@/app/components/photos/PictureItem';
import { PrimaryText } from '@/app/components/text';
import { Field } from '@/app/forms/Field';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useFacePixelation } from '@/app/hooks/use-face-pixelation';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { SPACING, STYLES } from '@/app/theme';

import { Page } from './Page';

interface ConditionBlurProps {
  /** Of the main photo. */
  uri?: string;
  isLoading: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

/**
 * Dictionary keys, each also the React key of its checkbox, so no two may be equal. The position
 * gives the field name: the second statement is stored as `condition1`. An entry added here
 * becomes one more tick that is required, with no other change.
 */
const STATEMENTS = [
  'i_understand_that_my_profile_will_be_less_visible',
  'i_understand_that_i_will_receive_fewer_replies_to_my_messages',
  'i_understand_that_i_will_have_less_opportunities_to_meet',
];

/**
 * Keyed `condition0`, `condition1` and so on. A missing entry is read as unticked.
 */
type Ticks = Record<string, boolean>;

/** Shows what the confidential mode does to the member's photo, and has its price accepted. */
function Conditions({
  uri = '',
  isLoading,
  onConfirm,
  onCancel,
  values,
}: ConditionBlurProps & FormProps<Ticks>) {
  const { getDico } = useDictionary();
  // The hook takes a list, so the single photo is wrapped in one, and its face data is then looked
  // up by the same uri. Without a photo the uri is an empty string, here and in both previews.
  const { faceDataMap } = useFacePixelation([{ uri }], true);

  // Empty dependencies send the event once per mount, not again at each tick. `void` makes the
  // callback return undefined, since React takes what an effect returns for its cleanup function.
  useEffect(
    () => void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.BLURRED_PHOTO_CONFIRMATION),
    [],
  );

  return (
    <>
      <Page
        advice={getDico('activate_confidential_mode_reduces_visibility_and_encounter_chances')}
        title={getDico('confidential_mode')}
      >
        <View style={styles.pair}>
          {[false, true].map((isBlur) => (
            <View key={String(isBlur)} style={styles.preview}>
              <View style={styles.frame}>
                <OwnPicture
                  faceData={faceDataMap[uri]}
                  isBlur={isBlur}
                  thumbnail={uri}
                  veil={0.2}
                />
              </View>
              <PrimaryText size={14} textAlign="center">
                {capitalize(getDico(isBlur ? 'blurred_face' : 'body_3_entity_woman'))}
              </PrimaryText>
            </View>
          ))}
        </View>
        <View style={styles.statements}>
          <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB}>
            {getDico('click_below_to_confirm_you_want_to_continue')}
          </PrimaryText>
          {STATEMENTS.map((statement, index) => (
            <Field
              key={statement}
              component={CheckboxField}
              isDark
              label={capitalize(getDico(statement))}
              name={`condition${index}`}
              testID={`checkbox-condition-${index}`}
            />
          ))}
        </View>
      </Page>
      <TwoButtonSubmit
        disabled={STATEMENTS.some((_, index) => !values[`condition${index}`])}
        loading={isLoading}
        onPressLeftButton={onCancel}
        onPressRightButton={onConfirm}
        testIDRight="btn-validate-condition"
      />
    </>
  );
}

export const ConditionBlur = Form<Ticks, ConditionBlurProps>({ form: 'checkBlurCondition' })(
  Conditions,
);

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', justifyContent: 'center', gap: SPACING.SPACE_16 },
  preview: { width: 128, gap: SPACING.SPACE_8 },
  frame: { height: 128, borderRadius: 16, overflow: 'hidden', backgroundColor: STYLES.GREEN_050 },
  statements: { gap: SPACING.SPACE_16, marginVertical: SPACING.SPACE_24 },
});
