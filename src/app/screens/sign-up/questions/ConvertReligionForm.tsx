import { ConvertReligion } from '@dmrdev/valtry';
import { SelectBox, type OptionId } from '@/app/components';
import { IconConvert1, IconConvert2 } from '@/app/icons';

import { continueButton, useAnswer, useIsMan } from '../steps';
import { StepUpdateMyProfileScreen } from './StepUpdateMyProfileScreen';

const BY_BIRTH = 0;

/** The one question that can't be kept private. */
export function ConvertReligionForm() {
  const [answer, setAnswer] = useAnswer<OptionId>('convertReligion');
  const isMan = useIsMan();
  const tiles = ConvertReligion.getAll([2, 88, 99], isMan ? 1 : 2).map((row) => {
    const Icon = row.id === BY_BIRTH ? IconConvert1 : IconConvert2;
    return { ...row, icon: <Icon height={68} width={68} /> };
  });
  return (
    <StepUpdateMyProfileScreen
      buttons={answer === undefined ? [] : [continueButton()]}
      nameField="convertReligion"
      title={isMan ? 'description_edit_19_my_profile' : 'i_am_muslim'}
      valueField={answer}
    >
      <SelectBox data={tiles} onChange={setAnswer} value={answer} />
    </StepUpdateMyProfileScreen>
  );
}
