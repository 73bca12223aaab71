import * as app from './app';
import { print } from './measurement';
import * as messages from './messages';
import * as state from './state';

const [webApp] = process.argv.slice(2);

async function main() {
  print('The app in a browser, the processor slowed four times', await app.bench(webApp));
  print('A message from one member to another', await messages.bench());
  print('The state tree, with a conversation of 10,000 messages', state.bench());
}

void main().then(() => process.exit());
