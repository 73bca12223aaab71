import dayjs from 'dayjs';

import { kindOf, type CanSend, type MessageDetail } from '@dmrdev/valtry';
import { getRecentWeekday, type MessageTimeMeta } from '@/app/helpers/messages';
import type { GetDico } from '@/app/hooks/use-dictionary';

/** Seconds for which an opened photo can be reported. */
const REPORT_WINDOW = 86_400;

export const isOwn = ({ from }: MessageDetail, partner: number) => from !== partner;

/** The same from the moment when a message is written; either member's ids are their own. */
export const getRowKey = (message: MessageDetail, partner: number) =>
  `${isOwn(message, partner) ? 'mine' : 'theirs'}-${message.options?.uuid ?? message.id}`;

export const isPhotoSeen = ({ options }: MessageDetail) =>
  Boolean(options?.read_at || options?.read);

/** Of a view-once photo that the moderation flagged, as its sender decided. */
export enum ReceiverState {
  delivered = 0,
  cancelled = 2,
  heldBack = 3,
}

/** What stands under a flagged photo. */
export function getPhotoNotice(message: MessageDetail, isMine: boolean) {
  const { options, receiverState } = message;
  if (!options?.ephemeral || !options.ephemeral_blocked) return undefined;
  if (!isMine) return isPhotoSeen(message) || options.ephemeral_ignored ? undefined : 'warning';
  if (receiverState === ReceiverState.heldBack) return 'awaiting';
  return receiverState === ReceiverState.cancelled ? 'cancelled' : undefined;
}

interface Situation {
  /** The partner's. */
  uuid: number;
  rights: CanSend;
  isRecordingVoice: boolean;
}

/** What the member may do with a message. */
export function getRowOptions(message: MessageDetail, situation: Situation) {
  const { uuid, rights, isRecordingVoice } = situation;
  const kind = kindOf(message);
  const isOffered =
    !isOwn(message, uuid) &&
    (kind === 'photo' ? isPhotoSeen(message) : kind !== 'reveal' && kind !== 'call');
  const isFresh = Date.now() / 1000 - (message.options?.read_at ?? 0) < REPORT_WINDOW;
  const isReportable = kind === 'voice' || (kind === 'photo' && isFresh);

  const allowResponse = isOffered && Boolean(rights.can && message.options?.uuid);
  const canReport = isOffered && isReportable && rights.canReport !== false && !isRecordingVoice;
  return {
    allowResponse,
    canReport,
    canReply: allowResponse && !isRecordingVoice,
    canOptions: allowResponse || canReport,
  };
}

export const formatTime = (datetime?: string) => dayjs(datetime).format('HH:mm');

export const FULL_TIME = 'HH:mm - DD/MM/YYYY';

/** What stands above a message that follows a pause. */
export function getDateHeader(
  meta: MessageTimeMeta,
  datetime = '',
  getDico: GetDico,
  today: number,
) {
  if (!meta) return '';
  if (meta === 'today') return getDico('today');
  const time = meta === 'time' ? formatTime(datetime) : dayjs(datetime).format(FULL_TIME);
  return getRecentWeekday(datetime, today) || time;
}

/** Of seconds since 1970. */
export const formatDay = (time?: number) => (time ? dayjs.unix(time).format('DD/MM/YYYY') : '');
