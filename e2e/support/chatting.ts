import { expect, type Page } from '@playwright/test';

import { testAccounts, type RunningServer, type TestAccount } from '../../local-server/start';
import type { World } from '../../local-server/world/world';
import { takeCameraPhoto } from './camera-photo';
import { touchDrag } from './drags';

export const memberOf = (world: World, account: TestAccount) =>
  world.memberByLogin(testAccounts[account].login)!;

/** Adam's and Layla's long conversation goes on after a week, by her and him in turn. All is read. */
export function seedChat(world: World, texts: string[]) {
  const [adam, layla] = [memberOf(world, 'adam'), memberOf(world, 'layla')];
  const thread = world.openThread(adam.uuid, layla.uuid);
  for (const message of thread.messages) {
    message.sentAt = new Date(message.sentAt.getTime() - 7 * 86_400_000);
    message.isRead = true;
  }
  texts.forEach((body, i) => {
    const [from, to] = i % 2 ? [adam.uuid, layla.uuid] : [layla.uuid, adam.uuid];
    const sentAt = new Date(Date.now() - (texts.length - i) * 600_000);
    world.store(thread, { from, to, body, sentAt, isRead: true });
  });
  return { adam, layla, thread };
}

export const untilOnline = ({ chat }: RunningServer, ...members: { uuid: number }[]) =>
  expect.poll(() => members.every(({ uuid }) => chat.reaches(uuid))).toBe(true);

/** From another window, which stands beside it: the page was in sight all the time. */
export const turnTo = (page: Page) => page.evaluate(() => void dispatchEvent(new Event('focus')));

export const rowOf = (page: Page, text: string) =>
  page.getByTestId('chat-row').filter({ hasText: text });

export async function write(page: Page, text: string) {
  await page.getByTestId('chat-input').fill(text);
  await page.getByTestId('send').click();
  await expect(page.getByTestId('chat-input')).toHaveValue('');
}

/** Holds the microphone for so many seconds at least, and slides before it lets go. */
export const record = (page: Page, seconds: number, slide: { x?: number; y?: number } = {}) =>
  touchDrag(page.getByTestId('record-btn'), {
    ...slide,
    afterPress: () =>
      expect(page.getByTestId('recording-time')).toHaveText(
        new RegExp(`0:(0[${seconds}-9]|[1-5].)`),
      ),
  });

export async function sendPhoto(page: Page, seconds: 2 | 5 | 10) {
  await page.getByTestId('pick-photo-btn').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Choose from my library').click();
  await (await chooser).setFiles(await takeCameraPhoto());
  const preview = page.getByTestId('photo-preview');
  await preview
    .getByRole('radiogroup', { name: 'How long the photo can be seen' })
    .getByRole('radio', { name: `${seconds} seconds` })
    .click();
  await preview.getByTestId('send').click();
  await expect(preview).toBeHidden();
}
