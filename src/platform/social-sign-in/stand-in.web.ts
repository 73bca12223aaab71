import { buildRequest, readIdentity } from './request';
import type { AskStandIn } from './types';

/** The chosen account arrives as a message: a query text, as a phone gets it in its link. */
export const askStandIn: AskStandIn = (provider) =>
  new Promise((resolve, reject) => {
    const { url, state } = buildRequest(provider, location.origin);
    const popup = window.open(url, 'identity', 'popup,width=420,height=640');
    if (!popup) return reject(new Error('The browser blocked the sign-in window'));

    const finish = (answer: string) => {
      window.removeEventListener('message', receive);
      clearInterval(watch);
      popup.close();
      resolve(readIdentity(new URLSearchParams(answer), state));
    };
    const receive = ({ source, data }: MessageEvent) => {
      if (source === popup) finish(String(data));
    };
    // A browser doesn't tell when the member closes the window.
    const watch = setInterval(() => popup.closed && finish(''), 500);
    window.addEventListener('message', receive);
  });
