import { StyleSheet } from 'react-native';

import { ActionButton } from '@/app/components/buttons/ActionButton';
import { Centered, IconInBox } from '@/app/components/containers';
import { BorderInput, expectWord } from '@/app/components/fields/BorderInput';
import { PanelCard, PanelText, PanelTitle } from '@/app/components/frames/Panel';
import { CenterModal } from '@/app/components/modals/shells/CenterModal';
import { Field } from '@/app/forms/Field';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconDeleteAccount } from '@/app/icons/settings';
import { SPACING, STYLES } from '@/app/theme';

import type { DialogProps } from '../Page';

type Values = { confirm: string };
type Props = DialogProps & { onSubmit: () => void };

function Confirmation(props: Props & FormProps<Values>) {
  const { visible, onDismiss, onSubmit, handleSubmit, touched, errors } = props;
  const { getDico } = useDictionary();
  const word = getDico('delete');
  const isWrong = touched.confirm && errors.confirm;
  return (
    <CenterModal
      closeIconColor={STYLES.NEUTRAL_BLUE_400}
      isCustomKeyboard
      onDismiss={onDismiss}
      showCloseIcon
      visible={visible}
    >
      <PanelCard style={styles.card} testID="modal-delete-account">
        <Centered>
          <IconInBox color={isWrong ? STYLES.CRIMSON_050 : undefined}>
            <IconDeleteAccount color={isWrong ? STYLES.CRIMSON_500 : STYLES.GOLD_300} />
          </IconInBox>
        </Centered>
        <PanelTitle>{word}</PanelTitle>
        <PanelText lineHeight={22} markColor={STYLES.CRIMSON_600} size={16}>
          {getDico('please_confirm_your_wish_to_delete_your_account', { word })}
        </PanelText>
        <Field
          component={BorderInput}
          name="confirm"
          placeholder={getDico('write_delete_account', { word })}
          testID="input-confirm-delete"
        />
        <ActionButton
          kind="danger"
          label="delete"
          onPress={handleSubmit(() => visible && onSubmit())}
          testID="btn-confirm-delete"
        />
        <ActionButton kind="plain" label="cancel" onPress={onDismiss} />
      </PanelCard>
    </CenterModal>
  );
}

export const DeleteAccountConfirmModal = Form<Values, Props>({
  form: 'deleteAccountModal',
  validate: expectWord('delete'),
})(Confirmation);

const styles = StyleSheet.create({ card: { padding: SPACING.SPACE_24, borderWidth: 0 } });
