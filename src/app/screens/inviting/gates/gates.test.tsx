import { screen, userEvent } from '@testing-library/react-native';

import { NavigationService } from '@/app/navigation';
import { renderInApp } from '@/app/testing/render-in-app';

import { ConfirmUnblockQuestion } from './ConfirmUnblockQuestion';
import { IcebreakerGating } from './IcebreakerGating';

it.each([
  [IcebreakerGating, 'icebreaker_gating_answer_now', ['EditMyProfile', { openIcebreaker: true }]],
  [ConfirmUnblockQuestion, 'i_answer', ['EditMyProfile']],
])('%p leads to the answers once it has gone, or only closes', async (Gate, button, target) => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReset();
  const onDismiss = jest.fn();
  renderInApp(
    <Gate
      onDismiss={onDismiss}
      params={undefined}
      sendModalEvent={jest.fn()}
      showModal={jest.fn()}
    />,
  );

  await userEvent.press(screen.getByText(/not_now/i));
  expect(onDismiss).toHaveBeenLastCalledWith();
  await userEvent.press(screen.getByText(new RegExp(button, 'i')));
  expect(navigate).not.toHaveBeenCalled();
  onDismiss.mock.lastCall[0]();
  expect(navigate.mock.calls).toEqual([target]);
});
