/*
 * Asks about conversion, with a title and options that depend on whether the member is a man. The
 * choice is kept by useAnswer and saved by StepUpdateMyProfileScreen when the button is pressed.
 */
import { useSelector } from 'react-redux';

import { selectIsMan } from '@dmrdev/valtry';
import type { OptionId } from '@/app/components/fields/choices/choosing';
import { getConversionOptions } from '@/app/components/fields/choices/conversion';
import { SelectBox } from '@/app/components/fields/choices/SelectBox';

import { continueButton, useAnswer } from '../steps';
import { StepUpdateMyProfileScreen } from './StepUpdateMyProfileScreen';

/** The one question that can't be kept private. */
export function ConvertReligionForm() {
  const [answer, setAnswer] = useAnswer<OptionId>('convertReligion');
  const isMan = useSelector(selectIsMan);
  // The empty list matters: with buttons left undefined, the step would fall back to its own and
  // offer to keep the answer private.
  return (
    <StepUpdateMyProfileScreen
      buttons={answer === undefined ? [] : [continueButton()]}
      enableScrollViewBody
      nameField="convertReligion"
      title={isMan ? 'description_edit_19_my_profile' : 'i_am_muslim'}
      valueField={answer}
    >
      <SelectBox data={getConversionOptions(isMan ? 1 : 2)} onChange={setAnswer} value={answer} />
    </StepUpdateMyProfileScreen>
  );
}
