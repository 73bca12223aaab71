/*
 * Changes the member's email address after asking for the password. The screen shows the current
 * address and, below it, either the form or a notice for an account that signed up through a
 * provider. Saving ends in one of four ways: back to the previous screen, on to the page about a
 * duplicated address, an error message, or a fresh load of the profile when the request itself
 * failed. The profile in the store feeds both the screen and its form.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  clearUpdateProfileAsPerField,
  displayError,
  getMyProfile,
  isEmailTaken,
  selectMe,
  updateProfileAsPerField,
  type ApplicationState,
} from '@dmrdev/valtry';
import { ActionButton } from '@/app/components/buttons/ActionButton';
import { IconInBox } from '@/app/components/containers';
import { MissingProfile } from '@/app/components/failure/MissingProfile';
import { InputTextUnderline } from '@/app/components/fields/InputTextUnderline';
import { Panel, PanelCard, PanelText } from '@/app/components/frames/Panel';
import { Field } from '@/app/forms/Field';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { IconChangeEmail, IconEmailMyAccount } from '@/app/icons/settings';
import type { ScreenProps } from '@/app/navigation/routes';
import { checkUpdatePukRememberDevice } from '@/app/service/remember-device';
import { STYLES } from '@/app/theme';

import { Page } from '../Page';
import { FieldLabel, getSignColor, PasswordField, ProviderNotice } from './parts';
import { validateEmail, type EmailValues } from './validation';

function Fields({ handleSubmit }: FormProps<EmailValues>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { uuid, editEmail } = useSelector(selectMe);
  const { send, isBusy } = useOwnRequest('updatedEmail');

  // The defaults stand in for fields that the form has no value for.
  async function save({ email = '', passwd = '' }) {
    const { data, error } = await send(updateProfileAsPerField({ email, password: passwd }));
    // Clears the stored answer before any of the outcomes below, so that none of the early returns
    // can skip it.
    dispatch(clearUpdateProfileAsPerField());
    // Only the answer may have got lost: the page then shows the new address.
    if (error) return void dispatch(getMyProfile(uuid));
    // Awaited before the navigation, so the remembered device is dealt with before the screen can
    // go away.
    await checkUpdatePukRememberDevice(data?.puk);
    // Asked after the waiting, not before, because the member may have left the screen in the
    // meantime.
    const isHere = navigation.isFocused();
    // Success ends here in any case; if the member is already elsewhere, no navigation takes
    // place.
    if (data?.success) return isHere && navigation.goBack();
    // A taken address leads to its own page only while this screen has the focus. A member who has
    // moved on gets the general error instead of being pulled to another page.
    if (isEmailTaken(data) && isHere) navigation.navigate('EmailDuplicated', { email });
    else dispatch(displayError('error_try_again'));
  }

  const submit = handleSubmit(save);
  // The keyboard's return key does not pass through the button, so the conditions that hold the
  // button back are repeated here. Both fields use it.
  const handleReturn = () => void (editEmail && !isBusy && submit());

  return (
    <PanelCard>
      <PasswordField
        label={getDico('enter_your_password_to_change_your_email_address')}
        name="passwd"
        onReturn={handleReturn}
      />
      <FieldLabel>{getDico('your_new_email_addres')}</FieldLabel>
      <Field
        accessibilityLabel={getDico('your_new_email_addres')}
        component={InputTextUnderline}
        isDislayCheckIcon
        leftComponent={({ isError }) => (
          <IconChangeEmail color={getSignColor(isError)} height={16} width={20} />
        )}
        name="email"
        newDesign
        placeholder={getDico('address_email')}
        testID="input-new-email"
        textContentType="none"
        textInputProps={{ onSubmitEditing: handleReturn }}
        type="email"
      />
      <ActionButton
        disabled={!editEmail}
        isBusy={isBusy}
        label="save"
        onPress={submit}
        testID="btn-change-email"
      />
      <PanelText size={12}>{getDico('verify_email_will_be_sent_please_click')}</PanelText>
    </PanelCard>
  );
}

/**
 * Made once, outside the components. Made inside ChangeEmail it would be a new component type on
 * each render, and React would mount the fields anew.
 */
const EmailForm = Form<EmailValues>({ form: 'ChangeEmailForm', validate: validateEmail })(Fields);

/** The member may have confirmed the address since the profile was loaded. */
const selectAwaitedMember = ({ sharedInfo }: ApplicationState) =>
  !sharedInfo.emailOk && sharedInfo.requestedValidateEmail && sharedInfo.uuid;

export function ChangeEmail({ navigation }: ScreenProps<'ChangeEmail'>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const { uuid, email = '', signupBy } = useSelector(selectMe);
  const awaited = useSelector(selectAwaitedMember);
  // awaited is the member's id while a confirmation was requested and the address is not yet
  // confirmed, and falsy otherwise. Because it is a plain value, the profile is loaded when it
  // appears and not on each render; once the fresh profile says emailOk, it turns false and the
  // effect does nothing.
  useEffect(() => {
    if (awaited) dispatch(getMyProfile(awaited));
  }, [awaited, dispatch]);
  // Without a uuid there is no profile to edit. The check stands after the hooks, whose order must
  // not change between renders.
  if (!uuid)
    return (
      <Page>
        <MissingProfile />
      </Page>
    );
  return (
    <Page testID="screen-change-email">
      <Panel
        picture={
          <IconInBox>
            <IconEmailMyAccount color={STYLES.GOLD_300} height={20} width={20} />
          </IconInBox>
        }
        title={getDico('change_address_email')}
      >
        <PanelCard>
          <FieldLabel>{getDico('your_current_email')}</FieldLabel>
          <PanelText color={STYLES.GREEN_600} textAlign="left">
            {email}
          </PanelText>
        </PanelCard>
        {signupBy ? (
          <ProviderNotice onLeave={() => navigation.goBack()} provider={signupBy} />
        ) : (
          <EmailForm />
        )}
      </Panel>
    </Page>
  );
}
