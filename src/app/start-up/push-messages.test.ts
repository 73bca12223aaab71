import { storage } from '@/platform/storage';

import { LogService } from '../service/log-service';
import { keepOpened, receiveInBackground } from './push-messages';

test('a message in the background leaves its orders, and no sign-in link, behind', async () => {
  const log = jest.spyOn(LogService, 'sendLogAnalyticEvent').mockResolvedValue();
  await receiveInBackground({ data: { notif_type: 'reset_profile', deeplink: 'x://in/secret' } });
  expect(await storage.getItem('shouldFetchMyProfile')).toBe('true');
  expect(await storage.getItem('shouldReloadApp')).toBeNull();
  expect(log).toHaveBeenCalledWith('background_notif_received', {
    payload: '{"notif_type":"reset_profile"}',
  });
});

test('a tapped notification is kept unless its link leads the way', async () => {
  await keepOpened({ data: { tag: 'message' } });
  await keepOpened({ data: { deeplink: 'x://in' } });
  expect(await storage.getItem('ClickPushEventData')).toBe('{"tag":"message"}');
});
