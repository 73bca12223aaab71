import { registerRootComponent } from 'expo';

import { HeadlessCheck } from './src/app/start-up/HeadlessCheck';
import { listenToPushMessages } from './src/app/start-up/push-messages';
import { nameRequests } from './src/app/start-up/user-agent';
import { keepSplash } from './src/platform/splash';

keepSplash();
nameRequests();
listenToPushMessages();

// While developing, /kit shows every piece that screens are drawn with. A release lacks that page.
const isKitPage = __DEV__ && globalThis.location?.pathname === '/kit';
registerRootComponent(
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  isKitPage ? require('./src/app/dev/KitPage').KitPage : HeadlessCheck,
);
