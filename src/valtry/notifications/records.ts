import { flag, id, or, readFields, text, type Json } from '../helpers/fields';
import { convertTimeLocale } from '../helpers/time';
import { buildBriefProfile, type Utilisateur } from '../members/records';

const notificationFields = {
  id: id('id'),
  /** null for a notification that no member caused. */
  from: ({ FROM }: Json) =>
    (FROM ? buildBriefProfile(FROM) : FROM) as Utilisateur | null | undefined,
  /** A text that is quoted below the entry. */
  desc: text('desc'),
  isRead: flag('isread'),
  time: ({ time }: Json) => convertTimeLocale(time),
  kind: text('type'),
  child_kind: or('sub_type', ''),
  object_id: ({ object_id: id }: Json) => (id ? String(id) : ''),
  threadId: ({ thread_id: id }: Json) => (id ? Number(id) : 0),
  /** "accepted" lets the two write to each other, "not-allow" waits for her answer. */
  requestedContact: or('requested_contact', 'ignore'),
  /** A refused photo may bring its reason as the body. */
  refuseReason: ({ refuse_reason: reason, type, sub_type: subType, body }: Json) =>
    (reason || (type === 'photo' && subType === 'refused' && body) || reason) as string | undefined,
};

/** An entry of the list of notifications. */
export type Notification = ReturnType<typeof buildNotificationFromJson>;
export const buildNotificationFromJson = (json: object) => readFields(notificationFields, json);

/** Real-time notifications have no id yet, so this tells whether two are the same. */
export const notificationKey = ({ time, from, kind }: Notification) =>
  `${time}_${from ? from.uuid : 'Vindara'}_${kind}`;
