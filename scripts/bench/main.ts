/*
 * Runs the benchmarks one after the other on the built app whose folder is the first argument, and
 * prints each result as soon as it is there. None overlaps with another, so they do not compete
 * for the processor.
 */
import * as app from './app';
import * as browsing from './browsing';
import * as chat from './chat';
import * as calls from './calls';
import { print } from './measurement';
import * as messages from './messages';
import * as state from './state';
import * as storm from './storm';

const [webApp] = process.argv.slice(2);
/** Chooses the faults, and who writes what when. */
const seed = Number(process.env.SEED ?? 1);

async function main() {
  print('The app in a browser, the processor slowed four times', await app.bench(webApp));
  print('Browsing, just as slowly', await browsing.bench(webApp));
  print('Chatting, just as slowly', await chat.bench(webApp));
  print('A call, just as slowly', await calls.bench(webApp));
  print('A message from one member to another', await messages.bench());
  print(`10,000 messages over bad lines, SEED=${seed}`, await storm.bench(seed, false));
  print('The same with a server that keeps repeats', await storm.bench(seed, true));
  print('The state tree, with a conversation of 10,000 messages', state.bench());
}

// Exits explicitly, even if something still keeps the process alive. If a benchmark fails, this is
// skipped and the unhandled rejection ends Node with an error.
void main().then(() => process.exit());
