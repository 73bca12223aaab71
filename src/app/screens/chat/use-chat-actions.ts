import { useDispatch } from 'react-redux';

import {
  blockPerson,
  limitVisitProfile,
  removeBlocklist,
  reportMessage,
  reportPicture,
  reportVoiceMessage,
  revertProfile,
  type MessageDetail,
  type Report,
  type Utilisateur,
} from '@dmrdev/valtry';
import { isIos } from '@/app/helpers/screen';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { NavigationService } from '@/app/navigation/navigation-service';
import { openTab } from '@/app/navigation/shortcuts';
import { hideKeyboard } from '@/platform/keyboard';

import { useChat } from './chat-context';

/** On an iPhone a message that shows while the form closes is lost with it. */
const REPORT_TOAST_DELAY = isIos ? 3000 : undefined;

export const showThreadList = () => openTab('Messages');

export function onPressBack() {
  if (NavigationService.getCurrentNavigator()?.canGoBack()) NavigationService.goBack();
  else showThreadList();
}

/** What the member may decide about the partner. */
export function useChatActions() {
  const dispatch = useDispatch();
  const { uuid, threadId, partner, me } = useChat();
  const { send } = useOwnRequest('reportMessage');
  const between = { id_from: me.uuid, id_to: uuid, id_thread: threadId };

  return {
    onViewProfile() {
      // No window opens over words being written, not even the one that says why this leads nowhere.
      hideKeyboard();
      dispatch(limitVisitProfile(() => NavigationService.navigate('Profile', { uuid })));
    },
    addToBlacklist() {
      dispatch(blockPerson(uuid));
      showThreadList();
    },
    unblock() {
      dispatch(removeBlocklist({ profil: partner as Utilisateur, time: new Date() }));
    },
    onRevertProfile() {
      dispatch(revertProfile(uuid, threadId));
    },
    onReportProfil({ type, blacklist, ...values }: Report) {
      const report = { ...values, type: Number(type), to: uuid, blacklist: blacklist ? 1 : 0 };
      return send(reportMessage(threadId, report, REPORT_TOAST_DELAY));
    },
    onReportPicture({ options }: MessageDetail) {
      dispatch(reportPicture({ ...between, id_ephemeral: options?.ephemeral }));
    },
    onReportVoice({ options }: MessageDetail, isBlock: boolean) {
      const voice_uuid = options?.voice_uuid ?? '';
      dispatch(reportVoiceMessage({ ...between, voice_uuid, ...(isBlock && { is_block: true }) }));
    },
  };
}
