/*
 * Checks what the library makes of a request whose answer never came: the change may or may not
 * have happened at the server. Interceptors on the library's own HTTP client drop an answer or a
 * request, and the tests then compare the error told to the sender, the store and the server's own
 * records. An empty error means that the change counts as done. Most tests share one signed-in
 * member and one server, so what one test changes is there for the next, and their order matters.
 */
import { readFileSync } from 'node:fs';

import { AxiosError, type AxiosResponse } from 'axios';

import { testAccounts } from '../../../local-server/seed/accounts';
import { startServer, type RunningServer } from '../../../local-server/start';
import { ApiRequestConfigs } from '../core/request-configs';
import { holdsChanges } from '../me/saved-changes';
import { startApp, type MemberApp } from '../testing/member-app';

// Stands in for the device, which reads a photo from its address.
jest.mock('@/platform/upload', () => ({
  // Jest lifts this call above the imports, and its factory may not lean on them, so `node:fs` is
  // required inside.
  toFormPart: async ({ uri, name }: { uri: string; name: string }) =>
    new File([jest.requireActual('node:fs').readFileSync(uri)], name, { type: 'image/png' }),
}));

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
function loseAnswer(method: string, path: string, status?: number, { library } = layla) {
  // A response interceptor runs when the server has already done its work, which is why the change
  // exists and only the news of it is missing. Without `status` the error has no response and
  // looks like a broken connection; with it, the error carries that status and counts as a
  // refusal.
  const { interceptors } = library.http;
  const lose = (response: AxiosResponse) => {
    if (response.config.method !== method || !response.config.url?.includes(path)) return response;
    // Gone after its first match, so that whatever the library sends next, be it a repeat or a
    // look at the profile, gets its real answer.
    interceptors.response.eject(lost);
    const refusal = status ? { ...response, status } : undefined;
    throw new AxiosError('Lost', AxiosError.ERR_NETWORK, response.config, null, refusal);
  };
  // Replies with an error status arrive here. When one matches, `lose` throws its own error in
  // place of the refusal; otherwise the refusal goes on as it was.
  const lost = interceptors.response.use(lose, (failure) => {
    if (failure.response) lose(failure.response);
    throw failure;
  });
}

/** The server never hears of the next matching request. */
function loseRequest(method: string, path: string) {
  const { interceptors } = layla.library.http;
  // Thrown before anything leaves the device, so the server's records stay as they were and the
  // change must not count as done.
  const lost = interceptors.request.use((config) => {
    if (config.method !== method || !config.url?.includes(path)) return config;
    interceptors.request.eject(lost);
    throw new AxiosError('Lost', AxiosError.ERR_NETWORK, config);
  });
}

/**
 * Gives the server's own record, so tests can read what really arrived and also set the scene by
 * writing to it.
 */
const member = () => server.world.member(uuid)!;

test('a boost whose answer was lost runs, and a second press spends none', async () => {
  // Of the three boosts the first press takes one, which leaves 2. The second press finds a boost
  // running and takes none, so the server still holds 2 at the end.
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
  // One file was sent, so one photo more is right; a blind repeat after the lost answer would have
  // made it two.
  expect(member().photos).toHaveLength(length + 1);

  // By now the server has a photo that this device hasn't seen.
  loseAnswer('post', '/photos/upload', 413);
  // The photo is stored this time, too, but a 413 is a clear no from the server, and a grown
  // number of photos must not turn it into a success.
  upload('4');
  await layla.until(({ uploadProfilPicture }) => uploadProfilPicture.error);
});

