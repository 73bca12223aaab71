import { chooseTips, getPassAction } from './rules';

const CARD = { kind: 'stripe', dateRebill: '2030-03-10', date_start: '2030-02-10 12:00:00' };

test.each<[string, object, string]>([
  ['2030-03-09T00:00', {}, 'cancel'],
  ['2030-03-09T00:01', {}, 'tooLate'],
  ['2030-03-10T23:59', {}, 'tooLate'],
  ['2030-03-11T00:00', {}, 'cancel'],
  ['2030-03-10T12:00', { kind: 'google' }, 'none'],
  ['2030-03-01T12:00', { dateRebill: '' }, 'tooLate'],
  ['2030-02-11T11:00Z', {}, 'tooEarly'],
  ['2030-02-11T12:00Z', {}, 'cancel'],
  ['2030-02-11T11:00Z', { kind: 'cheque' }, 'cancel'],
  ['2030-03-10T12:00', { datePauseSubscription: '1' }, 'resume'],
  ['2030-03-01T12:00', { unsubscribeDateAsk: '1' }, 'cancel'],
  [
    '2030-03-01T12:00',
    { canResumeSubscription: true, unsubscribeDateAsk: '1', unsubscribeDateConfirm: '1' },
    'withdraw',
  ],
])('at %s a pass with %j offers: %s', (time, fields, action) => {
  const given = { now: Date.parse(time), isAbTestUnsubscribe: true };
  expect(getPassAction({ ...CARD, ...fields }, given)).toBe(action);
});

test.each([
  [5, 0.85, ['profile_complete', 'not_full_photos']],
  [3, 0.9, ['not_full_photos', 'personalize_message']],
  [6, 0.89, ['profile_complete', 'personalize_message']],
  [6, 0.9, ['choosing_photos', 'personalize_message']],
  [6, undefined, ['personalize_message']],
])('%i photos and a score of %s get %j', (photos, score, tips) => {
  expect(chooseTips(photos, score)).toEqual(tips);
});
