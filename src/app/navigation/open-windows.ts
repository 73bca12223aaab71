import { report } from '@dmrdev/valtry';
import { noteSystemWindows } from '@/platform/dialogs';
import { opensOnlyInPress } from '@/platform/leaving';
import { createSignal } from '@/platform/signal';

export interface WindowActions {
  /** What the back key does. Without it the key is for the screen beneath. */
  back?: () => void;
  /** Without it nothing leads past the window. */
  close?: () => void;
}

/** Something that lies over the screens. */
export interface OpenWindow {
  /** The system draws it above the whole app; a registered modal lies among the screens. */
  isSystem: boolean;
  isLeaving: boolean;
  /** As last drawn. */
  actions: { readonly current: WindowActions };
  /** Nothing leads away from it now: not the way back, and all else waits. */
  isHolding?: () => boolean;
}

const changes = createSignal();
export const onWindowsChange = changes.on;

let windows: OpenWindow[] = [];

const findHolding = () => windows.find((one) => one.isHolding?.());

/** As the back key would; false where that is for the screen. */
export function goBackInWindow() {
  const top = findHolding() ?? windows.findLast(({ isLeaving }) => !isLeaving);
  top?.actions.current.back?.();
  return Boolean(top?.actions.current.back);
}

/** From one window to the next there may be a moment without any. */
const PAUSE = 300;
let pause: ReturnType<typeof setTimeout> | undefined;

function setWindows(next: OpenWindow[]) {
  windows = next;
  clearTimeout(pause);
  pause = setTimeout(() => {
    pause = undefined;
    changes.emit();
  }, PAUSE);
  changes.emit();
}

export const addWindow = (window: OpenWindow) => setWindows([...windows, window]);
export const removeWindow = (window: OpenWindow) =>
  setWindows(windows.filter((one) => one !== window));

// Only a dialog's buttons lead past it, and no call has to rise above it. A picker goes when the
// member is done with it: until then it is leaving, and what lies beneath it waits.
noteSystemWindows(({ kind, close }) => {
  const isScreen = kind === 'screen';
  function leave() {
    setIsLeaving(window, true);
    close?.();
  }
  const window: OpenWindow = {
    isSystem: isScreen,
    isLeaving: false,
    actions: { current: { back() {}, close: isScreen ? leave : undefined } },
  };
  addWindow(window);
  return () => removeWindow(window);
});

export function setIsLeaving(window: OpenWindow, isLeaving: boolean) {
  window.isLeaving = isLeaving;
  changes.emit();
}

export const hasWindow = () => windows.length > 0;
/** Now or a moment ago. */
export const hadWindow = () => hasWindow() || Boolean(pause);
export const hasSystemWindow = () => windows.some(({ isSystem }) => isSystem);
const hasLeaving = () => windows.some(({ isLeaving }) => isLeaving);

export const isHeld = () => Boolean(findHolding());

/** Resolves once the member can be led elsewhere. */
export const untilFree = () =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (isHeld()) return;
      stop();
      resolve();
    };
    const stop = changes.on(check);
    check();
  });

/** A press closes its window at once, or not at all. */
const BEGINS_WITHIN = 100;

/**
 * Resolves once the windows have gone that were told to close just now. iOS shows no window while
 * another is leaving.
 */
export const windowsGone = () =>
  new Promise<void>((resolve) => {
    const { length } = windows;
    let hasBegun = length === 0;
    const end = () => {
      clearTimeout(timer);
      stop();
      resolve();
    };
    const check = () => {
      const isLeaving = hasLeaving();
      hasBegun ||= isLeaving || windows.length < length;
      if (hasBegun && !isLeaving) end();
    };
    const timer = setTimeout(() => hasBegun || end(), BEGINS_WITHIN);
    const stop = changes.on(check);
    check();
  });

/** Before what the system shows above the app from a window that closes: a picker, a web page. */
export const canLeave = async () => opensOnlyInPress || windowsGone();

let isCutShort = false;

/** Whether windows are closing for something that the member didn't do in them. */
export const areCutShort = () => isCutShort;

/** One that fails to close stays, and holds up nothing. */
const close = async ({ actions }: OpenWindow) => actions.current.close?.();

/**
 * Closes all that lies over the screens, the last opened first. Whatever comes from outside and
 * leads to a screen waits for it: a notification, a link, maintenance.
 */
export async function closeWindows() {
  await untilFree();
  const asked = new Set<OpenWindow>();
  const findNext = () =>
    windows.findLast((one) => one.actions.current.close && !one.isLeaving && !asked.has(one));
  // Beneath one that is leaving already another may appear.
  for (let next = findNext(); next || hasLeaving(); next = findNext()) {
    if (next) {
      isCutShort = true;
      asked.add(next);
      void close(next).catch(report('closing a window'));
    }
    await windowsGone();
  }
  isCutShort = false;
}
