import { act } from '@testing-library/react-native';

import { fill, find, findText, memberOf, openApp, press, server } from '@/app/testing/phone';

test('a member walks through the settings, and leaves nothing behind on the phone', async () => {
  const adam = memberOf('adam');
  const yusuf = memberOf('yusuf');
  server.world.blocked.set(adam.uuid, new Map([[yusuf.uuid, new Date()]]));
  await openApp('adam');
  await find('tab-myaccount');
  const { NavigationService } = jest.requireActual('@/app/navigation/navigation-service');
  const device = jest.requireActual('@/app/service/remember-device');
  await device.saveValueRememberDevice({ uuid: String(adam.uuid), puk: adam.puk, connectBy: '' });
  const open = (screen: string) => act(() => NavigationService.navigate(screen));

  await open('SettingNotification');
  await find('switch-emailMessage');
  await open('Settings');
  for (const section of ['phone_number', 'show_distance_in', 'title_1_incognito_mode'])
    await press(`menu-${section}`);
  await press('menu-blacklist');
  await find(`blocked-${yusuf.uuid}`);

  await press('menu-password');
  await fill('input-passwd', adam.password);
  await fill('input-new_data', 'another-one-1');
  await press('btn-change-password');
  await findText('Saved');
  expect(await device.getValueRememberDevice()).toMatchObject({ puk: adam.puk });

  await press('btn-mon-compte-section');
  await press('menu-my_pass');
  await press('btn-cancel-subscription');
  await press('answer-break');
  await press('btn-survey-continue');
  await find('btn-pause');

  await press('btn-delete-my-account-settings');
  await press('btn-delete-my-account');
  await fill('input-confirm-delete', 'delete');
  await press('btn-confirm-delete');
  await press('btn-back-delete-success');
  await find('login-button');
  expect(await device.getValueRememberDevice()).toBeNull();
});
