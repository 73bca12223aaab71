import type { ReactNode } from 'react';

import { useDictionary } from '@/app/hooks/use-dictionary';

import { PlainButton } from '../../modals/layouts/PlainButton';
import { CenterInfoModal } from '../../modals/shells/CenterInfoModal';
import { useAfterWindow } from '../../modals/windows';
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

/** Asks before the member writes over their own words. */
export function ConfirmReplace({ title, text, onConfirm, ...dialog }: ConfirmReplaceProps) {
  const { getDico } = useDictionary();
  const afterWindow = useAfterWindow();
  return (
    <CenterInfoModal
      {...dialog}
      SubButton={<PlainButton onPress={dialog.onDismiss} text="cancel" />}
      onPress={() => {
        dialog.onDismiss();
        afterWindow(onConfirm);
      }}
      title={getDico(title)}
    >
      <PrimaryText lineHeight={20} size={14} textAlign="center">
        {getDico(text)}
      </PrimaryText>
    </CenterInfoModal>
  );
}