test('another device’s new photos don’t pass for those that never arrived', async () => {
  const addElsewhere = () =>
    member().photos.push({ id: server.world.nextPhotoId(), state: 'APPROVED' });
  // Two files are sent below. The server gains one photo here and at least one more while the
  // upload is tried, so merely counting photos that are new to this device could take these for
  // the two files.
  addElsewhere();
  loseRequest('post', '/photos/upload');
  // Axios runs request interceptors from the last added to the first, so this one adds its photo
  // before `loseRequest` throws. It is not ejected: later uploads through `layla` in this file add
  // a photo as well.
  layla.library.http.interceptors.request.use((config) => {
    if (config.url?.includes('/photos/upload')) addElsewhere();
    return config;
  });
  const file = new Blob(['']) as never;
  expect(await outcomeOf(layla.library.uploadPictures({ 4: file, 5: file }, '0'))).not.toBe('');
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

test('a deleted conversation and service message go, though nobody said so', async () => {
  const { library } = layla;
  const [{ id, user }] = layla.getState().messages.data;
  loseAnswer('delete', '/thread');
  layla.dispatch(library.deleteMessages([{ id: String(id), uuid: String(user.uuid) }]));
  await layla.until(({ messages }) => !messages.data.some((thread) => thread.id === id));

  layla.dispatch(library.getServiceMessages(2));
  await layla.until(({ messages }) => messages.serviceMessages.length);
  const [message] = layla.getState().messages.serviceMessages;
  loseAnswer('delete', '/service-messages');
  layla.dispatch(library.deleteServiceMessage(message.id!, 2));
  await layla.until(({ messages }) => !messages.serviceMessages.includes(message));
});

test('a phone number whose code was taken without an answer is the member’s', async () => {
  const phone = '+33612345678';
  // The code's entry is put straight into the server's table, so that no text message has to be
  // asked for first.
  server.world.codes.set('lost', phone);
  loseAnswer('post', '/verify/check');
  layla.dispatch(layla.library.checkSmsCodeVerify('1234', 'lost', phone, true, true));
  await layla.until(({ sharedInfo }) => sharedInfo.phoneNumber === phone);
  expect(layla.getState().checkSmsCodeVerify.error).toBe('');
});

type Request = ReturnType<typeof layla.library.blockPerson>;

/** Gives the error that the sender of a request hears of. */
function outcomeOf(action: { type: string }, { library, dispatch } = layla) {
  // The listener is in place before the dispatch, so an outcome that comes at once is not missed.
  // The promise gives '' for success and a message otherwise.
  const error = new Promise((tell) => library.onOutcome(action, tell));
  dispatch(action);
  return error;
}

function sendInVain(path: string, action: Request) {
  // The method comes from the request table by the action's `ptype`, so that callers name only the
  // path.
  loseAnswer(ApiRequestConfigs[action.ptype].method, path);
  return outcomeOf(action);
}

test('a switch, a block, a report, a farewell and a new password count, though nobody said so', async () => {
  const { library } = layla;
  const { uuid: to } = server.world.memberByLogin('adam@example.com')!;
  const profil = new library.Utilisateur({ uuid: to });
  const report = { to, blacklist: 1, type: 1, description: 'She asked me for money.' };
  const { password: passwd } = testAccounts.layla;

  const preferences = library.putMyProfilePreferences({ emailVisit: false, emailSmile: true });
  expect(await sendInVain('/preferences', preferences)).toBe('');
  expect(await sendInVain('/blacklist/ban', library.blockPerson(to))).toBe('');
  // A block from before says nothing of a report.
  expect(await sendInVain('/reports', library.reportProfil(report))).not.toBe('');
  // The report carries `blacklist: 1`. Once the old block is lifted, a block that is there
  // afterwards can only come from the report, and so it can prove that the report arrived.
  const unblocking = library.removeBlocklist({ profil, time: new Date() });
  expect(await sendInVain('/users/bans', unblocking)).toBe('');
  expect(await sendInVain('/reports', library.reportProfil(report))).toBe('');
  expect(await sendInVain('/profile/revert', library.revertProfile(to))).toBe('');
  // Builds a new action for each sending, because an outcome is told for one particular action.
  const move = () =>
    library.updateProfileAsPerField({ email: 'layla@new.example', password: passwd });
  expect(await sendInVain('/account/email', move())).toBe('');
  // Sent once more, the address is taken: by the member.
  await outcomeOf(move());
  expect(library.isEmailTaken(layla.getState().updatedEmail.data)).toBe(false);
  const change = library.submitChangePassword({ passwd, new_data: 'Another-1' });
  expect(await sendInVain('/account/password', change)).toBe('');
  const reset = library.submitResetPassword(
    'unknown',
    'Another-1',
    'Another-1',
    'layla@new.example',
  );
  expect(await sendInVain('/reset-password', reset)).toBe('');
});

test('a wrong password is tried once, and a new one counts when it is sent again', async () => {
  const path = '/account/password';
  let tries = 0;
  layla.library.http.interceptors.request.use((config) => {
    if (config.url?.includes(path)) tries++;
    return config;
  });
  const change = (passwd: string) =>
    layla.library.submitChangePassword({ passwd, new_data: 'Another-2' });
  expect(await outcomeOf(change('Wrong-123'))).toBe('error_wrong_password_or_missing_password');
  // The refusal is an answer, not a loss, so nothing may be sent a second time.
  expect(tries).toBe(1);

  // Read from the server, since earlier tests have changed the password that the seed gave.
  const { password } = member();
  // Two of these now wait in a row, this one and that of `sendInVain`. The error thrown by the
  // first has no response, so the second passes it on and stays for the next matching request. A
  // repeat therefore loses its answer, too, and the sender hears an error.
  loseAnswer('post', path);
  expect(await sendInVain(path, change(password))).not.toBe('');
  // The server took the new password at the first try, so the old one sent here is no longer
  // right, and the change must count all the same.
  expect(await outcomeOf(change(password))).toBe('');
});

test('what the profile holds by now is saved, though nobody said so; what it lacks is not', async () => {
  const { library } = layla;
  const [{ id: main }, { id }] = member().photos;
  const save = (params: object) => library.updateMyProfil(uuid, params);
  // Each row has to differ from what the profile holds when its turn comes, or a request that
  // never arrived would look like a saved one. That is why the address is set and then emptied,
  // the upload's second argument goes from '1' to '0', and the main photo moves to `id` and back
  // to `main`. Keep the order when adding rows.
  const changes: [method: string, path: string, change: () => { type: string }][] = [
    ['put', '/profile', () => save({ account: { chaperon_email: 'Wali@example.com' } })],
    ['put', '/profile', () => save({ account: { chaperon_email: '' } })],
    ['put', '/profile', () => save({ me: { hobbies: [3, 1], encourage_modal_show: 1 } })],
    [
      'post',
      '/profile-questions/answer',
      () => library.postProfileAnswer([{ question_id: 3, content: 'Tajine' }]),
    ],
    ['post', '/photos/upload', () => library.uploadPictures({}, '1')],
    ['post', '/photos/upload', () => library.uploadPictures({}, '0')],
    ['put', '/photos/main', () => library.setDefaultPicture(id)],
    ['put', '/photos/main', () => library.setDefaultPicture(main)],
  ];
  for (const [method, path, change] of changes) {
    // First round: nothing reaches the server, the profile lacks the change, and the sender must
    // hear an error.
    loseRequest(method, path);
    expect(await outcomeOf(change())).not.toBe('');
    // Second round: the same change is made and only its answer is lost, so what the profile now
    // holds makes it a success.
    loseAnswer(method, path);
    expect(await outcomeOf(change())).toBe('');
    // Said no to, it stays a no.
    loseAnswer(method, path, 400);
    // The profile still holds the change from the round before, so the 400 alone makes this an
    // error.
    expect(await outcomeOf(change())).not.toBe('');
  }
});

test('a refused invitation is refused, though nobody said so', async () => {
  const { library } = layla;
  // Takes an invitation to this member that has no answer yet, as its status is still falsy.
  const invitation = server.world.invitations.find(({ to, status }) => to === uuid && !status)!;
  const from = new library.Utilisateur({ uuid: invitation.from });
  const item = new library.ContactRequest({ id: invitation.id, from });
  loseAnswer('put', '/invitation/state');
  const refuse = library.updateContactRequest(item, library.InvitationState.Refused);
  expect(await outcomeOf(refuse)).toBe('');
  expect(invitation.status).toBe(library.InvitationState.Refused);
});

test('a biography is saved, however the server writes its blanks, line ends and accents', () => {
  // The held text has a Windows line end and an `e` followed by a combining accent. The text
  // compared with it has two plain line ends, a single `é`, a doubled blank and a blank at the
  // end, and yet it is the same biography.
  const held = { USER: {}, PROFIL: { me: { summary: 'Salam !\r\nAme\u0301lie' }, you: {} } };
  const holds = (summary: string) => holdsChanges(held, { me: { summary } });
  expect(holds('Salam  !\n\nAm\u00e9lie ')).toBe(true);
  // The beginning of the held text is not enough; the whole has to agree.
  expect(holds('Salam ! Am')).toBe(false);
});

test('a face is judged by the server alone', async () => {
  const face = { uri: 'e2e/photos/astronaut.png', name: 'face.png' };
  const check = () => outcomeOf(layla.library.postLiveless({ files: [face] }));
  const verdict = () => {
    const { data, error } = layla.getState().postLiveless;
    // With neither data nor an error this gives '', which stands for no verdict at all, as
    // distinct from a 'no'.
    return data ? 'yes' : error && 'no';
  };
  member().faceVerified = false;
  server.world.refusesFaces = true;
  await check();
  expect(verdict()).toBe('no');
  server.world.refusesFaces = false;
  loseRequest('post', '/face-verify');
  await check();
  // Nobody has judged the face, so there is neither a yes nor a no, and the 'no' from the earlier
  // check must not linger either.
  expect(verdict()).toBe('');
  loseAnswer('post', '/face-verify');
  await check();
  expect(verdict()).toBe('yes');
});

test.each([
  ['sara', 'suspendMyAccount', 'post', '/account/suspend'],
  ['yusuf', 'deleteMyAccount', 'delete', '/account/unregister'],
] as const)(
  '%s has left, though the first answer was lost and the second finds no session',
  async (account, leave, method, path) => {
    // These members leave for good or for a while, so each gets an app of its own and `layla`
    // stays signed in.
    const app = startApp(server, account);
    const leaver = await app.signIn(account);
    loseAnswer(method, path, undefined, app);
    const { interceptors } = app.library.http;
    // Added after the loser, so it sees the error thrown there and closes the sessions before the
    // library can send anything more. The next request then comes from someone the server no
    // longer knows, which here is a sign that the leaving worked.
    interceptors.response.use(undefined, (failure) => {
      server.world.sessions.closeAll(leaver);
      throw failure;
    });
    expect(await outcomeOf(app.library[leave](), app)).toBe('');
    const { suspendAccount, deletedAccount } = app.getState();
    // One body serves both ways to leave, and each sets its own slice, so it is enough that one of
    // the two reports success.
    expect([suspendAccount.success, deletedAccount.success]).toContain(true);
    await app.stop();
  },
);
