import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { InputCode, type CodeInputValue } from './InputCode';

const submit = jest.fn();
beforeEach(() => submit.mockClear());

function Code({ otp }: { otp?: string }) {
  const [value, onChange] = useState<CodeInputValue | ''>('');
  const input = { name: 'code', value, onChange, onBlur() {}, onFocus() {} };
  return (
    <InputCode autoSubmit handleSubmit={submit} input={input} meta={{ touched: false }} otp={otp} />
  );
}

const type = (box: number, text: string) =>
  fireEvent.changeText(screen.getByTestId(`code-${box}`), text);
const shown = () => [1, 2, 3, 4].map((box) => screen.getByTestId(`code-${box}`).props.value).join();

test('is sent once, when the last digit is there', () => {
  render(<Code />);
  ['7', 'x', '١', '2'].forEach((sign, i) => type(i + 1, sign));
  expect(shown()).toBe('7,,1,2');
  expect(submit).not.toHaveBeenCalled();
  type(2, '3');
  expect(submit).toHaveBeenCalledTimes(1);
  type(2, '39');
  expect(shown()).toBe('7,9,1,2');
  expect(submit).toHaveBeenCalledTimes(1);
});

test.each([
  ['pasted', () => type(1, '1234'), undefined],
  ['pasted with blanks, behind a digit', () => type(4, '9 12 34 '), undefined],
  ['out of an SMS', () => {}, '1234'],
])('takes a code %s as a whole, over another one too', (_case, act, otp) => {
  render(<Code />);
  type(1, '5679');
  submit.mockClear();
  act();
  screen.rerender(<Code otp={otp} />);
  expect(shown()).toBe('1,2,3,4');
  expect(submit).toHaveBeenCalledTimes(1);
});
