import { briefly } from '../core/briefly';
import { buildList } from '../core/build-list';
import { ENDPOINTS } from '../core/endpoints';
import { fold, send, type Failure } from '../core/factory';
import type { ApiResponse } from '../core/http';
import { sameId, type Id } from '../core/state/ids';
import { buildServiceMessageFromJson, type ServiceMessage } from './records';

const { MESSAGE } = ENDPOINTS;

/** The messages of the service itself for one platform. */
export const getServiceMessage = (type: Id): Promise<ServiceMessage[] | Failure> =>
  send(MESSAGE.VINDARA_MESSAGE_DETAIL, { path: { type } })
    .then(({ CONTENT }) =>
      buildList(
        'service messages',
        CONTENT.messages,
        buildServiceMessageFromJson,
        // One that only has a title is counted as unread, too.
        ({ id, title, contents }) => id && (title || contents.length),
      ),
    )
    .catch(fold);

/** A message that the list no longer has is deleted, whatever the server answered. */
export async function deleteServiceMessage(id: Id, type: Id): Promise<ApiResponse> {
  const reply = await send(MESSAGE.VINDARA_DELETE_MESSAGE, { path: { type, id } }).catch(fold);
  if (reply.CONTENT?.success) return reply;
  const held = await briefly(getServiceMessage(type)).catch(fold);
  const isGone = Array.isArray(held) && !held.some((message) => sameId(message.id, id));
  return isGone ? { CONTENT: { success: true } } : reply;
}

export const readServiceMessage = (id: Id, type: Id) =>
  send(MESSAGE.READ_VINDARA_MESSAGE_DETAIL, { path: { type, id } }).catch(fold);
