/*
 * Shows the kit's modal-backed editors side by side, each holding its answer in local state
 * instead of a form. `useInput` makes the name, value and change handler that an editor expects,
 * and `Editors` hands one such object to each of them. What is picked is lost when the section
 * unmounts.
 */
import { useState } from 'react';

import * as kit from '../../components';
import { useDictionary } from '../../hooks/use-dictionary';
import { options } from './Choices';

/** A field of no form. */
function useInput<Value>(name: string, first: Value | '' = '') {
  // React reads `first` at the first render only; a later different argument would not reset the
  // value.
  const [value, onChange] = useState<Value | ''>(first);
  return { name, value, onChange };
}

/** Rows that open the page on which their answer is changed. */
export function Editors() {
  const { getDico } = useDictionary();
  const choice = { data: options, isMe: true, title: getDico('marital_status') };
  // The start values differ in shape: `chips` holds an array because its modal is `multiple`,
  // `tiles` a single number, and `range` a pair of ends, 25 and 40.
  const inputs = {
    list: useInput<kit.Choice>('list'),
    chips: useInput<kit.Choice>('chips', [1, 4]),
    tiles: useInput<kit.Choice>('tiles', 2),
    range: useInput<number | number[]>('range', [25, 40]),
    text: useInput<string>('text'),
  };
  return (
    <>
      <kit.CheckListModal {...choice} input={inputs.list} label="CheckListModal" />
      <kit.ChipListModal {...choice} input={inputs.chips} label="ChipListModal" multiple />
      <kit.CheckBoxModal {...choice} input={inputs.tiles} label="CheckBoxModal" />
      <kit.ListRangeModal
        input={inputs.range}
        isSimplerRangeSlider
        isYou
        label="ListRangeModal"
        unit={getDico('years_old')}
      />
      <kit.ListInputModal
        input={inputs.text}
        isMe
        label="ListInputModal"
        maxInput={500}
        min={60}
        minMaxText="your_bio_must_contain_between_min_and_max_characters"
        multiline
        title={getDico('biography')}
      />
      <kit.BioQuestionBox onPressEdit={() => {}} type="question" />
      <kit.ProfileBioDisplay bio={getDico('description_edit_77_my_profile')} />
    </>
  );
}
