/*
 * Changes the password from a modal page that holds the current and the new one. Members who
 * signed up through a provider see a notice in place of the form. On submit the modal closes at
 * once and the request goes on without it, after which the remembered device gets the puk of the
 * answer.
 */
import { useSelector } from 'react-redux';

import { selectMe, submitChangePassword } from '@dmrdev/valtry';
import { ActionButton } from '@/app/components/buttons/ActionButton';
import { IconInBox } from '@/app/components/containers';
import { Panel, PanelCard } from '@/app/components/frames/Panel';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { withColon } from '@/app/helpers/labels';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { IconLockMyProfile } from '@/app/icons/settings';
import { checkUpdatePukRememberDevice } from '@/app/service/remember-device';
import { STYLES } from '@/app/theme';

import { Page, PageModal, type DialogProps } from '../Page';
import { PasswordField, ProviderNotice } from './parts';
import { validatePassword, type PasswordValues } from './validation';

/**
 * The one dialog property that the form needs; the wrapper hands it through to Fields.
 */
type Closing = Pick<DialogProps, 'onDismiss'>;

function Fields({ onDismiss, handleSubmit }: Closing & FormProps<PasswordValues>) {
  const { getDico } = useDictionary();
  const { editPassword } = useSelector(selectMe);
  const { send, isBusy } = useOwnRequest('updatedPasswd');

  async function change({ passwd = '', new_data = '' }) {
    // Closes before the request is sent, so the member does not wait in the modal. The two
    // passwords are already arguments of this call and outlive the form that they were typed in.
    onDismiss();
    const { data } = await send(submitChangePassword({ passwd, new_data }));
    // Waits for the answer, since the puk comes with it. Without data the value passed on is
    // undefined.
    await checkUpdatePukRememberDevice(data?.puk);
  }

  const submit = handleSubmit(change);
  // Return in either field submits the whole form, under the same conditions as the button:
  // editPassword is set and no request is running.
  const handleReturn = () => void (editPassword && !isBusy && submit());

  return (
    <PanelCard>
      <PasswordField
        label={withColon(getDico('current_password'))}
        name="passwd"
        onReturn={handleReturn}
      />
      <PasswordField
        label={withColon(getDico('new_password'))}
        name="new_data"
        onReturn={handleReturn}
      />
      <ActionButton
        disabled={!editPassword}
        isBusy={isBusy}
        label="validate"
        onPress={submit}
        testID="btn-change-password"
      />
    </PanelCard>
  );
}

/**
 * Kept outside ChangePassword so that the component type stays the same from render to render and
 * the typed text is not lost.
 */
const PasswordForm = Form<PasswordValues, Closing>({
  form: 'ChangePassForm',
  validate: validatePassword,
})(Fields);

/** The form, and what was typed there, goes when the modal does. */
export function ChangePassword({ visible, onDismiss }: DialogProps) {
  const { getDico } = useDictionary();
  // A value here means the account came through a provider; the notice then takes the place of the
  // form, and leaving it closes the modal.
  const { signupBy } = useSelector(selectMe);
  return (
    <PageModal onDismiss={onDismiss} testID="modal-change-password" visible={visible}>
      <Page onBack={onDismiss}>
        <Panel
          picture={
            <IconInBox>
              <IconLockMyProfile color={STYLES.GOLD_300} height={20} width={18} />
            </IconInBox>
          }
          title={getDico('change_your_password')}
        >
          {signupBy ? (
            <ProviderNotice onLeave={onDismiss} provider={signupBy} />
          ) : (
            <PasswordForm onDismiss={onDismiss} />
          )}
        </Panel>
      </Page>
    </PageModal>
  );
}
