import dayjs from 'dayjs';

import type { Subscription } from '@dmrdev/valtry';

import { isStoreManaged } from './flow';

const DAY = 24 * 3600_000;

type Known = Partial<Subscription>;

export const isUnsubPending = (pass: Known) =>
  Boolean(pass.unsubscribeDateAsk && pass.unsubscribeDateConfirm);

export const isPaused = (pass: Known) =>
  Boolean(pass.canResumeSubscription || pass.datePauseSubscription);

/** Not from the day before the renewal to the end of its day. */
export function canCancelNow({ dateRebill }: Known, now = Date.now()) {
  if (!dateRebill) return false;
  const rebill = dayjs(dateRebill.slice(0, 10));
  return rebill.diff(now) >= DAY || dayjs(now).isAfter(rebill, 'day');
}

/** The server's time is UTC, and doesn't say so. */
export function isStartedLessThan24h({ date_start = '' }: Known, now = Date.now()) {
  const [day, time = '00:00:00'] = date_start.split(/[ TZ]/);
  return now - Date.parse(`${day}T${time}Z`) < DAY;
}

interface Circumstances {
  isShowStoreManage?: boolean;
  isAbTestUnsubscribe?: boolean;
  now?: number;
}

/** The one thing that the pass offers. `tooEarly` and `tooLate` can't be pressed. */
export function getPassAction(pass: Known, given: Circumstances) {
  if (isUnsubPending(pass)) return 'withdraw';
  if (isPaused(pass)) return 'resume';
  const canCancel = canCancelNow(pass, given.now);
  if (isStoreManaged(pass)) return canCancel && !given.isShowStoreManage ? 'cancel' : 'none';
  if (!canCancel) return 'tooLate';
  const isHeldBack = pass.kind === 'stripe' && given.isAbTestUnsubscribe;
  return isHeldBack && isStartedLessThan24h(pass, given.now) ? 'tooEarly' : 'cancel';
}

export const EXPERIMENT_NOTICE = 'for_ab_test_cancel_subscription_must_24_before';

/** The dictionary key of the small print under that action. */
export function getPassNotice(pass: Known, isAbTestUnsubscribe: boolean) {
  if (pass.kind === 'stripe' && isAbTestUnsubscribe) return EXPERIMENT_NOTICE;
  return isPaused(pass) ? 'pause_25_subscription' : 'cancel_subscription_must_24_before';
}

const ENOUGH_PHOTOS = 6;
const GOOD_SCORE = 0.9;

export type TipId =
  'profile_complete' | 'not_full_photos' | 'choosing_photos' | 'personalize_message';

/** The two things that would help this profile most. */
export function chooseTips(photoCount: number, score = NaN): TipId[] {
  const applies: [TipId, boolean][] = [
    ['profile_complete', score < GOOD_SCORE],
    ['not_full_photos', photoCount < ENOUGH_PHOTOS],
    ['choosing_photos', photoCount >= ENOUGH_PHOTOS && score >= GOOD_SCORE],
    ['personalize_message', true],
  ];
  return applies.flatMap(([id, isOn]) => (isOn ? [id] : [])).slice(0, 2);
}
