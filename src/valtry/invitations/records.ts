import { buildList } from '../core/build-list';
import { flag, id, number, readFields, text, whenSet, type Json } from '../helpers/fields';
import { convertTimeLocale } from '../helpers/time';
import { buildListedProfile } from '../members/records';
import type { StoredLists } from '../places/records';
import { ContactRequest, type Reaction } from './contact-request';

export * from './contact-request';

const requestFields = {
  id: id('id'),
  initBy: number('initBy'),
  message: text('message'),
  dateCreated: ({ dateCreated }: Json) => convertTimeLocale(dateCreated),
  dateUpdated: ({ dateUpdated }: Json) => convertTimeLocale(dateUpdated),
  status: number('status'),
  threadId: id('thread_id'),
  threadIsRead: ({ threadIsRead }: Json) => Number(threadIsRead) === 1,
  threadIsReadByRecipient: ({ threadIsReadByRecipient }: Json) =>
    Number(threadIsReadByRecipient) === 1,
  isSuper: flag('isSuper'),
  isNotReply: flag('isNotReply'),
  invisible: flag('invisible'),
  reaction: whenSet<Reaction>('reaction'),
};

/** An entry of the server's lists of invitations. */
export const buildContactRequestFromJson = (json: { USER?: object }, lists?: StoredLists) =>
  new ContactRequest({
    ...readFields(requestFields, json),
    from: buildListedProfile(json.USER, lists),
  });

export const buildInvitationList = (entries: { USER?: object }[], lists?: StoredLists) =>
  buildList(
    'invitations',
    entries,
    (entry) => buildContactRequestFromJson(entry, lists),
    ({ id, from }) => id && from?.uuid,
  );
