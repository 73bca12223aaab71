/*
 * Signs a member in at a local server and asks for ten lists in turn, each time with damaged
 * entries slipped into the answer on its way to the app. A row of `LISTS` gives the request, the
 * place of the list in the answer and the place of the result in the state. One interceptor spoils
 * the answer and counts the sound entries, another collects the reports that the app sends. All
 * rows share one signed-in app, so each has to remove its interceptors and tell a fresh list from
 * one already held.
 */
import { startServer, type RunningServer } from '../../../local-server/start';
import { startApp, type MemberApp } from '../testing/member-app';

type Library = MemberApp['library'];
type State = ReturnType<MemberApp['getState']>;

let server: RunningServer;
let layla: MemberApp;
/**
 * Both ids are still unset when `LISTS` is built. The rows read them inside their functions, which
 * run only after `beforeAll` has filled them.
 */
let laylaId: number;
let adamId: number;

beforeAll(async () => {
  server = await startServer();
  layla = startApp(server, 'layla');
  laylaId = await layla.signIn('layla');
  adamId = server.world.memberByLogin('adam@example.com')!.uuid;
  const [one, other] = [...server.world.members.keys()].filter((uuid) => uuid !== laylaId);
  // Gives the blocklist two entries. A list that came back empty would still count one sound entry
  // below, and the test would wait for it in vain.
  server.world.blocked.set(laylaId, new Map([one, other].map((uuid) => [uuid, new Date()])));
});
afterAll(async () => {
  await layla.stop();
  await server.close();
});

/**
 * Wrong in different depths: no object at all, an object without any field, one with only an id,
 * and one whose nested records are there but empty.
 */
const DAMAGED = [null, 5, 'text', [], {}, { id: 7 }, { id: 7, USER: {}, WITH: {}, TO: {} }];

type Ask = (library: Library) => { type: string };

/** The name of a list in its answer and in reports, the request, and what the app makes of it. */
const LISTS: [string, string, Ask, (state: State) => unknown][] = [
  ['threads', 'threads', ({ getMessages }) => getMessages(), ({ messages }) => messages.data],
  [
    'message',
    'messages',
    ({ getMessageDetail }) => getMessageDetail(1, adamId, 0, true),
    ({ messageDetail }) => messageDetail.data?.messages,
  ],
  [
    'messages',
    'service messages',
    ({ getServiceMessages }) => getServiceMessages(2),
    ({ messages }) => messages.serviceMessages,
  ],
  [
    'REQUESTS',
    'invitations',
    ({ getReceivedInvitations }) => getReceivedInvitations(),
    ({ receivedInvitations }) => receivedInvitations.data,
  ],
  [
    'NOTIFICATIONS',
    'notifications',
    ({ getNotifications }) => getNotifications(),
    ({ notifications }) => notifications.data,
  ],
  [
    'USERS',
    'members',
    ({ getRecommendUsers }) => getRecommendUsers({ start: 0, size: 10 }, true),
    ({ recommendUsers }) => recommendUsers.data,
  ],
  [
    'BLACKLIST',
    'blocklist',
    ({ getBlocklist }) => getBlocklist(),
    ({ blacklist }) => blacklist.data,
  ],
  ['offer', 'offers', ({ getOffers }) => getOffers(), ({ offers }) => offers.offers],
  [
    'PICTURES',
    'photos',
    ({ getMyPictures }) => getMyPictures(laylaId),
    ({ monprofil }) => monprofil.photos,
  ],
  // The answer is the list itself.
  [
    'data',
    'questions',
    ({ getListProfileQuestion }) => getListProfileQuestion(),
    ({ listProfilQuestion }) => listProfilQuestion.data,
  ],
];

test.each(LISTS)(
  'damaged entries cost "%s" nothing else, and one report',
  async (name, label, ask, read) => {
    const { request, response } = layla.library.http.interceptors;
    let sound = 0;
    const damaging = response.use((answer) => {
      const content = answer.data.CONTENT;
      // The list may lie in the content, one level down under `offers`, or be the body itself,
      // which the name `data` finds on the answer. Other answers, such as that to a report, pass
      // unchanged.
      const holder = [content, content?.offers, answer].find((one) => Array.isArray(one?.[name]));
      if (!holder) return answer;
      const [first, ...rest] = holder[name];
      sound = rest.length + 1;
      // Damage stands both before the first sound entry and behind it, so a list that broke off at
      // a bad entry would come out short. Three sound entries become 7 + 1 + 7 + 2 = 17, of which
      // 3 must remain.
      holder[name] = [...DAMAGED, first, ...DAMAGED, ...rest];
      return answer;
    });
    const reports: string[] = [];
    const listening = request.use((config) => {
      // The body may be URL-encoded, which would hide the colons and spaces that the label is
      // matched with. A request without a body becomes the text "undefined" and matches nothing.
      const text = decodeURIComponent(String(config.data));
      // Reports follow each other: that of the list before may come late.
      if (text.includes(`damaged: ${label}: `)) reports.push(text);
      return config;
    });

    // An earlier load may have left a list of the same length, so only a different reference
    // proves that the damaged answer has been stored. While `sound` is 0 no length is read, as
    // there may be no list yet.
    const before = read(layla.getState());
    layla.dispatch(ask(layla.library));
    await layla.until(
      (state) => sound && (read(state) as unknown[]).length === sound && read(state) !== before,
    );
    // The report is a request of its own and may go out later than the list reaches the state.
    await layla.until(() => reports.length);
    // The next row uses the same HTTP client: an interceptor left behind would go on damaging or
    // collecting there.
    response.eject(damaging);
    request.eject(listening);
    // The 14 damaged entries share one report, because `noteDamage` queues it only for the first
    // of them.
    expect(reports).toHaveLength(1);
  },
);
