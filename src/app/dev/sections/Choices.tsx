/*
 * Shows the kit's selection and input components with live values, so that they can be tried out.
 * Samples of the same kind share one state: the two multiple-choice lists move together, and so do
 * the text input and the text area. The sliders report to handlers that do nothing, so their
 * position never reaches this component.
 */
import { useState } from 'react';

import * as kit from '../../components';
import { useDictionary } from '../../hooks/use-dictionary';
import { Piece } from '../Piece';

const names = ['marital_status', 'need_help', 'settings', 'my_profile', 'login', 'cancel'];
/**
 * Ids count from 1, so marital_status is 1 and cancel is 6; the starting values below refer to
 * them.
 */
export const options = names.map((name, i) => ({ id: i + 1, name }));

/** Lists, tiles, chips and sliders, as the editors of fields hold them. */
export function Choices() {
  const { getDico } = useDictionary();
  // Selects need_help, the second option, in both lists at first.
  const [several, setSeveral] = useState<kit.Choice>([2]);
  // SelectBox gets options 1 and 2 only, so the starting value has to be one of these.
  const [one, setOne] = useState<kit.Choice>(1);
  // Typing "hello" in either field gives the count 5/500 and passes the complaint, which is there
  // for any text that isn't empty; the 500 is only part of the label here.
  const [text, setText] = useState('');
  const [isOn, setOn] = useState(false);
  return (
    <>
      <Piece name="CheckList" style={{ height: 400 }}>
        <kit.CheckList
          canSearch
          data={options}
          isShowSelected
          multiple
          onChange={setSeveral}
          value={several}
        />
      </Piece>
      <Piece name="ChipList" style={{ height: 200 }}>
        <kit.ChipList data={options} multiple onChange={setSeveral} value={several} />
      </Piece>
      <Piece name="SelectBox">
        <kit.SelectBox
          data={options.slice(0, 2).map((option) => ({ ...option, icon: '☎' }))}
          onChange={setOne}
          value={one}
        />
      </Piece>
      <Piece name="SwitchAnimated">
        <kit.SwitchAnimated
          content={getDico('you_can_login_with_new_password')}
          label={getDico('settings')}
          onChange={setOn}
          value={isOn}
        />
      </Piece>
      <Piece name="SimpleRangeSlider">
        <kit.SimpleRangeSlider
          accessibilityLabel={getDico('age')}
          max={99}
          min={18}
          onValueChange={() => {}}
        />
      </Piece>
      <Piece name="RangeSliderField" style={{ height: 240 }}>
        <kit.RangeSliderField
          accessibilityLabel={getDico('height')}
          defaultValue={[170]}
          input={{ onChange() {} }}
          isSingle
          isVertical
          max={250}
          min={140}
          unit="both"
        />
      </Piece>
      <Piece name="TextInput, TextArea" style={{ gap: 16 }}>
        <kit.TextInput
          clearable
          onChangeText={setText}
          placeholder={getDico('search')}
          value={text}
        />
        <kit.TextArea
          accessibilityLabel={getDico('message')}
          complaint={text && getDico('error_input_is_empty')}
          count={`${text.length}/500`}
          hint={<kit.Span>{getDico('need_help')}</kit.Span>}
          onChangeText={setText}
          value={text}
        />
      </Piece>
    </>
  );
}
