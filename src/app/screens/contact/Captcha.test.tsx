import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { onAppStatusChange, type AppStatus } from '@/platform/app-state';

import { Captcha } from './Captcha';

jest.mock('@/platform/app-state', () => ({
  getAppStatus: () => 'active',
  onAppStatusChange: jest.fn(),
}));
jest.mock('@dmrdev/valtry', () => ({
  ClientConfiguration: { getInstance: () => ({ getConfigs: () => ({ mode: 'prod' }) }) },
}));

const getPage = () => screen.getByTestId('web-page');
const say = (data: string) => fireEvent(getPage(), 'message', { nativeEvent: { data } });

/** Whether the widget was loaded anew. */
function comeBackAfter(minutes: number) {
  const before = getPage();
  const tell: (status: AppStatus) => void = jest.mocked(onAppStatusChange).mock.lastCall![0];
  act(() => tell('background'));
  jest.setSystemTime(Date.now() + minutes * 60_000);
  act(() => tell('active'));
  return getPage() !== before;
}

test('the field takes tokens only, and renews one that has grown old in the background', () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  const input = { name: 'captcha', value: '', onChange, onBlur() {}, onFocus() {} };
  render(<Captcha input={input} meta={{ touched: false }} />);
  expect(comeBackAfter(0)).toBe(true);

  for (const text of [
    '{"type":"load"}',
    '{"type":"token","token":"a"}',
    '{"type":"error","error":"1"}',
    '<',
  ])
    say(text);
  expect(onChange.mock.calls).toEqual([['a']]);
  expect([comeBackAfter(4), comeBackAfter(1)]).toEqual([false, true]);
});
