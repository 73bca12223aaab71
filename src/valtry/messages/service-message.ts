import { buildList } from '../core/build-list';
import { id, raw, readFields, text, whenSet, type Json } from '../helpers/fields';
import { Utilisateur } from '../members/records';

export enum ServiceMessageContentTypes {
  C_MODULE_TITLE = 'C_MODULE_TITLE',
  C_MODULE_MEDIA = 'C_MODULE_MEDIA',
  C_MODULE_PARAGRAPH = 'C_MODULE_PARAGRAPH',
  C_MODULE_BUTTON = 'C_MODULE_BUTTON',
}

const moduleFields = {
  text: whenSet<string>('text'),
  image: whenSet<string>('image'),
  link: whenSet<string>('link'),
};

/** A title, a picture, a paragraph or a button. */
export interface ServiceMessageContent {
  type: ServiceMessageContentTypes;
  content: ReturnType<typeof readFields<typeof moduleFields>>;
}

type SentModule = { type: ServiceMessageContentTypes; content?: object };

const buildModule = ({ type, content }: SentModule): ServiceMessageContent => ({
  type,
  content: readFields(moduleFields, content ?? {}),
});

const messageFields = {
  id: id('id'),
  title: text('title'),
  type: text('type'),
  campaignId: id('campaignId'),
  data: raw<unknown>('data'),
  createdAt: text('createdAt'),
  /** Missing while unread. */
  readedAt: text('readedAt'),
  endAt: text('endAt'),
  contents: ({ content }: Json): ServiceMessageContent[] =>
    buildList('modules', (content || []) as SentModule[], buildModule, ({ type }) => type),
};

/** A message of the service itself. */
export type ServiceMessage = ReturnType<typeof buildServiceMessageFromJson>;
export const buildServiceMessageFromJson = (json: object) => readFields(messageFields, json);

/** The service as the sender of its messages. */
export const getFakeServiceuser = ({ thumbnail = '', username = '' }) =>
  new Utilisateur({ uuid: 0, username, name: username, thumbnail, entity: 1 });
