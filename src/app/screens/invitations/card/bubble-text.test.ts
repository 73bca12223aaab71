import type { EKindReact } from '@dmrdev/valtry';

import { getBubbleText } from './bubble-text';

const getDico = (key?: string | null) => `[${key}]`;

it.each([
  ['summary', '', true, '[description_9_invitation]'],
  ['summary', 'Salam', true, '[description_10_invitation]\u00a0: Salam'],
  ['summary', 'Salam', false, '[description_9_invitation]\u00a0: Salam'],
  ['content', '', false, '[like_an_answer]'],
  ['video', 'Salam', false, '[liked_your_profile]\u00a0: Salam'],
  ['photo', 'a'.repeat(100), false, 'a'.repeat(100)],
  ['photo', '😊'.repeat(101), false, `${'😊'.repeat(97)}...`],
])('words a reaction to a %s (%#)', (kind, message, isSuper, text) => {
  const invitation = { message, reaction: { section_kind: kind as EKindReact } };
  const card = { isSuper, isMine: false, isWhole: false, getDico };
  expect(getBubbleText(invitation, card).text).toBe(text);
});
