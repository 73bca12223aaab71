import { screen } from '@testing-library/react-native';

import { fill, find, findText, memberOf, openApp, press, until } from '@/app/testing/phone';

test('a member tells her job, height and origin, sets a criterion, and sees her profile', async () => {
  const sara = Object.assign(memberOf('sara'), { me: {}, you: {} });
  await openApp('sara');
  await find('screen-discovery');
  jest
    .requireActual('@/app/navigation/navigation-service')
    .NavigationService.navigate('EditMyProfile', { showEditProfession: true });

  const save = async (check: () => void) => {
    await press('continue-button');
    await until(check);
    await until(() => expect(screen.queryByTestId('continue-button')).toBeNull());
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
});
