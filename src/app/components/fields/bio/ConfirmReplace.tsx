import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useLater } from '@/app/hooks/use-later';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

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
export const WINDOW_CHANGE = 500;

/** Asks before the member writes over their own words. */
export function ConfirmReplace({ title, text, onConfirm, ...dialog }: ConfirmReplaceProps) {
  const { getDico } = useDictionary();
  const later = useLater();
  return (
    <CenterInfoModal
      {...dialog}
      SubButton={
        <Touchable hitSlop={12} onPress={dialog.onDismiss} style={styles.cancel}>
          <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB}>
            {capitalize(getDico('cancel'))}
          </PrimaryText>
        </Touchable>
      }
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

const styles = StyleSheet.create({ cancel: { marginTop: SPACING.SPACE_18 } });
