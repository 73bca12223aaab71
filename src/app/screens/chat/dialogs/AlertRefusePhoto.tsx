import { useIsFocused } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { MainContext } from '@/app/modals/main/MainContext';
import { STYLES } from '@/app/theme';
import { hideKeyboard } from '@/platform/keyboard';

import { onPressBack } from '../use-chat-actions';
import { AdviceSheet } from './AdviceSheet';
import { getAnswers } from './use-chat-modals';

/** A member who must have a photo and has none adds one, or leaves the chat. */
export function AlertRefusePhoto() {
  const { isShowForcePhoto, onCheckPhotoUser } = use(MainContext);
  return isShowForcePhoto ? <Alert onAddPhoto={onCheckPhotoUser} /> : null;
}

const LOOK = { size: 16, color: STYLES.NEUTRAL_BLUE_700, fontFamily: STYLES.FONT_WORKSANS_SB };
const BARE = { borderWidth: 0, backgroundColor: 'transparent' };

function Alert({ onAddPhoto }: { onAddPhoto: () => void }) {
  const { getDico } = useDictionary();
  const [isAnswered, setIsAnswered] = useState(false);
  const visible = useIsFocused() && !isAnswered;
  const { closeThen } = getAnswers({ visible, onDismiss: () => setIsAnswered(true) });
  useEffect(() => hideKeyboard(), []);

  return (
    <AdviceSheet
      main={{ label: getDico('add_a_picture'), onPress: closeThen(onAddPhoto) }}
      other={{ label: getDico('cancel'), onPress: closeThen(onPressBack) }}
      otherStyle={BARE}
      textLook={LOOK}
      texts={[getDico('alert_reject_photo_2_on_chat_detail')]}
      title={getDico('alert_reject_photo_1_on_chat_detail')}
      titleLook={LOOK}
      visible={visible}
    />
  );
}
