/*
 * Runs findObstacle over a table of attempts, each a small change to one base attempt, and
 * compares the first obstacle found.
 */
import { findObstacle, type Attempt } from './send-rules';

/**
 * A man without a pass who has invitations left: unchanged, he meets no obstacle, so whatever a
 * row reports comes from its change.
 */
const withoutPass: Attempt = {
  likeType: 'like',
  message: 'Salam',
  isMan: true,
  isPremium: false,
  invitationsLeft: 3,
};

// Rows with two obstacles pin the order of the checks: 'my snap' with no invitations left meets
// noPass, as the contact details are looked at last. The harmless messages guard against false
// alarms: 1996 has four digits where eight are needed, and "Religion" holds "ig" between letters.
it.each<[Partial<Attempt>, string | undefined]>([
  [{ message: '' }, undefined],
  [{ likeType: 'super', message: '', superInvitationsLeft: 0 }, 'noMessage'],
  [{ likeType: 'super', message: 'my snap', superInvitationsLeft: 0 }, 'noSuperInvitation'],
  [{ likeType: 'super', invitationsLeft: 0 }, undefined],
  [{ invitationsLeft: 0, message: 'my snap' }, 'noPass'],
  [{ invitationsLeft: undefined }, undefined],
  [{ invitationsLeft: 0, isMan: false }, undefined],
  [{ invitationsLeft: 0, isPremium: true, message: 'my snap' }, undefined],
  [{ fromScreen: 'search', visitProfileRemain: -1 }, 'noPass'],
  [{ fromScreen: 'search', visitProfileRemain: 0 }, undefined],
  [{ visitProfileRemain: -1 }, undefined],
  [{ isChat: true }, 'noPass'],
  [{ isChat: true, message: '' }, undefined],
  [{ isChat: true, isPremium: true }, undefined],
  [{ message: 'Call 06123456' }, 'contactDetails'],
  [{ message: 'On ÍNSTAGRAM', isMan: false }, 'contactDetails'],
  [{ message: 'IG: yusuf', likeType: 'super' }, 'contactDetails'],
  [{ message: '👻 yusuf' }, 'contactDetails'],
  [{ message: 'Mon insta : yusuf' }, 'contactDetails'],
  [{ message: 'insta_yusuf92' }, 'contactDetails'],
  [{ message: 'yusuf92 (92fb)' }, 'contactDetails'],
  [{ message: 'Je me suis installée à Lyon' }, undefined],
  [{ message: 'Bin ziemlich häuslich, fröhlich, und völlig_ruhig' }, undefined],
  [{ message: 'Religion is a big thing for me, since 1996' }, undefined],
])('%j meets %s', (change, obstacle) => {
  expect(findObstacle({ ...withoutPass, ...change })).toBe(obstacle);
});
