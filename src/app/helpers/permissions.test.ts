import { VindaraClient } from '@dmrdev/valtry/vindara/client';
import { permissions, type PermissionStatus } from '@/platform/permissions';
import { storage } from '@/platform/storage';

import { keepSession } from '@/app/testing/kept-session';
import { checkUpdatePermission, tryWithPermission } from './permissions';

jest.mock('@dmrdev/valtry/vindara/client', () => ({ VindaraClient: { getInstance: jest.fn() } }));
jest.mock('@/platform/permissions', () => ({
  permissions: { check: jest.fn(), request: jest.fn() },
}));

const updateNotifier = jest.fn();
const check = jest.mocked(permissions.check);
const request = jest.mocked(permissions.request);

beforeEach(async () => {
  jest.clearAllMocks();
  jest.mocked(VindaraClient.getInstance).mockReturnValue({ updateNotifier } as never);
  check.mockResolvedValue('granted');
  await storage.removeItem('devicePermissions');
  await keepSession();
});

test.each<[PermissionStatus, PermissionStatus, 'granted' | 'denied', number]>([
  ['granted', 'granted', 'granted', 0],
  ['limited', 'limited', 'granted', 0],
  ['denied', 'granted', 'granted', 1],
  ['denied', 'blocked', 'denied', 1],
  ['blocked', 'blocked', 'denied', 0],
])('a permission that is %s, then %s, ends as %s', async (status, answer, result, questions) => {
  check.mockResolvedValueOnce(status);
  request.mockResolvedValue(answer);
  const calls: string[] = [];
  await tryWithPermission(
    'camera',
    () => calls.push('granted'),
    () => calls.push('denied'),
  );
  expect(calls).toEqual([result]);
  expect(request).toHaveBeenCalledTimes(questions);
});

test('the server hears of a change once, and again when the first message was lost', async () => {
  updateNotifier.mockResolvedValueOnce({ errors: [{ message: 'error' }] });
  updateNotifier.mockResolvedValue({});
  await checkUpdatePermission();
  await checkUpdatePermission();
  await checkUpdatePermission();
  expect(updateNotifier).toHaveBeenCalledTimes(2);
  check.mockImplementation(async (name) => (name === 'camera' ? 'blocked' : 'granted'));
  await checkUpdatePermission();
  expect(updateNotifier).toHaveBeenLastCalledWith(
    expect.objectContaining({ enableLocalization: true, enableCamera: false, enableMicro: true }),
  );
});

test('without a session the server hears nothing', async () => {
  await storage.removeItem('token');
  await checkUpdatePermission();
  expect(updateNotifier).not.toHaveBeenCalled();
});
