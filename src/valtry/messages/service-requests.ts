import { buildList } from '../core/build-list';
import { ENDPOINTS } from '../core/endpoints';
import { fold, send, type Failure } from '../core/factory';
import type { Id } from '../core/state/ids';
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
        ({ contents }) => contents.length,
      ),
    )
    .catch(fold);

export const deleteServiceMessage = (id: Id, type: Id) =>
  send(MESSAGE.VINDARA_DELETE_MESSAGE, { path: { type, id } }).catch(fold);

export const readServiceMessage = (id: Id, type: Id) =>
  send(MESSAGE.READ_VINDARA_MESSAGE_DETAIL, { path: { type, id } }).catch(fold);
