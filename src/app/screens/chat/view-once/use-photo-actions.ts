import { useDispatch } from 'react-redux';

import {
  confirmSendPicture,
  ignorePicture,
  updateMessageDetailDataCache,
  type ApiResponse,
  type MessageDetail,
} from '@dmrdev/valtry';
import { fromNow } from '@/app/helpers/dates';
import { NavigationService } from '@/app/navigation/navigation-service';

import { useChat } from '../chat-context';
import { ReceiverState } from '../rows/row-rules';

/** What may be done with a view-once photo. A request that fails leaves all as it was. */
export function usePhotoActions({ threadId = 0, from, datetime = '', options }: MessageDetail) {
  const dispatch = useDispatch();
  const { uuid, partner } = useChat();
  const { uuid: msg_uuid, ephemeral, ephemeral_delay } = options ?? {};

  async function change(request: Promise<ApiResponse>, changes: Partial<MessageDetail>) {
    if (!(await request).success) return;
    const options = { ...changes.options, uuid: msg_uuid };
    dispatch(updateMessageDetailDataCache(uuid, { ...changes, options }));
  }

  function decide(cancel: boolean) {
    const receiverState = cancel ? ReceiverState.cancelled : ReceiverState.delivered;
    if (msg_uuid)
      void change(confirmSendPicture({ id_to: uuid, msg_uuid, cancel }), { receiverState });
  }

  return {
    view() {
      if (!ephemeral || !ephemeral_delay) return;
      NavigationService.navigate('EphemeralPicture', {
        threadId,
        uuid: from ?? 0,
        ephemeral,
        picId: String(ephemeral),
        delay: ephemeral_delay,
        sendAt: fromNow(datetime, 'YYYY-MM-DD HH:mm:ss'),
        profile: partner,
      });
    },
    sendAnyway: () => decide(false),
    cancelSending: () => decide(true),
    ignore() {
      if (msg_uuid)
        void change(ignorePicture({ uuid, msg_uuid }), { options: { ephemeral_ignored: true } });
    },
  };
}
