import { deviceOS } from '../device';
import { noteWindow } from './noting';

/** An iPhone answers when its screen begins to leave, and never tells when that has gone. */
const LEAVING = 600;

interface Screen {
  close?: () => void;
  end: () => void;
  gone: Promise<void>;
}

let last: Screen | undefined;

function noteScreen(close?: () => void): Screen {
  const endNote = noteWindow({ kind: 'screen', close });
  let tell = () => {};
  const gone = new Promise<void>((resolve) => (tell = resolve));
  const end = () => {
    endNote();
    tell();
  };
  return { close, end, gone };
}

/**
 * Runs what shows a screen of the system, such as a picker, until that has gone. An iPhone on which
 * a window of ours closes beneath one keeps the window, unseen, and gives it every touch.
 */
export async function showScreen<Answer>(show: () => Promise<Answer>, close?: () => void) {
  if (deviceOS !== 'ios') return show();
  // There is never more than one, and one that failed to open never ends.
  last?.end();
  const screen = (last = noteScreen(close));
  try {
    return await show();
  } finally {
    await new Promise((resolve) => setTimeout(resolve, LEAVING));
    screen.end();
  }
}

/** Closes the one that is open, or waits for the member to do so: a picker has no other way. */
export async function leaveScreen() {
  last?.close?.();
  await last?.gone;
}
