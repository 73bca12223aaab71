import { settings } from '@/platform/settings';

const onBoth = (token: string) => ({ ANDROID: token, IOS: token });
const onIos = (token: string) => ({ ANDROID: undefined, IOS: token });

/** What the attribution service calls each event. */
export const ADJUST_EVENTS = {
  FIRST_OPEN: onBoth('w7ka2e'),
  REGISTRATION: onBoth('t5vb1n'),
  SUBSCRIPTION_CANCELLED: onBoth('h8lo3w'),
  SUBSCRIPTION_MAN: onBoth('z2yf7k'),
  MAN_REGISTRATION: onBoth('e9na4v'),
  WOMAN_REGISTRATION: onBoth('x6wd2m'),
  USER_ACCEPTED_TRACKING: onIos('b4tk7z'),
  USER_REFUSED_TRACKING: onIos('y3ef5o'),
  REACTIVATION: onBoth('n7hw9a'),
  SUBSCRIPTION_WOMAN: onBoth('5kqz3x'),
  PAYWALL_ENGAGED: onBoth('6hva2n'),
};

export type AttributionEventKey = keyof typeof ADJUST_EVENTS;

/** Tells the server behind the attribution service's callbacks that they come from this app. */
export const ADJUST_CALLBACK_ACCESS_KEY = settings.attributionAccessKey;
