/*
 * Draws the kit's input components within one form called `kit`, so that typing, errors and
 * sending run through the state tree. `Form` binds `SampleForm` to that state, each `Field` finds
 * its value by name through the context, and the button at the end runs `handleSubmit`. If a
 * checked field on show is empty, the press marks the fields as touched, which hands their errors
 * on for display; otherwise it calls an empty function.
 */
import { useState } from 'react';

import * as kit from '../../components';
import { Field } from '../../forms/Field';
import { Form } from '../../forms/Form';
import type { FormProps } from '../../forms/types';
import { useDictionary } from '../../hooks/use-dictionary';
import { Piece } from '../Piece';

const keys = ['marital_status', 'need_help', 'settings', 'my_profile', 'login', 'cancel'];
/**
 * Ids are strings counted from one: 'marital_status' gets '1' and 'cancel' gets '6'. The names are
 * still dictionary keys at this point.
 */
const options = keys.map((name, i) => ({ id: String(i + 1), name }));
const required = 'error_password_can_not_be_empty';

/**
 * Has to be rendered through `Form`, because `Field` throws when there is no form context above
 * it.
 */
function SampleForm({ handleSubmit }: FormProps) {
  const { getDico } = useDictionary();
  // The switch is no `Field`: its state stays here, so sending neither reads nor checks it.
  const [isOn, setOn] = useState(true);
  // The two pickers get translated names, while the radio group and the select list get the raw
  // keys of `options`. The translation has to happen during rendering, since `getDico` comes from
  // a hook.
  const named = options.map(({ id, name }) => ({ id, name: getDico(name) }));
  return (
    <>
      <Piece name="InputBordered">
        <Field component={kit.InputBordered} isClearable label={getDico('email')} name="email" />
        <Field
          component={kit.InputBordered}
          isCheckPassWord
          name="password"
          placeholder={getDico('password_title')}
          secureEye
          type="password"
        />
      </Piece>
      <Piece name="InputTextUnderline" style={{ gap: 16 }}>
        <Field component={kit.InputTextUnderline} name="line" placeholder={getDico('email')} />
        <Field
          component={kit.InputTextUnderline}
          isDislayCheckIcon
          name="frame"
          newDesign
          placeholder={getDico('firstname')}
        />
      </Piece>
      <Piece name="InputPhone">
        <Field
          areaCode="33"
          blackTheme
          component={kit.InputPhone}
          countryCode="FR"
          name="phone"
          onSelectedCountry={() => {}}
        />
      </Piece>
      <Piece name="InputCode">
        <Field component={kit.InputCode} name="code" />
      </Piece>
      <Piece name="CheckboxField">
        <Field
          component={kit.CheckboxField}
          isDark
          label={getDico('you_can_login_with_new_password')}
          name="accepted"
          showValidation
        />
      </Piece>
      <Piece name="Switcher">
        <kit.Switcher label={getDico('settings')} onChange={setOn} value={isOn} />
      </Piece>
      <Piece name="RadioGroupField">
        <Field component={kit.RadioGroupField} data={options.slice(0, 3)} name="radio" />
      </Piece>
      <Piece name="ListItemSelectCustom" style={{ height: 280 }}>
        <Field
          canSearch
          component={kit.ListItemSelectCustom}
          data={options}
          hasBorder
          isClearable
          name="list"
          placeholder={getDico('search')}
        />
      </Piece>
      <Piece name="PickerBordered" style={{ gap: 16 }}>
        <Field component={kit.PickerBordered} data={named} name="picker" testID="picker" />
        <Field
          component={kit.PickerField}
          data={named}
          name="plain"
          placeholder={getDico('language')}
        />
      </Piece>
      <Piece name="RangeSliderNew" style={{ alignItems: 'center' }}>
        <kit.RangeSliderNew
          accessibilityLabel={getDico('distance')}
          defaultValue={[20, 100]}
          isDouble
          max={160}
          min={5}
          onValueChange={() => {}}
          size={280}
          unit="mi"
        />
      </Piece>
      <kit.ButtonLoading onPress={handleSubmit(() => {})} />
    </>
  );
}

/**
 * With no `initialValues` the fields start as empty text, and as `destroyOnUnmount` is left out,
 * the values are dropped when the section unmounts.
 */
export const Fields = Form({
  form: 'kit',
  // Gives each listed name either the empty text, which counts as no error, or the shared key.
  // With only `email` filled in, `email` maps to '' and the other six to `required`. Any falsy
  // value counts as missing, so an unticked `accepted` stops the sending too. The names must match
  // those of the fields above; `frame`, `list`, `picker` and `plain` are not listed and so never
  // block.
  validate: (values) =>
    Object.fromEntries(
      ['email', 'password', 'line', 'phone', 'code', 'accepted', 'radio'].map((name) => [
        name,
        values[name] ? '' : required,
      ]),
    ),
})(SampleForm);
