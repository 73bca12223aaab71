import { useStore } from 'react-redux';

import {
  displayError,
  getCanSendMessage,
  selectIsInCall,
  updateNoticeCall,
  type ApplicationState,
  type EHiddenNotice,
} from '@dmrdev/valtry';
import { openPermissions, tryWithPermission } from '@/app/helpers/permissions';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { NavigationService } from '@/app/navigation/navigation-service';
import { isHeld } from '@/app/navigation/open-windows';
import { hideKeyboard } from '@/platform/keyboard';

import { useChat } from '../chat-context';
import { useFaceCheck } from '../use-check-verify';
import { decidePress } from './call-rules';

/** What the parts of a chat do about calls with its partner. */
export function useCalling() {
  const store = useStore<ApplicationState>();
  const { getDico } = useDictionary();
  const { uuid, threadId, partner, me, rights, openDialog } = useChat();
  const checkFace = useFaceCheck();

  /** Without it, says what it is for, and leads to where it is given. */
  const withMicrophone = (act: () => void) =>
    void tryWithPermission('microphone', act, () =>
      openPermissions(store.dispatch, 'ios_permission_micro'),
    );

  function startCall() {
    if (!checkFace()) return;
    const { name, primaryPhoto, thumbnail } = partner;
    withMicrophone(() => {
      // Nor does it wait for the end of the call that an earlier press has placed.
      if (selectIsInCall(store.getState()) || isHeld()) return;
      NavigationService.navigate('Call', {
        name,
        photo: primaryPhoto?.url || thumbnail,
        toId: uuid,
      });
    });
  }

  function onClickPhone(isHeldBack: boolean) {
    const { name } = partner;
    const refuse = (key: string) => void store.dispatch(displayError(getDico(key, { name })));
    if (!checkFace()) return;
    if (!threadId) return refuse('you_cant_call_before_send_first_message');
    if (isHeldBack) return name ? refuse('description_miss_1_call') : undefined;
    const decision = decidePress(rights.audioCall ?? {}, me.uuid);
    if (decision === 'call') startCall();
    else if (decision === 'options') openDialog({ name: 'options' });
    else if (decision) openDialog({ name: 'call-request', kind: decision });
    // The partner's request waits for the end of writing.
    else hideKeyboard();
  }

  /** It goes when the server's record says so. */
  const hideNotice = (type: EHiddenNotice) =>
    void updateNoticeCall({ toUserId: uuid, data: { type } }).then(
      () => store.dispatch(getCanSendMessage(uuid)),
      () => {},
    );

  return { startCall, onClickPhone, hideNotice, withMicrophone };
}
