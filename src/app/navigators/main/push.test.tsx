import { keepSession } from '@/app/testing/kept-session';
import { openNavigators, settle, whereAmI } from '../testing/empty-screens';

import { withDevice } from '@dmrdev/valtry/testing/run-hook';
import { push } from '@/platform/push';
import { onServiceMessage } from '@/platform/service-link';
import { storage } from '@/platform/storage';

import { WEB_URL } from '@/app/constants/links';
import { readLaunchLink } from '@/app/navigation/links/launch-link';
import { NavigationService } from '@/app/navigation/navigation-service';
import { addWindow, removeWindow } from '@/app/navigation/open-windows';

jest.mock('@/platform/service-link');
withDevice();

const initialMessage = jest.spyOn(push, 'getInitialMessage');
const [, receive] = jest.mocked(onServiceMessage).mock.calls.find(([name]) => name === 'push')!;
const tap = (data: object) => settle(() => receive({ data, isTapped: true }));

const to = (deeplink: string, more = {}) => ({ deeplink, recipientId: '7', userId: '42', ...more });
const MESSAGE = to('Discussion', { tag: 'message', threadId: '9' });
const chat = (fromPush: string) => `Chat {"threadId":9,"uuid":42,"fromPush":"${fromPush}"}`;
const invitation = (hideAction: boolean) =>
  `Profile {"uuid":42,"showInvitationInfo":false,"hideAction":${hideAction}}`;

/** The message, where it leads a woman, and where a man without a pass. */
const TABLE: [Record<string, string>, string, string][] = [
  [to('x', { tag: 'visit' }), 'Profile {"uuid":42}', 'Notifications'],
  [to('x', { tag: 'visit', filter: 'cr_received' }), invitation(true), 'Demandes'],
  [
    to('x', { tag: 'cr_accepted', recipientId: '', recipientid: '7' }),
    invitation(false),
    'Demandes',
  ],
  [MESSAGE, chat('nestedNavigate'), 'Messages'],
  [{ ...MESSAGE, tag: 'like' }, chat('nestedNavigate'), 'Messages'],
  [to('x', { tag: 'like' }), 'Profile {"uuid":42}', 'Profile {"uuid":42}'],
  [to('x', { tag: 'like', userId: 'nobody' }), 'Demandes', 'Demandes'],
  [to('Inbox'), 'Messages', 'Messages'],
  [to('MonProfil'), 'MyAccount', 'MyAccount'],
  [{ deeplink: 'AddPhoto' }, 'BlurPhoto', 'BlurPhoto'],
  [to('AddPhoto'), 'Discovery', 'Search'],
  [{ ...MESSAGE, recipientId: '8' }, 'Discovery', 'Search'],
];

describe.each([
  ['while the app runs', false],
  ['from a cold start', true],
])('a tap %s', (_, isColdStart) => {
  async function follow(data: Record<string, string>) {
    initialMessage.mockReset().mockResolvedValue(isColdStart ? { data } : null);
    await readLaunchLink();
    const { sent } = await openNavigators();
    if (!isColdStart) await tap(data);
    return [whereAmI(), sent('firebaseClickEvent').length];
  }

  test.each(TABLE)('%j, by a woman', async (data, end) => {
    await keepSession({ entity: '2' });
    expect(await follow(data)).toEqual([end, 1]);
  });

  test.each(TABLE)('%j, by a man without a pass', async (data, _, end) => {
    await keepSession();
    expect(await follow(data)).toEqual([end, 1]);
  });

  test('does nothing for a visitor', async () => {
    expect(await follow(MESSAGE)).toEqual(['Home', 0]);
  });

  test("follows the link of the engagement service's notification", async () => {
    await keepSession();
    const link = `${WEB_URL.PROD}/main/profile/77`;
    expect(await follow({ link })).toEqual(['Profile {"uuid":77}', 0]);
  });
});

test('what is on display decides how a conversation opens', async () => {
  await keepSession({ premium: 'true' });
  const { sent } = await openNavigators();
  await settle(() => NavigationService.navigate('Chat', { uuid: 5, guest: undefined }));
  await tap(MESSAGE);
  expect(whereAmI()).toBe(chat('replace'));
  await tap({ ...MESSAGE, threadId: '1' });
  expect(whereAmI()).toBe(chat('replace'));
  await tap({ tag: 'message' });
  expect([whereAmI(), sent('firebaseClickEvent').length]).toEqual([chat('replace'), 2]);
});

test.each<[string, string, () => Promise<unknown>]>([
  ['a tapped notification', 'MyAccount', () => tap(to('MonProfil'))],
  [
    'what the app opens by itself',
    'SalePromo',
    () => settle(() => NavigationService.navigate('SalePromo')),
  ],
])('%s waits for the end of a call', async (_, end, follow) => {
  await keepSession();
  await openNavigators();
  const actions = { current: {} };
  const call = { isSystem: false, isLeaving: false, actions, isHolding: () => true };
  await settle(() => addWindow(call));
  await follow();
  expect([whereAmI(), NavigationService.getCurrentScreen()]).toEqual(['Search', 'Search']);
  await settle(() => removeWindow(call));
  expect(whereAmI()).toBe(end);
});

test('a kept tap is followed once, and a new token is sent once', async () => {
  jest.spyOn(push, 'getToken').mockResolvedValue('new-token');
  await keepSession({ ClickPushEventData: JSON.stringify(to('Inbox')), fcmToken: 'old' });
  const { sent } = await openNavigators();
  await tap({});
  expect([whereAmI(), sent('firebaseClickEvent').length]).toEqual(['Messages', 1]);
  expect(sent('new-token')).toHaveLength(1);
  expect(await storage.getItem('fcmToken')).toBe('new-token');
});
