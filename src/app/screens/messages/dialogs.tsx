/*
 * Holds the two dialogs of the messages tab, one to choose a filter and one to confirm a deletion.
 * Neither keeps state: the parent says whether they are visible, and hears of a choice, a
 * confirmation or a dismissal through callbacks.
 */
import { StyleSheet } from 'react-native';

import { Glyph } from '@/app/components/Glyph';
import { ConfirmModal } from '@/app/components/modals/dialogs/ConfirmModal';
import { TopRoundBottomOptionsModal } from '@/app/components/modals/shells/TopRoundBottomOptionsModal';
import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconTrashFill2 } from '@/app/icons/chat';
import { STYLES } from '@/app/theme';

interface DialogProps {
  visible: boolean;
  onDismiss: () => void;
}

/**
 * The values are what the parent gets and compares with; the empty one stands for no filter. The
 * labels are dictionary keys.
 */
const FILTERS = [
  { value: '', label: 'all_messages' },
  { value: 'unread', label: 'unread_messages' },
];

export function FilterSheet({
  filter,
  onChoose,
  ...dialog
}: DialogProps & { filter: string; onChoose: (filter: string) => void }) {
  const { getDico } = useDictionary();
  return (
    <TopRoundBottomOptionsModal
      {...dialog}
      iconPosition="end"
      isBtnCancel={false}
      options={FILTERS.map(({ value, label }) => ({
        label: getDico(label),
        // Also called for the filter already in force. Closing the sheet is left to onChoose, as
        // chooseFilter in Messages does.
        onAction: () => onChoose(value),
        iconComponent: (
          <Glyph
            color={STYLES.GREEN_500}
            name={value === filter ? 'radio-button-on' : 'radio-button-unchecked'}
            size={24}
          />
        ),
      }))}
      optionStyle={styles.option}
      title={getDico('sort_your_messages')}
    />
  );
}

/**
 * Isn't told which conversation is meant; the parent remembers that and acts on it in onSubmit.
 */
export function ConfirmDeletion(dialog: DialogProps & { onSubmit: () => void }) {
  const { getDico } = useDictionary();
  return (
    <ConfirmModal
      {...dialog}
      headIcon={<IconTrashFill2 color={STYLES.CRIMSON_500} />}
      headIconBoxColor={STYLES.CRIMSON_050}
      redConfirm
      submitBtnText={getDico('delete')}
      textHeader={getDico('delete_all_messages')}
      verticalBtn
    >
      <Span textAlign="center">{getDico('delete_all_messages_description')}</Span>
    </ConfirmModal>
  );
}

const styles = StyleSheet.create({
  option: { justifyContent: 'space-between' },
});
