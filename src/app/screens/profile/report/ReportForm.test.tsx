import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable } from 'react-native';

import { renderInApp } from '@/app/testing/render-in-app';

import { ReportForm } from './ReportForm';

function Host() {
  const [visible, setVisible] = useState(true);
  return (
    <>
      <Pressable onPress={() => setVisible(true)} testID="open" />
      <ReportForm
        onDismiss={() => setVisible(false)}
        onReport={async () => ({})}
        visible={visible}
      />
    </>
  );
}

test('a form that is reopened at once keeps its reason for good; later it begins anew', async () => {
  jest.useFakeTimers();
  await renderInApp(<Host />);
  const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  const reopenAfter = (ms: number) => {
    press('report-cancel');
    wait(ms);
    press('open');
    wait(2000);
    return screen.getByTestId('report-reason-12');
  };
  press('report-reason-12');
  expect(reopenAfter(500)).toBeChecked();
  expect(reopenAfter(1000)).not.toBeChecked();
});
