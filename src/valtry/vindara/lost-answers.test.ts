import { readFileSync } from 'node:fs';

import { AxiosError } from 'axios';

import { startServer, type RunningServer } from '../../../local-server/start';
import { startApp, type MemberApp } from '../testing/member-app';

let server: RunningServer;
let layla: MemberApp;
let uuid: number;

beforeAll(async () => {
  server = await startServer();
  layla = startApp(server, 'lost');
  uuid = await layla.signIn('layla');
});
afterAll(async () => {
  await layla.stop();
  await server.close();
});

/** The server does what the next matching request asks for; nobody hears of it, or of a refusal. */
function loseAnswer(method: string, path: string, status?: number) {
  const { interceptors } = layla.library.http;
  const lost = interceptors.response.use((response) => {
    if (response.config.method !== method || !response.config.url?.includes(path)) return response;
    interceptors.response.eject(lost);
    const refusal = status ? { ...response, status } : undefined;
    throw new AxiosError('Lost', AxiosError.ERR_NETWORK, response.config, null, refusal);
  });
}

const member = () => server.world.member(uuid)!;

test('a boost whose answer was lost runs, and a second press spends none', async () => {
  member().boostsLeft = 3;
  const boost = () => {
    layla.dispatch(layla.library.updateMyProfil(uuid, { account: { mise_avant: 1 } }));
    return layla.until(({ updatedProfil }) => !updatedProfil.isFetching);
  };
  loseAnswer('put', `/profile/${uuid}`);
  await boost();
  expect(layla.getState().updatedProfil.error).toBe('');
  expect(layla.getState().monprofil.monprofil).toMatchObject({ boost: 1, boostNumberRemain: 2 });
  await boost();
  expect(member().boostsLeft).toBe(2);
});

test('a first name that can be changed once is changed, though nobody said so', async () => {
  loseAnswer('post', '/account/username');
  layla.dispatch(layla.library.updateFirstname('Leyla'));
  await layla.until(({ updatedFirstname }) => !updatedFirstname.isFetching);
  expect(layla.getState().updatedFirstname.error).toBe('');
  await layla.until(({ monprofil }) => monprofil.monprofil.name === 'Leyla');
});

test('photos that arrived without an answer are not asked for again, and refused ones are', async () => {
  const { length } = member().photos;
  const file = new Blob([readFileSync('e2e/photos/astronaut.png')], { type: 'image/png' });
  const upload = (slot: string) =>
    layla.dispatch(layla.library.uploadPictures({ [slot]: file as never }, '0'));
  loseAnswer('post', '/photos/upload');
  upload('5');
  await layla.until(({ uploadProfilPicture }) => uploadProfilPicture.data);
  expect(member().photos).toHaveLength(length + 1);

  // By now the server has a photo that this device hasn't seen.
  loseAnswer('post', '/photos/upload', 413);
  upload('4');
  await layla.until(({ uploadProfilPicture }) => uploadProfilPicture.error);
});

test('a deleted photo goes, though nobody said that it is deleted', async () => {
  await layla.until(({ monprofil }) => monprofil.photos.length);
  const { length } = layla.getState().monprofil.photos;
  const { id } = layla.getState().monprofil.photos[length - 1];
  loseAnswer('delete', '/photos/single');
  layla.dispatch(layla.library.deletePicture(id!));
  await layla.until(({ monprofil }) => monprofil.photos.length < length);
  expect(layla.getState().deletedPicture.error).toBe('');
});
