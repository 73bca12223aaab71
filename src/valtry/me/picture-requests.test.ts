/*
 * Uploads pictures to the local server and reads the photo list before and after. Signing in comes
 * first, because the uuid for both readings is taken from the device's store. Real image files are
 * written to disk, since the mocked upload step reads them back by their path.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import sharp from 'sharp';

import { startServer, testAccounts } from '../../../local-server/start';
import { getProfilMedias } from '../members/requests';
import { signIn } from '../session/requests';
import { connectTo } from '../testing/connect-to';
import { uploadPictures } from './picture-requests';

// Stands in for the device, which reads a photo from its address.
jest.mock('@/platform/upload', () => ({
  toFormPart: async ({ uri, name, type }: { uri: string; name: string; type: string }) =>
    new File([jest.requireActual('node:fs').readFileSync(uri)], name, { type }),
}));

const { stored } = connectTo(startServer);

async function takePhoto() {
  const uri = join(mkdtempSync(join(tmpdir(), 'photo-')), 'me.png');
  const background = { r: 200, g: 40, b: 40 };
  await sharp({ create: { width: 300, height: 400, channels: 3, background } }).toFile(uri);
  return { uri, name: 'me.png', type: 'image/png' };
}

test('an uploaded photo takes the slot that it was sent for', async () => {
  await signIn(testAccounts.layla.login, testAccounts.layla.password);
  const uuid = stored.get('uuid')!;
  const [first, second] = await getProfilMedias(uuid);

  // With ids 11 and 12 the keys are "-11", "17" and "3". Object.entries lists whole-number keys
  // first, so the photo for the first place comes last, and slot 3 has no file.
  const reply = await uploadPictures({
    [`-${first.id}`]: await takePhoto(),
    [second.id! + 5]: await takePhoto(),
    '3': undefined,
  });
  expect(reply.success?.message).toBeTruthy();

  const after = await getProfilMedias(uuid);
  const ids = after.map(({ id }) => id);
  expect(ids).not.toContain(first.id);
  expect(ids).not.toContain(second.id);
  expect(ids[0]).toBeGreaterThan(ids[1]!);
  expect(stored.get('thumbnail')).toBe(after[0].thumbnail);
});
