import { ClientConfiguration } from './config';
import { sendCatchError } from './error-actions';

/** Why entries were left out, since the last report. */
const damages: string[] = [];

/** Once for an answer: all of its lists are built in one go. */
function noteDamage(damage: string) {
  if (!damages.length) queueMicrotask(report);
  damages.push(damage);
}

function report() {
  const kinds = [...new Set(damages)].join('; ');
  const error = new Error(`${damages.length} damaged: ${kinds}`);
  damages.length = 0;
  ClientConfiguration.getInstance().getDispatch()(sendCatchError(error, 'entries left out'));
}

/**
 * The records of a list that the server sent. An entry that can't be read, or lacks what
 * `identify` asks for, costs itself and not the others.
 */
export const buildList = <Sent, Entry>(
  name: string,
  entries: readonly Sent[],
  build: (sent: Sent) => Entry,
  identify: (entry: Entry) => unknown,
): Entry[] =>
  entries.flatMap((sent) => {
    try {
      const entry = build(sent);
      if (identify(entry)) return [entry];
      noteDamage(`${name}: incomplete`);
    } catch (error) {
      noteDamage(`${name}: ${error instanceof Error ? error.message : ''}`);
    }
    return [];
  });
