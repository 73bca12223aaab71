import { StyleSheet } from 'react-native';

import { ActionButton } from '@/app/components/buttons/ActionButton';
import { Row } from '@/app/components/containers';
import { BorderInput, expectWord } from '@/app/components/fields/BorderInput';
import { Panel, PanelText, PanelTitle } from '@/app/components/frames/Panel';
import { Field } from '@/app/forms/Field';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconSubscription } from '@/app/icons/illustrations/subscription';
import { IconCheckCircle } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';

type Values = { confirm: string };

interface ConfirmProps {
  isBusy: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

function TypedWord({
  isBusy,
  onConfirm,
  onCancel,
  handleSubmit,
}: ConfirmProps & FormProps<Values>) {
  const { getDico } = useDictionary();
  const word = getDico('unsubscribe');
  return (
    <Panel picture={<IconSubscription height={160} width={160} />} title={word}>
      <PanelText markColor={STYLES.CRIMSON_600}>
        {getDico('write_word_to_confirm_unsubcribe', { word })}
      </PanelText>
      <Field
        component={BorderInput}
        name="confirm"
        placeholder={getDico('pause_23_subscription', { word })}
        testID="input-confirm-unsubscribe"
      />
      <ActionButton
        isBusy={isBusy}
        kind="danger"
        label="i_unsub"
        onPress={handleSubmit(onConfirm)}
        testID="btn-confirm-unsubscribe"
      />
      <ActionButton disabled={isBusy} kind="plain" label="cancel" onPress={onCancel} />
    </Panel>
  );
}

export const ConfirmUnsubscribe = Form<Values, ConfirmProps>({
  form: 'SubpendSubscriptionForm',
  validate: expectWord('unsubscribe'),
})(TypedWord);

export function Cancelled({ onClose }: { onClose: () => void }) {
  const { getDico } = useDictionary();
  return (
    <Panel
      actions={<ActionButton label="home" onPress={onClose} testID="btn-pass-home" />}
      picture={<IconSubscription height={200} width={200} />}
    >
      <Row justifyContent="center" style={styles.title}>
        <IconCheckCircle color={STYLES.GREEN_500} height={24} width={24} />
        <PanelTitle>{getDico('pause_21_subscription')}</PanelTitle>
      </Row>
      <PanelText markColor={STYLES.GREEN_600}>{getDico('pause_24_subscription')}</PanelText>
    </Panel>
  );
}

const styles = StyleSheet.create({ title: { flexWrap: 'wrap', gap: SPACING.SPACE_8 } });
