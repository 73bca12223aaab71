import { screen, userEvent, within } from '@testing-library/react-native';

import { fill, find, findText, openApp, press, server, until } from '@/app/testing/phone';

jest.mock('@/platform/social-sign-in', () => ({
  socialSignIn: {
    isAvailable: () => true,
    signIn: async () => ({ token: 'new', permissions: [] }),
  },
}));
jest.mock('@/app/hooks/use-image-picker', () => ({
  useImagePicker: () => ({
    openLibrary({ closeModal, onSuccess }: Record<string, (photo?: object) => void>) {
      closeModal();
      onSuccess({ name: 'me.png', uri: 'e2e/photos/astronaut.png', type: 'image/png', hash: '1' });
    },
  }),
}));
// A phone's own FormData reads the file; Node's wants its bytes.
jest.mock('@/platform/upload', () => ({
  toFormPart: async ({ uri, name, type }: Record<string, string>) =>
    new File([jest.requireActual('node:fs').readFileSync(uri)], name, { type }),
}));

async function pressOn(step: string, ...testIDs: (string | RegExp)[]) {
  for (const testID of testIDs)
    await userEvent.press(
      await until(() => within(screen.getByTestId(`step-${step}`)).getAllByTestId(testID)[0]),
    );
}

const NEXT = 'continue-button';

test('a woman signs up', async () => {
  server.world.identities.set('new', { id: 'new', email: 'nour@example.com', provider: 'google' });
  await openApp();
  await press('register-button');
  await pressOn('EntityForm', 'select-item-2', NEXT);
  await fill('input-username', 'Nour');
  await pressOn('AddFirstnameSpecial', NEXT);
  await pressOn('BirthdayForm', NEXT);
  await press('confirm-button');
  await pressOn('OriginForm', /^checklist-item/, NEXT);
  await press('do-not-activate-button');
  await fill('country-search', 'France');
  await userEvent.press(await findText('France'));
  await pressOn('CountryForm', NEXT);
  await pressOn('CityForm', /^checklist-item/, NEXT);
  await pressOn('GoogleApplePage', 'checkbox-policy', 'checkbox-use', 'login-google');

  await press('add-photo');
  await press('option-1');
  await pressOn('PreviewPhoto', NEXT);
  await pressOn('UploadPhotos', NEXT);
  await press('welcome-complete-profile');
  await pressOn('Wedding', 'checklist-item-1', NEXT);
  for (const step of [
    'MaritalForm',
    'FeelPartnerHasChildren',
    'HasChildWithPartner',
    'TallForm',
    'DegreeForm',
  ])
    await pressOn(step, 'skip-button');
  await pressOn('ConvertReligionForm', 'select-item-0', NEXT);
  await pressOn('SectForm', 'skip-button');
  await pressOn('ReligiousPracticeForm', 'checklist-item-8', NEXT);
  await pressOn('Summary', 'skip-button');
  await pressOn('SuccessSummary', NEXT);
  await userEvent.press(within(await find('screen-liveness')).getByTestId('icon-back'));
  await pressOn('CongratulationPromo', NEXT);
  await find('tab-myaccount');
  expect(server.world.memberByLogin('nour@example.com')).toMatchObject({
    name: 'Nour',
    entity: 2,
    photos: [{}],
  });
});
