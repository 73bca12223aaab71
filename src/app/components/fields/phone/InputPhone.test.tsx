/*
 * Checks how the phone field and its owner agree on a country, with an owner that keeps country
 * and value in two separate states. Pressing a Text changes the country from outside, while typing
 * changes it through the field's own callback.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { renderInApp } from '@/app/testing/render-in-app';

import { InputPhone, type PhoneInputValue } from './InputPhone';

const PREFIXES: Record<string, string> = { FR: '33', GB: '44', MA: '212' };

function Host() {
  const [country, setCountry] = useState('');
  const [value, onChange] = useState<PhoneInputValue>();
  return (
    <>
      <InputPhone
        areaCode={PREFIXES[country]}
        countryCode={country}
        input={{ name: 'phone', value: value ?? '', onChange, onBlur() {}, onFocus() {} }}
        meta={{ touched: false }}
        onSelectedCountry={({ id }) => setCountry(id)}
      />
      {Object.keys(PREFIXES).map((id) => (
        <Text key={id} onPress={() => setCountry(id)} testID={id} />
      ))}
    </>
  );
}

// The first press goes from no country to FR, so the digits stay and are regrouped. The second
// goes from FR to GB, both known, so the field is emptied.
test('a number that was typed before its country was known stays; one of another country goes', async () => {
  await renderInApp(<Host />);
  const field = () => screen.getByTestId('input-phone');
  fireEvent.changeText(field(), '612345678');
  fireEvent.press(screen.getByTestId('FR'));
  expect(field()).toHaveDisplayValue('06 12 34 56 78');
  fireEvent.press(screen.getByTestId('GB'));
  expect(field()).toHaveDisplayValue('');
});

test('a prefix that is typed in front of a number counts once it is whole', async () => {
  await renderInApp(<Host />);
  const field = () => screen.getByTestId('input-phone');
  fireEvent.press(screen.getByTestId('GB'));
  fireEvent.changeText(field(), '0612345678');
  const { value } = field().props;
  // Each text is the whole field after one more key in front of the same number. Even the whole
  // "+212" stays in the field until the blur, which moves it to the button and selects MA.
  for (const prefix of ['+', '+2', '+21', '+212']) fireEvent.changeText(field(), prefix + value);
  expect(field()).toHaveDisplayValue(`+212${value}`);
  fireEvent(field(), 'blur');
  expect(field()).toHaveDisplayValue('6 12 34 56 78');
  expect(screen.getByText('+212')).toBeOnTheScreen();
});
