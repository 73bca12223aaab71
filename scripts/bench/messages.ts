import { fork, type ChildProcess } from 'node:child_process';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { rm } from 'node:fs/promises';

import type { WebSocket } from 'ws';

import { acceptSockets } from '../../local-server/sockets';
import { startServer } from '../../local-server/start';
import { bundle } from './bundle';
import type { Order, Report } from './member';

const MESSAGES = 1_000;
const WARM_UP = 1_000;
/** A message may take this many times as long as the same text over a bare WebSocket. */
const ALLOWED = 3;

/** What the chat server makes of a short text. */
const STANZA_LENGTH = 550;

interface Member {
  id: number;
  process: ChildProcess;
}

/** Hands each frame to everybody else, and does nothing more. */
async function startRelay() {
  const server = createServer();
  const sockets = new Set<WebSocket>();
  const close = acceptSockets(server, {
    '/': (socket) => {
      sockets.add(socket);
      socket.on('message', (data: Buffer) => {
        for (const other of sockets) if (other !== socket) other.send(data.toString());
      });
    },
  });
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const { port } = server.address() as AddressInfo;
  return { port, close: () => (close(), server.close()) };
}

/** Starts the app of one member in a process of its own, as on a device. */
function startMember(app: string, account: string, port: number, relay: number): Promise<Member> {
  const child = fork(app, [account, `${port}`, `${relay}`], { execArgv: [] });
  return new Promise((resolve, reject) => {
    child.once('exit', (code) => reject(new Error(`The app of ${account} ended with ${code}`)));
    child.on('message', (report: Report) => {
      if ('member' in report) resolve({ id: report.member, process: child });
    });
  });
}

/** Milliseconds from the tap on "send" until the text is in the other one's state. */
async function measure(from: Member, to: Member, text: string, isBare: boolean): Promise<number> {
  const times = new Map<string, number>();
  const order: Order = { to: to.id, text, isBare };
  await new Promise<void>((resolve) => {
    const hear = (report: Report) => {
      if ('text' in report) times.set(report.text, report.at);
      if (times.size < 2) return;
      from.process.off('message', hear);
      to.process.off('message', hear);
      resolve();
    };
    from.process.on('message', hear);
    to.process.on('message', hear);
    from.process.send(order);
  });
  return times.get(text)! - times.get(`sent ${text}`)!;
}

/** In turns, so that a busy machine slows both down. */
async function measureAll(from: Member, to: Member) {
  const bare: number[] = [];
  const app: number[] = [];
  for (let count = -WARM_UP; count < MESSAGES; count++) {
    const text = `Salam, this is message ${count}`;
    const bareTime = await measure(from, to, text.padEnd(STANZA_LENGTH), true);
    const appTime = await measure(from, to, text, false);
    if (count < 0) continue;
    bare.push(bareTime);
    app.push(appTime);
  }
  return { bare: summarize(bare), app: summarize(app) };
}

function summarize(times: number[]) {
  times.sort((a, b) => a - b);
  return { median: times[times.length / 2], slowest: times[times.length - 1] };
}

export async function bench() {
  const member = await bundle('member.ts');
  const server = await startServer();
  const relay = await startRelay();
  const [adam, layla] = await Promise.all(
    ['adam', 'layla'].map((account) => startMember(member, account, server.port, relay.port)),
  );
  try {
    const { bare, app } = await measureAll(adam, layla);
    return [
      { name: 'a message, median', value: app.median, target: ALLOWED * bare.median },
      { name: 'a message, slowest', value: app.slowest, target: ALLOWED * bare.slowest },
      { name: 'a bare WebSocket, median', value: bare.median },
      { name: 'a bare WebSocket, slowest', value: bare.slowest },
    ];
  } finally {
    for (const { process: child } of [adam, layla]) child.removeAllListeners('exit').kill();
    relay.close();
    await Promise.all([server.close(), rm(member)]);
  }
}
