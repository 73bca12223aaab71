import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable } from 'react-native';

import { renderInApp } from '@/app/testing/render-in-app';

import { ReportForm } from './ReportForm';

function Host({ onReport = async () => ({}) }: { onReport?: () => Promise<object> }) {
  const [visible, setVisible] = useState(true);
  return (
    <>
      <Pressable onPress={() => setVisible(true)} testID="open" />
      <ReportForm onDismiss={() => setVisible(false)} onReport={onReport} visible={visible} />
    </>
  );
}

test('a form that is reopened at once keeps its reason for good; later it begins anew', async () => {
  jest.useFakeTimers();
  await renderInApp(<Host />);
  const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const reopenAfter = (ms: number) => {
    press('cancel');
    wait(ms);
    press('open');
    wait(2000);
    return screen.getByTestId('report-reason-12');
  };
  press('report-reason-12');
  expect(reopenAfter(500)).toBeChecked();
  expect(reopenAfter(1000)).not.toBeChecked();
});

test('the answer to a report that was left neither holds up nor closes the next', async () => {
  jest.useFakeTimers();
  const ends: (() => void)[] = [];
  const onReport = () => new Promise<object>((resolve) => ends.push(() => resolve({})));
  await renderInApp(<Host onReport={onReport} />);
  const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
  function report() {
    press('report-reason-12');
    press('submit');
    fireEvent.changeText(screen.getByTestId('textarea'), 'He is rude. '.repeat(6));
    press('submit-report');
  }
  report();
  press('back');
  press('cancel');
  act(() => jest.advanceTimersByTime(2000));
  press('open');
  report();
  expect(ends).toHaveLength(2);
  await act(async () => ends[0]());
  expect(screen.getByTestId('textarea')).toBeVisible();
  await act(async () => ends[1]());
  expect(screen.queryByTestId('textarea')).toBeNull();
});
