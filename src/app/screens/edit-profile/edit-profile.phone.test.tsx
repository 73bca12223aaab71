import { screen, userEvent } from '@testing-library/react-native';

import {
  fill,
  find,
  findText,
  memberOf,
  openApp,
  press,
  until,
  untilGone,
} from '@/app/testing/phone';

test('a member tells her job, height and origin, sets a criterion, and sees her profile', async () => {
  const sara = Object.assign(memberOf('sara'), { me: { summary_tmp: 'New words' }, you: {} });
  // The last one is to a question that is no longer asked.
  sara.profileAnswers = [1, 2, 3, 77].map((questionId) => ({ questionId, content: 'Old' }));
  await openApp('sara');
  await find('screen-discovery');
  const { NavigationService } = jest.requireActual('@/app/navigation/navigation-service');
  NavigationService.navigate('EditMyProfile', { showEditProfession: true });

  const save = async (check: () => void) => {
    await press('continue-button');
    await until(check);
    await untilGone('continue-button');
  };
  await fill('input-profession', 'Potter');
  await save(() => expect(sara.me).toMatchObject({ profession: { name: 'Potter' } }));
  await press('field-height');
  await save(() => expect(sara.me).toMatchObject({ tall: { actual: 160 } }));
  await press('field-origin');
  await press('checklist-item-FR');
  await save(() => expect(sara.me).toHaveProperty('origin'));

  await press('tab-my-criterias');
  await press('criteria-smoke');
  await until(() => expect(sara.you).toEqual({ smoke: [4] }));
  await press('tab-preview');
  await findText('Potter');

  NavigationService.navigate('EditProfile', { openIcebreaker: true });
  expect(await find('question-4')).toBeDisabled();
  await press('question-2');
  await fill('input-answer', 'New');
  await save(() =>
    expect(sara.profileAnswers.map(({ content }) => content)).toEqual(['Old', 'New', 'Old']),
  );

  // An open editor doesn't stay over the next screen.
  await press('field-hobbies');
  await find('chip-item-4');
  NavigationService.navigate('EditMyProfile', { editCriteria: true });
  await find('criteria-age');
  await untilGone('chip-item-4');
  expect(screen.queryByTestId('tab-my-card')).toBeNull();

  // Words that are being checked can't be replaced, so nobody is asked whether to.
  NavigationService.navigate('EditProfile');
  await userEvent.press(await until(() => screen.getAllByLabelText('Modify: My bio').at(-1)!));
  await find('bio-pending-badge');
});
