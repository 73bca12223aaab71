import { buildList } from '../core/build-list';
import { ENDPOINTS } from '../core/endpoints';
import { fold, send, type Failure } from '../core/factory';
import type { ApiResponse } from '../core/http';
import { sendOrFind } from '../core/lost-answers';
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
export const deleteServiceMessage = (id: Id, type: Id): Promise<ApiResponse> =>
  sendOrFind<ApiResponse>(
    `service message ${id}`,
    async () => {
      const reply = await send(MESSAGE.VINDARA_DELETE_MESSAGE, { path: { type, id } });
      return reply.CONTENT?.success ? reply : fold(undefined);
    },
    {
      refusesDone: true,
      async findDone() {
        const held = await getServiceMessage(type);
        if (!Array.isArray(held)) return held;
        const isHeld = held.some((message) => sameId(message.id, id));
        return isHeld ? undefined : { CONTENT: { success: true } };
      },
    },
  );

export const readServiceMessage = (id: Id, type: Id) =>
  send(MESSAGE.READ_VINDARA_MESSAGE_DETAIL, { path: { type, id } }).catch(fold);
