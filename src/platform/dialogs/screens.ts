import { deviceOS } from '../device';
import { noteWindow } from './noting';

/** An iPhone answers when its screen begins to leave, and never tells when that has gone. */
const LEAVING = 600;

let endLast = () => {};

/**
 * Runs what shows a screen of the system, such as a picker, until that has gone. An iPhone on which
 * a window of ours closes beneath one keeps the window, unseen, and gives it every touch.
 */
export async function showScreen<Answer>(show: () => Promise<Answer>, close?: () => void) {
  if (deviceOS !== 'ios') return show();
  // There is never more than one, and one that failed to open never ends.
  endLast();
  const end = noteWindow({ kind: 'screen', close });
  endLast = end;
  try {
    return await show();
  } finally {
    await new Promise((resolve) => setTimeout(resolve, LEAVING));
    end();
  }
}
