import type { MessageOptions, RealTimeBody } from '@dmrdev/valtry';
import type { PlainNotice } from '@/app/components/modals/MessageComponent';

export interface Notice extends PlainNotice {
  /** An accepted or received invitation has a panel of its own. */
  invitation?: Announcement;
}

/** A real-time notification, with the fields that the banner reads. */
export interface Announcement extends RealTimeBody {
  sub_type?: string;
  body?: string;
  title?: string;
  options?: MessageOptions;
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
