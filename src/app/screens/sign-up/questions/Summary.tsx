/*
 * Takes a text of 60 to 500 signs and saves it, or goes on without saving while the field is
 * empty. The raw text stays in the field, while its normalized and trimmed form is what gets
 * counted, checked and saved. Complaints wait until the member leaves the field or presses the
 * button.
 */
import { useState } from 'react';

import { TextArea } from '@/app/components/fields/TextArea';
import { countSigns } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';

import { continueButton, useAnswer, useNextStep } from '../steps';
import { StepUpdateMyProfileScreen } from './StepUpdateMyProfileScreen';

const LIMITS = { min: 60, max: 500 };

/**
 * Both limits are allowed: 59 is too short, 60 and 500 pass with an empty string, 501 is too long.
 * Zero is caught first, as it would otherwise count as too short.
 */
function findError(length: number) {
  if (!length) return 'error_input_is_empty';
  if (length > LIMITS.max) return 'summary_max_length';
  return length < LIMITS.min ? 'summary_min_length' : '';
}

/** The bio, which can be left for later. */
export function Summary() {
  const { getDico } = useDictionary();
  const [typed = '', setTyped] = useAnswer<string>('summary');
  const [isTouched, setIsTouched] = useState(false);
  const goOn = useNextStep();

  // Not in the field itself, where the caret would jump at every accent.
  const bio = typed.normalize('NFKD').trim();
  const length = countSigns(bio);
  const error = findError(length);
  const touch = () => setIsTouched(true);

  return (
    <StepUpdateMyProfileScreen
      buttons={[
        typed
          ? continueButton(error ? touch : undefined, { disabled: isTouched && Boolean(error) })
          : {
              type: 'secondary',
              title: 'description_additional_10_profile_details',
              // Wrapped so that goOn gets no answer, whatever the button passes to its handler.
              onPress: () => goOn(),
            },
      ]}
      enableScrollViewBody
      nameField="summary"
      subTitle={getDico('description_additional_46_profile_details', LIMITS)}
      title="description_additional_8_profile_details"
      valueField={bio}
    >
      <TextArea
        complaint={isTouched && typed ? getDico(error, LIMITS) : ''}
        count={`${length}/${LIMITS.max}`}
        lowest={160}
        onBlur={touch}
        onChangeText={setTyped}
        placeholder={getDico('description_additional_19_profile_details')}
        testID="input-summary"
        value={typed}
      />
    </StepUpdateMyProfileScreen>
  );
}
