import type { ApiResponse } from '../core/http';
import { isOn, toNumber, type Amount } from '../helpers/received';
import type { ProfileUpdate } from './actions';

type Section = Readonly<Record<string, unknown>>;

/** The sections of a reply that tell the member's own profile. */
export interface OwnContent {
  USER: Section;
  PROFIL?: { me: Section; you: Section };
  VISIBILITY?: Section;
}

/** The reply to a change that nobody answered, and that the server holds all the same. */
export const SAVED: ApiResponse = { success: { message: 'confirm_edit_profil_settings' } };

/** What the profile shows under another name than it is saved by, or in another sense. */
const SHOWN: Readonly<Record<string, (content: OwnContent) => unknown>> = {
  // A new text may still wait for moderation.
  summary: ({ PROFIL }) => PROFIL?.me.summary_tmp || PROFIL?.me.summary,
  location: ({ USER }) => USER.geoId || USER.geoid,
  mise_avant: ({ USER }) => isOn(USER.boost) && toNumber(USER.boost_remain as Amount) > 0,
  incognito_enable: ({ VISIBILITY }) => isOn(VISIBILITY?.incognito_enable),
};

/** The server may write line ends, composed letters and several blanks in its own way. */
export const foldText = (text: string) => text.normalize('NFC').replace(/\s+/g, ' ').trim();

/** Flags, ids and lists come back in another form than they were sent in. */
function toText(value: unknown): string {
  if (Array.isArray(value)) return value.map(toText).sort().join();
  if (typeof value === 'object' && value !== null) {
    const { id, actual, min, max } = value as Section;
    return toText(id ?? actual ?? [min, max]);
  }
  const text = foldText(String(value ?? ''));
  if (/^(true|false)$/.test(text)) return text === 'true' ? '1' : '0';
  return /^\S+@\S+$/.test(text) ? text.toLowerCase() : text;
}

/** Whether the profile holds all that was sent. What it doesn't show can't be told to be saved. */
export function holdsChanges(content: OwnContent, { me, you, account }: ProfileUpdate) {
  const { USER, PROFIL, VISIBILITY } = content;
  const holds = (changes: Section = {}, ...places: (Section | undefined)[]) =>
    Object.entries(changes).every(([name, sent]) => {
      const held = SHOWN[name]?.(content) ?? places.find((place) => name in (place ?? {}))?.[name];
      return toText(held) === toText(sent);
    });
  return holds(me, PROFIL?.me, USER) && holds(you, PROFIL?.you) && holds(account, USER, VISIBILITY);
}
