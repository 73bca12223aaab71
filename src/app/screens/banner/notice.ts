import type { RealTimeBody } from '@dmrdev/valtry';

export type NoticeKind = 'success' | 'error' | 'info';

export interface Notice {
  kind: NoticeKind;
  text: string;
  /** Texts of the service and the dictionary may hold links; what a member wrote never does. */
  canHoldLinks?: boolean;
  /** An accepted or received invitation has a panel of its own. */
  invitation?: Announcement;
}

/** A real-time notification, with the fields that the banner reads. */
export interface Announcement extends RealTimeBody {
  sub_type?: string;
  body?: string;
  title?: string;
  options?: { giphy?: unknown; feeling?: string; feeling_onlast?: unknown; voice_uuid?: string };
  id_from?: number | string;
  id_thread?: number | string;
  pseudo_from?: string;
  avatar?: string;
  premium_to?: number | string;
  reaction?: unknown;
  contact_request_by?: number | string;
  contact_message?: string;
  profile_from?: object;
}
