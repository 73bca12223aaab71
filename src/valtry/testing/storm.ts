import { Dice } from '../../../local-server/seed/random';
import { startServer, type RunningServer } from '../../../local-server/start';
import {
  startRoughProxy,
  type FaultKind,
  type Road,
} from '../../../local-server/testing/rough-proxy';
import type { ServerAddress } from './device';
import type { MemberApp } from './member-app';

export interface Storm {
  seed: number;
  messages: number;
  faults: number;
  keepsRepeats: boolean;
  startApp: (server: ServerAddress, device: string) => MemberApp;
}

const ACCOUNTS = ['adam', 'layla', 'yusuf', 'sara'] as const;
const KINDS: FaultKind[] = ['cut', 'cut', 'stall', 'deaf', 'deaf', 'delay'];
const ROADS: Road[][] = [['chat'], ['rest'], ['chat', 'rest'], ['chat', 'rest']];
const BETWEEN_FAULTS_MS = 400;
const LONGEST_FAULT_MS = 2_000;
const STEPS = 20;
const CALM_MS = 60_000;
const MARK = 'storm';

const sleep = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

async function joinMembers(server: RunningServer, { startApp }: Storm) {
  const members = await Promise.all(
    ACCOUNTS.map(async (account) => {
      const line = await startRoughProxy(server.port);
      const app = startApp(line, account);
      return { app, line, id: await app.signIn(account) };
    }),
  );
  // Men and women stand in turns, so that each writes to both neighbours.
  return members.map((member, place) => ({
    ...member,
    chats: [1, 3].map((step) => {
      const partner = members[(place + step) % members.length].id;
      return { partner, thread: server.world.openThread(member.id, partner), sent: 0 };
    }),
  }));
}

type Member = Awaited<ReturnType<typeof joinMembers>>[number];
type Chat = Member['chats'][number];

const enter = ({ app }: Member, { thread, partner }: Chat) =>
  app.dispatch(app.library.enterChat(thread.id, partner));

/** Everybody writes and changes chats, while one line after the other goes bad. */
async function blow(members: Member[], { seed, messages, faults }: Storm) {
  const dice = new Dice(seed);
  const endings: Promise<void>[] = [];
  let written = 0;
  for (let step = 0; step < faults * STEPS; step++) {
    const member = dice.pick(members);
    if (step % STEPS === 0) {
      const roads = dice.pick(ROADS);
      member.line.set(roads, dice.pick(KINDS));
      endings.push(sleep(dice.between(50, LONGEST_FAULT_MS)).then(() => member.line.set(roads)));
    } else if (step % STEPS === STEPS / 2) {
      enter(member, dice.pick(member.chats));
    }
    for (; written < (messages * (step + 1)) / (faults * STEPS); written++) {
      const { app, chats } = dice.pick(members);
      const chat = dice.pick(chats);
      const text = `${MARK} ${++chat.sent}`;
      app.dispatch(app.library.sendMessageXmpp(chat.thread.id, chat.partner, text));
    }
    await sleep(BETWEEN_FAULTS_MS / STEPS);
  }
  await Promise.all(endings);
}

const countStuck = ({ app, chats }: Member) =>
  chats.flatMap(({ partner }) => app.chatWith(partner)).filter(({ options }) => options?.sending)
    .length;

/** Opens a chat as a member would, scrolls to its top and gives what it shows. */
async function read(member: Member, chat: Chat) {
  const { app } = member;
  const isLoaded = () => !app.getState().messageDetail.isFetching;
  enter(member, chat);
  await app.until(
    ({ cache }) => cache.precacheMessageDetail[chat.partner]?.isWhole && isLoaded(),
    CALM_MS,
  );
  const opened = app.chatWith(chat.partner);
  do {
    app.dispatch(app.library.getMessageDetail(chat.thread.id, chat.partner, 1, true));
    await app.until(isLoaded, CALM_MS);
  } while (app.getState().messageDetail.data?.messages.length);
  // Older pages may only add above: a hole or a stray row would show until the member scrolls.
  const all = app.chatWith(chat.partner);
  const end = all.slice(-opened.length);
  return opened.every(({ id }, place) => id === end[place].id) ? all : opened;
}

const noFaults = () => ({ lost: 0, doubled: 0, outOfOrder: 0 });
type Tally = ReturnType<typeof noFaults>;

function compare(
  shown: { from?: number; body?: string }[],
  author: number,
  sent: number,
  tally: Tally,
) {
  const numbers = shown
    .filter(({ from, body }) => from === author && body?.startsWith(MARK))
    .map(({ body = '' }) => Number(body.slice(MARK.length)));
  const once = [...new Set(numbers)];
  tally.lost += sent - once.length;
  tally.doubled += numbers.length - once.length;
  tally.outOfOrder += once.filter((number, place) => number < once[place - 1]).length;
}

/** Four members write to each other over bad lines; gives what went wrong, and where. */
export async function runStorm(storm: Storm) {
  const server = await startServer();
  server.world.keepsRepeats = storm.keepsRepeats;
  const members = await joinMembers(server, storm);
  try {
    await blow(members, storm);
    const isCalm = (member: Member) =>
      member.app.getState().signin.isConnectedInRealTime && countStuck(member) === 0;
    await members[0].app.until(() => members.every(isCalm), CALM_MS).catch(() => {});
    const stuck = members.reduce((sum, member) => sum + countStuck(member), 0);

    const [receivers, senders, kept] = [noFaults(), noFaults(), noFaults()];
    for (const member of members) {
      for (const chat of member.chats) {
        const shown = await read(member, chat);
        const other = members.find(({ id }) => id === chat.partner) as Member;
        const { sent: received } = other.chats.find(({ partner }) => partner === member.id) as Chat;
        compare(shown, other.id, received, receivers);
        compare(shown, member.id, chat.sent, senders);
        compare(chat.thread.messages, member.id, chat.sent, kept);
      }
    }
    return { receivers, senders, server: kept, stuck };
  } finally {
    await Promise.all(members.map(({ app }) => app.stop()));
    members.forEach(({ line }) => line.close());
    await server.close();
  }
}
