/*
 * Asks for a height with a vertical slider. Continuing saves the value through
 * StepUpdateMyProfileScreen, while keeping it private calls goOn directly.
 */
import { useSelector } from 'react-redux';

import { LengthUnit, MAX_TALL, MIN_TALL, selectLengthMetricUnit } from '@dmrdev/valtry';
import { RangeSliderField } from '@/app/components/fields/sliders/RangeSliderField';
import { isSelvane } from '@/app/constants/brand';
import { useDictionary } from '@/app/hooks/use-dictionary';

import { continueButton, useAnswer, useNextStep } from '../steps';
import { keepPrivateButton, StepUpdateMyProfileScreen } from './StepUpdateMyProfileScreen';

/**
 * Continuing without moving the slider saves this, sent as plain 160 since the step unwraps a list
 * of one. It must stay outside the component: the step goes on only if the saved value is still
 * the same object, and a literal made at each render would fail that comparison.
 */
const FIRST_SHOWN = [160];

/** A height that is kept private isn't saved at all: the private answer would read as centimetres. */
export function Tall() {
  const { getDico } = useDictionary();
  const [tall = FIRST_SHOWN, setTall] = useAnswer<number[]>('tall');
  const unit = useSelector(selectLengthMetricUnit);
  const goOn = useNextStep();
  return (
    <StepUpdateMyProfileScreen
      buttons={[continueButton(), keepPrivateButton(() => goOn())]}
      nameField="tall"
      title="description_additional_6_profile_details"
      valueField={tall}
    >
      <RangeSliderField
        accessibilityLabel={getDico('tall')}
        defaultValue={tall}
        input={{ onChange: setTall }}
        isSingle
        isVertical
        max={MAX_TALL}
        min={MIN_TALL}
        unit={isSelvane ? unit : LengthUnit.Meter}
      />
    </StepUpdateMyProfileScreen>
  );
}
