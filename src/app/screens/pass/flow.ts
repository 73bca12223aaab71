/** What the member meets on the way from the pass to its cancellation. Nothing here draws or sends. */

export type PauseOffer = 'pause' | 'pause60Days' | 'pauseRamadan';

export type PanelName =
  | 'pass'
  | 'typedWord'
  | 'cancelled'
  | 'reasons'
  | 'dislike'
  | 'story'
  | 'areYouSure'
  | 'liked'
  | 'gift'
  | 'giftTaken'
  | 'help'
  | 'analysing'
  | 'analysis'
  | 'improvement'
  | PauseOffer;

export type Reason =
  | 'ramadan'
  | 'metHere'
  | 'metElsewhere'
  | 'littleUse'
  | 'fewInteractions'
  | 'break'
  | 'dislike'
  | 'other';

export interface Flow {
  panel: PanelName;
  /** The reason in the member's words. */
  whyUnsub: string;
  /** The last answer to "are you sure" was yes. */
  isConfirmUnsub: boolean;
  /** The pass says that only its store can change it. */
  isShowStoreManage: boolean;
  /** From here only a restart leads on. */
  isFinishedPause: boolean;
  /** The panels whose request is under way. */
  busy: PanelName[];
}

/** What of the pass decides the way. */
export interface Pass {
  kind?: string;
  canPauseSubscription?: boolean;
}

export type FlowEvent =
  /** `accept` is a panel's main button, with what was written there; `decline` its other one. */
  | { type: 'accept'; text?: string }
  | { type: 'decline' | 'backKey' | 'backArrow' | 'close' | 'wait' }
  | { type: 'reason'; reason: Reason; text: string }
  /** The request of that panel has ended; what it did is shown, wherever the member has gone. */
  | { type: 'answered'; panel: PanelName; isDone: boolean };

export const START: Flow = {
  panel: 'pass',
  whyUnsub: '',
  isConfirmUnsub: false,
  isShowStoreManage: false,
  isFinishedPause: false,
  busy: [],
};

export const isStoreManaged = ({ kind }: Pass) => kind === 'google' || kind === 'itunes';

export const isBusy = ({ busy, panel }: Flow) => busy.includes(panel);

/** Back from these closes the modal. */
export const isOutermost = (panel: PanelName) => ['pass', 'typedWord', 'cancelled'].includes(panel);

/** From a panel that isn't named, back leads to the pass. */
const BACK: Partial<Record<PanelName, PanelName>> = {
  dislike: 'reasons',
  story: 'reasons',
  areYouSure: 'reasons',
  gift: 'reasons',
  pause: 'reasons',
  pause60Days: 'reasons',
  liked: 'areYouSure',
};

/** Where the header's arrow goes a shorter way than the back key. */
const ARROW: typeof BACK = {
  help: 'reasons',
  analysing: 'help',
  analysis: 'help',
  improvement: 'help',
};

function answerTo(reason: Reason, { kind, canPauseSubscription }: Pass): PanelName {
  const answers: Record<Reason, PanelName> = {
    ramadan: 'pauseRamadan',
    metHere: canPauseSubscription && kind !== 'itunes' ? 'story' : 'help',
    metElsewhere: 'areYouSure',
    littleUse: canPauseSubscription ? 'pause' : 'help',
    fewInteractions: 'gift',
    break: 'pause',
    dislike: 'dislike',
    other: 'areYouSure',
  };
  return answers[reason];
}

type Change = Partial<Flow>;

/** The app never cancels a store's pass: the way ends at a notice. */
const unlessInStore = (pass: Pass, change: Change): Change =>
  isStoreManaged(pass) ? { panel: 'pass', isShowStoreManage: true } : change;

function accept({ panel, isConfirmUnsub }: Flow, pass: Pass): Change | undefined {
  const changes: Partial<Record<PanelName, Change>> = {
    pass: { panel: 'reasons' },
    dislike: { panel: 'areYouSure' },
    story: { panel: 'pause60Days' },
    areYouSure: { panel: 'liked', isConfirmUnsub: false },
    liked: unlessInStore(pass, { panel: isConfirmUnsub ? 'typedWord' : 'pass' }),
    gift: { panel: 'giftTaken' },
    giftTaken: { panel: 'pass' },
    help: { panel: 'analysing' },
    analysing: { panel: 'analysis' },
    analysis: { panel: 'improvement' },
    improvement: { panel: 'pass', whyUnsub: '' },
    pause: { isFinishedPause: true },
    pause60Days: { isFinishedPause: true },
    pauseRamadan: { isFinishedPause: true },
    typedWord: { panel: 'cancelled' },
  };
  return changes[panel];
}

function decline({ panel }: Flow, pass: Pass): Change | undefined {
  const changes: Partial<Record<PanelName, Change>> = {
    areYouSure: unlessInStore(pass, { panel: 'liked', isConfirmUnsub: true }),
    gift: { panel: 'help' },
    help: unlessInStore(pass, { panel: 'typedWord' }),
    pause: unlessInStore(pass, { panel: 'areYouSure' }),
    pauseRamadan: unlessInStore(pass, { panel: 'areYouSure' }),
    pause60Days: { panel: 'areYouSure' },
  };
  return changes[panel];
}

function changeBy(flow: Flow, event: FlowEvent, pass: Pass): Change | undefined {
  if (event.type === 'answered') {
    const { panel, isDone } = event;
    const busy = flow.busy.filter((one) => one !== panel);
    return isDone && !flow.isFinishedPause
      ? { panel, ...accept({ ...flow, panel }, pass), busy }
      : { busy };
  }
  if (flow.isFinishedPause) return undefined;
  switch (event.type) {
    case 'wait':
      return { busy: [...flow.busy, flow.panel] };
    case 'reason':
      return { panel: answerTo(event.reason, pass), whyUnsub: event.text };
    case 'accept':
      return accept(flow, pass);
    case 'decline':
      return decline(flow, pass);
    case 'backArrow':
      return { panel: ARROW[flow.panel] ?? BACK[flow.panel] ?? 'pass' };
    case 'backKey':
      return { panel: BACK[flow.panel] ?? 'pass' };
    case 'close':
      return { panel: 'pass', isShowStoreManage: false };
  }
}

export const advance = (flow: Flow, event: FlowEvent, pass: Pass): Flow => ({
  ...flow,
  ...changeBy(flow, event, pass),
});
