/*
 * Lets the user type a name for a search, both for a first save and for a rename. `isEdit` picks
 * the texts, the test ids and the action that is sent back, while the checks on the name are the
 * same for both. The modal stores nothing itself: the search form listens for `saveFilter`, the
 * saved list for `editFilterName`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TextInput } from '@/app/components/fields/TextInput';
import { BottomModalStyle } from '@/app/components/modals/layouts/BottomModalStyle';
import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { useKeyboardHeight } from '@/app/components/modals/shells/keyboard';
import { countSigns } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ModalComponentProps } from '@/app/modals/host/types';
import { SPACING, STYLES } from '@/app/theme';

import { useAnswer } from '../use-answer';

const LONGEST_TITLE = 100;

/** Asks for the name of a search, or for a new one. */
export function SaveFilterFormModal(modal: ModalComponentProps<'saveFilterForm'>) {
  // A first save opens the modal without params, so the field starts empty and no `filterId` goes
  // into the answer.
  const { initialValue = '', isEdit, filterId } = modal.params ?? {};
  const { getDico } = useDictionary();
  const answer = useAnswer(modal);
  const { bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  const [typed, setTyped] = useState<string>();
  // `typed` is undefined until the first change. An emptied field gives '' and not undefined, so
  // the old name doesn't jump back in while the user clears it.
  const text = typed ?? initialValue;
  const title = text.trim();
  // Judged after trimming: three spaces are no name, and 100 signs pass where 101 don't.
  const isValid = title !== '' && countSigns(title) <= LONGEST_TITLE;

  function confirm() {
    // The keyboard's submit key also comes here and knows nothing of the disabled button, hence
    // the check.
    if (isValid) answer({ action: isEdit ? 'editFilterName' : 'saveFilter', title, filterId });
  }

  return (
    <BottomModalStyle
      containerStyle={{ paddingBottom: Math.max(keyboard, bottom) + SPACING.SPACE_24 }}
      data={[getDico('give_your_search_a_name_so_you_can_remember_it_easily')]}
      title={getDico(isEdit ? 'rename_my_search' : 'save_my_search')}
    >
      <TextInput
        error={typed !== undefined && !isValid}
        errorStyle={styles.wrong}
        borderlineColor={text ? STYLES.NEUTRAL_BLUE_900 : undefined}
        onChangeText={setTyped}
        onSubmitEditing={confirm}
        placeholder={getDico('name_of_my_search')}
        testID={isEdit ? 'field-rename-filter' : 'field-save-filter-name'}
        value={text}
      />
      <CardButton
        disabled={!isValid}
        onPress={confirm}
        testID={isEdit ? 'btn-confirm-rename-filter' : 'btn-confirm-save-filter'}
        text="to_safeguard"
      />
    </BottomModalStyle>
  );
}

const styles = StyleSheet.create({ wrong: { borderColor: STYLES.CRIMSON_200 } });
