import { screen, within } from '@testing-library/react-native';

import { fill, find, openApp, press, pressOn, server, swipeBack, until } from '@/app/testing/phone';

jest.mock('@/platform/social-sign-in', () => ({
  socialSignIn: {
    isAvailable: () => true,
    signIn: async () => ({ token: 'new', permissions: [] }),
  },
}));
jest.mock('@/app/hooks/use-image-picker', () => ({
  useImagePicker: () => ({
    async openLibrary({ closeModal, onSuccess }: Record<string, (photo?: object) => void>) {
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

async function answer(step: string, ...testIDs: (string | RegExp)[]) {
  for (const testID of testIDs)
    await pressOn(() => within(screen.getByTestId(`step-${step}`)).getAllByTestId(testID)[0]);
}

const NEXT = 'continue-button';

test('a woman signs up', async () => {
  server.world.identities.set('new', { id: 'new', email: 'nour@example.com', provider: 'google' });
  await openApp();
  await press('register-button');
  await answer('EntityForm', 'select-item-2', NEXT);
  await fill('input-username', 'Nour');
  await answer('AddFirstnameSpecial', NEXT);
  await answer('BirthdayForm', NEXT);
  await press('confirm-button');
  await answer('OriginForm', /^checklist-item/, NEXT);
  await press('do-not-activate-button');
  await fill('country-search', 'France');
  await pressOn(() => screen.getAllByText('France')[0]);
  await answer('CountryForm', NEXT);
  await answer('CityForm', /^checklist-item/, NEXT);
  server.world.network.delayMs = 1000;
  await answer('GoogleApplePage', 'checkbox-policy', 'checkbox-use', 'login-google');
  const account = within(screen.getByTestId('step-GoogleApplePage'));
  await until(() => expect(account.getByTestId('back')).toBeDisabled());
  swipeBack();
  server.world.network.delayMs = 0;

  await press('add-photo');
  await press('option-1');
  await answer('PreviewPhoto', NEXT);
  await answer('UploadPhotos', NEXT);
  await press('welcome-complete-profile');
  await answer('Wedding', 'checklist-item-1', NEXT);
  for (const step of [
    'MaritalForm',
    'FeelPartnerHasChildren',
    'HasChildWithPartner',
    'TallForm',
    'DegreeForm',
  ])
    await answer(step, 'skip-button');
  await answer('ConvertReligionForm', 'select-item-0', NEXT);
  await answer('SectForm', 'skip-button');
  await answer('ReligiousPracticeForm', 'checklist-item-8', NEXT);
  await answer('Summary', 'skip-button');
  await answer('SuccessSummary', NEXT);
  await pressOn(() => within(screen.getByTestId('screen-liveness')).getByTestId('icon-back'));
  await answer('CongratulationPromo', NEXT);
  await find('tab-myaccount');
  expect(server.world.memberByLogin('nour@example.com')).toMatchObject({
    name: 'Nour',
    entity: 2,
    photos: [{}],
  });
});
