import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';

import {
  dataStorageCheckEditPhone,
  removeCheckEditPhoneSmsStorage,
} from '@/app/helpers/request-counters';
import { renderInApp } from '@/app/testing/render-in-app';

import { InputCode, type CodeInputValue } from './InputCode';
import { useCodeCheck } from './verification/use-code-check';

jest.useFakeTimers();

const send = jest.fn();
beforeEach(() => {
  send.mockClear();
  removeCheckEditPhoneSmsStorage(true, true);
});

let receive: (otp: string) => void;
let answer: (check: { isFetching: boolean; error?: string }) => void;

function Code() {
  const [value, onChange] = useState<CodeInputValue | ''>('');
  const [otp, setOtp] = useState('');
  const [check, setCheck] = useState({ isFetching: false });
  useEffect(() => {
    [receive, answer] = [setOtp, setCheck];
  }, []);
  const form = { values: { checkCode: value || undefined }, reset: () => onChange('') };
  useCodeCheck(form, { counters: dataStorageCheckEditPhone, check, send });
  const input = { name: 'code', value, onChange, onBlur() {}, onFocus() {} };
  return <InputCode input={input} meta={{ touched: false }} otp={otp} />;
}

const type = (box: number, text: string) =>
  fireEvent.changeText(screen.getByTestId(`code-${box}`), text);
const shown = () => [1, 2, 3, 4].map((box) => screen.getByTestId(`code-${box}`).props.value).join();
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('goes out once, with its last digit', async () => {
  renderInApp(<Code />);
  ['7', 'x', '١', '2'].forEach((sign, i) => type(i + 1, sign));
  expect(shown()).toBe('7,,1,2');
  await wait(5000);
  expect(send).not.toHaveBeenCalled();
  type(2, '3');
  await wait(0);
  expect(send.mock.calls).toEqual([['7312']]);
  await wait(5000);
  expect(send).toHaveBeenCalledTimes(1);
});

test.each([
  ['pasted', () => type(1, '1234')],
  ['pasted with blanks, behind a digit', () => type(4, '9 12 34 ')],
  ['out of an SMS', () => act(() => receive('1234'))],
])('takes a code %s as a whole, over another one too', async (_case, enter) => {
  renderInApp(<Code />);
  type(1, '5679');
  enter();
  expect(shown()).toBe('1,2,3,4');
  await wait(0);
  expect(send.mock.calls).toEqual([['1234']]);
});

test('what is corrected during a refusal stays, and goes out once no key has come for a second', async () => {
  renderInApp(<Code />);
  type(1, '1111');
  await wait(0);
  act(() => answer({ isFetching: true }));
  type(3, '3');
  await wait(3000);
  act(() => answer({ isFetching: false, error: 'wrong' }));
  await wait(900);
  type(4, '4');
  await wait(900);
  expect(shown()).toBe('1,1,3,4');
  expect(send).toHaveBeenCalledTimes(1);
  await wait(100);
  expect(send.mock.calls).toEqual([['1111'], ['1134']]);

  act(() => answer({ isFetching: true }));
  act(() => answer({ isFetching: false, error: 'wrong' }));
  expect(shown()).toBe(',,,');
  type(1, '1134');
  await wait(0);
  expect(send).toHaveBeenCalledTimes(3);
});
