import { push } from '@/platform/push';

import { registerDevice } from './register-device';

jest.mock('@/app/helpers/permissions', () => ({
  ...jest.requireActual('@/app/helpers/permissions'),
  getNotifierPermission: async () => ({}),
}));

test('a device without a push token is registered too, but not again', async () => {
  jest.spyOn(push, 'getToken').mockRejectedValue(new Error('Not allowed'));
  const dispatch = jest.fn();
  await registerDevice(dispatch);
  await registerDevice(dispatch, { needsToken: true });
  expect(dispatch.mock.calls).toMatchObject([[{ params: { token: '' } }]]);
});
