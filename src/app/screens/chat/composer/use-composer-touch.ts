import { use } from 'react';
import { useDispatch } from 'react-redux';

import { displayError } from '@dmrdev/valtry';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { MainContext } from '@/app/modals/main/MainContext';
import { hideKeyboard } from '@/platform/keyboard';

import { useChat } from '../chat-context';
import { useCheckVerify } from '../use-check-verify';

/** For whenever the member turns to the composer: whether they may write, and if not, says why. */
export function useComposerTouch(requirePhoto: boolean) {
  const dispatch = useDispatch();
  const { getDico } = useDictionary();
  const { showModal } = use(MainContext);
  const { partner, rights } = useChat();
  const checkVerify = useCheckVerify();

  return () => {
    if (!checkVerify()) {
      hideKeyboard();
      return false;
    }
    if (requirePhoto) showModal('requirePhotoInfo');
    else if (!rights.can && rights.message)
      dispatch(displayError(getDico(rights.message, { receiverName: partner.name })));
    return Boolean(rights.can) && !requirePhoto;
  };
}
