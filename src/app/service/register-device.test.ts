import { push } from '@/platform/push';
import { storage } from '@/platform/storage';

import { registerDevice } from './register-device';

test('sign-ins without a push token send nothing and share one listener for a later one', async () => {
  jest.spyOn(push, 'getToken').mockResolvedValue(null);
  const onTokenChange = jest.spyOn(push, 'onTokenChange');
  const dispatch = jest.fn();
  await registerDevice(dispatch);
  await registerDevice(dispatch);
  expect(dispatch).not.toHaveBeenCalled();
  expect(onTokenChange).toHaveBeenCalledTimes(1);

  onTokenChange.mock.calls[0][0]('later');
  expect(await storage.getItem('fcmToken')).toBe('later');

  jest.spyOn(push, 'getToken').mockResolvedValue('now');
  await registerDevice(dispatch);
  expect(dispatch).toHaveBeenCalledWith(
    expect.objectContaining({ params: expect.objectContaining({ token: 'now', pushAlert: true }) }),
  );
});
