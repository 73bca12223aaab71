import type { PauseOffer } from '../flow';
import type { SubscriptionPauseKind } from '../use-pass-requests';

/** A dictionary key, and the variant of the sign beside it. */
type Benefit = [text: string, sign?: 'iconPassword' | 'iconSaved' | 'isLock'];

/** All texts are dictionary keys. */
export interface PauseView {
  title: string;
  texts?: string[];
  framed?: string;
  benefits?: Benefit[];
}

export interface PauseOfferRecord {
  kind: SubscriptionPauseKind;
  /** The number by which the terms know this offer. */
  question: number;
  offered: PauseView;
  button: string;
  smallPrint: string[];
  finished: PauseView;
}

const KEPT: Benefit[] = [
  ['pause_11_subscription', 'iconPassword'],
  ['pause_12_subscription', 'iconSaved'],
];
const PAUSED = 'pause_10_subscription';

export const PAUSE_OFFERS: Record<PauseOffer, PauseOfferRecord> = {
  pause: {
    kind: undefined,
    question: 5,
    offered: { title: 'pause_46_subscription', benefits: [...KEPT, ['pause_47_subscription']] },
    button: 'pause_48_subscription',
    smallPrint: ['pause_17_subscription', 'pause_49_subscription', 'pause_50_subscription'],
    finished: { title: PAUSED, texts: ['pause_51_subscription'] },
  },
  pause60Days: {
    kind: '60days',
    question: 12,
    offered: { title: 'pause_38_subscription', texts: ['pause_8_subscription'] },
    button: 'pause_9_subscription',
    smallPrint: ['pause_39_subscription'],
    finished: { title: PAUSED, benefits: KEPT },
  },
  pauseRamadan: {
    kind: 'ramadan',
    question: 8,
    offered: {
      title: 'pause_30_subscription',
      texts: ['pause_31_subscription'],
      framed: 'pause_32_subscription',
      benefits: [
        ['pause_33_subscription', 'isLock'],
        ['pause_34_subscription', 'iconSaved'],
        ['pause_35_subscription'],
      ],
    },
    button: 'pause_9_subscription',
    smallPrint: ['pause_17_subscription'],
    finished: { title: PAUSED, texts: ['pause_36_subscription', 'pause_37_subscription'] },
  },
};
