import type { ReactNode } from 'react';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { useLater } from '@/app/hooks/use-later';

import { PlainButton } from '../../modals/layouts/PlainButton';
import { CenterInfoModal } from '../../modals/shells/CenterInfoModal';
import { PrimaryText } from '../../text';

interface ConfirmReplaceProps {
  visible: boolean;
  icon: ReactNode;
  /** These three are dictionary keys. */
  title: string;
  text: string;
  btnText: string;
  onDismiss: () => void;
  /** Called once the dialog has gone. */
  onConfirm: () => void;
  hiddenIconClose?: boolean;
  testID?: string;
  btnTestID?: string;
}

/** A phone opens no window while another is closing. */
const WINDOW_CHANGE = 500;

/** Asks before the member writes over their own words. */
export function ConfirmReplace({ title, text, onConfirm, ...dialog }: ConfirmReplaceProps) {
  const { getDico } = useDictionary();
  const later = useLater();
  return (
    <CenterInfoModal
      {...dialog}
      SubButton={<PlainButton onPress={dialog.onDismiss} text="cancel" />}
      onPress={() => {
        dialog.onDismiss();
        later(onConfirm, WINDOW_CHANGE);
      }}
      title={getDico(title)}
    >
      <PrimaryText lineHeight={20} size={14} textAlign="center">
        {getDico(text)}
      </PrimaryText>
    </CenterInfoModal>
  );
}
