import { screen, userEvent } from '@testing-library/react-native';

import { getDico } from '@/app/hooks/use-dictionary';
import { setLanguage } from '@/app/i18n';
import { NavigationService } from '@/app/navigation/navigation-service';
import { renderInApp } from '@/app/testing/render-in-app';

import { ConfirmUnblockQuestion } from './ConfirmUnblockQuestion';
import { IcebreakerGating } from './IcebreakerGating';

beforeAll(() => setLanguage('fr'));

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

  await userEvent.press(screen.getByText(getDico('not_now')));
  expect(onDismiss).toHaveBeenLastCalledWith();
  await userEvent.press(screen.getByText(getDico(button)));
  expect(navigate).not.toHaveBeenCalled();
  onDismiss.mock.lastCall[0]();
  expect(navigate.mock.calls).toEqual([target]);
});
