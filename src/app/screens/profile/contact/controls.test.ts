/*
 * Pins down the choices behind a profile's buttons, bottom bar, hearts, photo places and member
 * number. Plain values go straight into the functions under test, and two small builders fill in
 * whatever a row of a table leaves out. No store or screen takes part, so a row shows the whole
 * input of its case beside the expected result.
 */
import { Utilisateur, type Picture, type PictureState } from '@dmrdev/valtry';

import { getPhotoSlots } from '../body/shown-member';
import { readUuid } from '../queries';
import { getActionEntries, getBottomBar } from './controls';
import { findReactionGate } from './gates';

const [MAN, WOMAN] = [true, false];
/**
 * `more` is spread last, so a row only names what differs from an active, unblocked member with no
 * action.
 */
const standing = (more: object) => ({
  action: undefined,
  isAccepted: false,
  isActive: true,
  isBlocked: false,
  ...more,
});
/**
 * The index becomes the id, so a result can tell which photos were kept: the second state given
 * has id 1.
 */
const photos = (...states: PictureState[]) => states.map((state, id) => ({ id, state }) as Picture);

// Judged by the results expected here, action 0 is Sent, 2 is Received and 3 is Connected.
test.each([
  [MAN, { action: 0 }, {}, ['skip', 'openInvitations'], 'sent'],
  [MAN, { action: 0 }, { isHideSentInvitation: true, hideSkip: true }, [], undefined],
  [MAN, { action: 0, isBlocked: true }, {}, ['skip'], undefined],
  [MAN, { action: 2 }, { showAnswerInvitation: true }, [], undefined],
  [MAN, { action: 2 }, { fromScreen: 'search' }, ['skip'], undefined],
  [MAN, { action: 3 }, {}, ['skip', 'discuss'], undefined],
  [MAN, { action: 1, isActive: false }, {}, [], undefined],
  [MAN, { action: 1, isActive: false }, { fromScreen: 'search' }, ['plainSkip'], undefined],
  [WOMAN, {}, {}, ['plainSkip'], undefined],
  [WOMAN, { action: 0 }, {}, ['skip', 'invitationSent'], undefined],
  [WOMAN, { action: 1 }, { showAnswerInvitation: true }, [], 'answer'],
  [WOMAN, { action: 2 }, {}, [], 'answer'],
  [WOMAN, { action: 2 }, { showInvitationInfo: true }, [], 'received'],
  [WOMAN, { action: 2 }, { showInvitationInfo: true, showAnswerInvitation: true }, [], undefined],
  [WOMAN, { action: 2, isBlocked: true }, {}, ['skip'], undefined],
  [WOMAN, { action: 3 }, {}, ['skip'], undefined],
  [WOMAN, { action: 3, isAccepted: true }, {}, ['skip', 'discuss'], undefined],
] as const)('a man: %s, %j, host %j: %j, bar %s', (isMan, member, host, entries, bar) => {
  // The null places are filtered out before the comparison: a blocked member with action 0 gives
  // 'skip' and null, and is listed as ['skip'].
  expect(getActionEntries(standing(member), isMan, host).filter(Boolean)).toEqual(entries);
  expect(getBottomBar(standing(member), isMan, host)).toBe(bar);
});

// Photos left undefined haven't arrived yet, which differs from an empty list: with
// 'require_photo' the empty list leads to 'addPhoto', the unknown one lets the press pass.
test.each([
  ['require_photo', { faceVerified: false }, photos(), 'addPhoto'],
  ['require_photo', {}, undefined, undefined],
  ['require_photo', {}, photos('REFUSED', 'DEFAULT'), 'replacePhoto'],
  ['require_photo', {}, photos('REFUSED', 'APPROVED'), undefined],
  ['require_photo', {}, photos('DEFAULT'), undefined],
  ['visible', {}, photos(), undefined],
  ['require_content', { faceVerified: false }, photos(), 'face'],
  ['require_content', { requireValidateBy: 'email' }, photos(), 'answers'],
  ['visible', { requireValidateBy: 'phone' }, photos(), 'phone'],
] as const)('a heart on "%s" by %j with %j meets %s', (fettle, me, own, gate) => {
  const monprofil = new Utilisateur({ mandatoryPhoto: true, ...me });
  const viewer = { monprofil, photos: own ?? [], arePhotosKnown: Boolean(own) };
  expect(findReactionGate(fettle, viewer)).toBe(gate);
});

test('a photo that waits for moderation leaves its place empty, and a seventh has none', () => {
  // Seven photos with ids 0 to 6: id 1 waits and turns into undefined, and id 6 falls off the end.
  const all = photos('APPROVED', 'DEFAULT', ...Array(5).fill('APPROVED'));
  expect(getPhotoSlots(all).map((photo) => photo?.id)).toEqual([0, undefined, 2, 3, 4, 5]);
});

test("only digits pass as a member's number", () => {
  // `map` also hands over the index as a second argument, so an optional second parameter on
  // readUuid would change what this checks.
  expect(['12', 12].map(readUuid)).toEqual([12, 12]);
  for (const other of ['../account/all', '12?a=b', '1e3', ' 12', -1, NaN, undefined])
    expect(readUuid(other)).toBeUndefined();
});
