import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import {
  clearStateUpdateMyProfil,
  displayError,
  displaySuccess,
  selectMe,
  updateMyProfil,
} from '@dmrdev/valtry';
import { ActionButton } from '@/app/components/buttons/ActionButton';
import { MissingProfile } from '@/app/components/failure/MissingProfile';
import { InputBordered } from '@/app/components/fields/InputBordered';
import { Panel, PanelPoint, PanelText } from '@/app/components/frames/Panel';
import { Field } from '@/app/forms/Field';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { isEmail } from '@/app/helpers/validators';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { IconSliderChaperon } from '@/app/icons/illustrations/chaperone';
import { IconAlert } from '@/app/icons/navigation';
import { IconEmail } from '@/app/icons/verification';
import { SPACING, STYLES } from '@/app/theme';

import { Page } from '../Page';
import { TutorCarousel } from './TutorCarousel';

type Values = { email: string };

function checkAddress(typed: string, own = '') {
  if (!isEmail(typed)) return 'description_7_chaperone';
  return typed.toLowerCase() === own.trim().toLowerCase() ? 'description_8_chaperone' : '';
}

function Chaperone({ values: { email = '' } }: FormProps<Values>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const me = useSelector(selectMe);
  const { send, isBusy } = useOwnRequest('updatedProfil');
  // Emptying the field ends this: another address can then take the chaperone's place.
  const [isActive, setIsActive] = useState(Boolean(me.chaperonEmail));
  const [complaint, setComplaint] = useState('');

  async function save(chaperon_email: string) {
    const update = updateMyProfil(me.uuid, { account: { chaperon_email } }, true);
    const { success, error } = await send(update);
    // Or the next editor of the profile would show the server's message.
    dispatch(clearStateUpdateMyProfil());
    if (!success) return void dispatch(displayError(error || 'error_try_again'));
    if (navigation.isFocused()) navigation.goBack();
    if (chaperon_email) dispatch(displaySuccess('tutor_mode_successfully_activated'));
  }

  function activate() {
    const found = checkAddress(email, me.email);
    setComplaint(found);
    if (!found) void save(email);
  }

  function noteTyping() {
    setComplaint('');
    setIsActive(false);
  }

  return (
    <Panel
      {...(isActive && {
        picture: <IconSliderChaperon />,
        title: getDico('chaperone'),
        text: getDico('email_from_your_tutor'),
      })}
      actions={
        <ActionButton
          disabled={!email}
          isBusy={isBusy}
          kind={complaint ? 'wrong' : isActive ? 'danger' : email ? 'main' : 'idle'}
          label={isActive ? 'stop' : 'activate'}
          onPress={isActive ? () => save('') : activate}
          testID="btn-chaperone"
        />
      }
    >
      {!isActive && <TutorCarousel />}
      <Field
        accessibilityLabel={getDico('email_from_your_tutor')}
        component={InputBordered}
        containerStyle={[styles.field, Boolean(complaint) && styles.wrong]}
        IconStart={<IconEmail color={email ? STYLES.NEUTRAL_BLUE_900 : STYLES.NEUTRAL_BLUE_200} />}
        isClearDataInput
        name="email"
        onChange={noteTyping}
        placeholder={getDico('address_email')}
        testID="input-email"
        textInputProps={{
          editable: !isActive,
          onSubmitEditing: () => void (email && !isBusy && activate()),
        }}
        type="email"
      />
      {complaint ? (
        <View role="alert" style={styles.alert}>
          <PanelPoint sign={<IconAlert color={STYLES.CRIMSON_500} />} text={getDico(complaint)} />
        </View>
      ) : null}
      {isActive && (
        <PanelText size={14}>
          {getDico('stop_sharing_your_conversations_with_your_tutor_click_stop')}
        </PanelText>
      )}
    </Panel>
  );
}

const ChaperoneForm = Form<Values, { initialValues: Values }>({ form: 'TutorChaperoneForm' })(
  Chaperone,
);

/** Names the person to whom the service sends the member's conversations, or ends that. */
export function TutorChaperone() {
  const { getDico } = useDictionary();
  const { uuid, chaperonEmail = '' } = useSelector(selectMe);
  return (
    <Page testID="screen-chaperone" title={getDico('chaperone')}>
      {uuid ? <ChaperoneForm initialValues={{ email: chaperonEmail }} /> : <MissingProfile />}
    </Page>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 0, borderRadius: 1000, backgroundColor: STYLES.WHITE },
  wrong: { borderColor: STYLES.CRIMSON_500 },
  alert: {
    padding: SPACING.SPACE_12,
    borderRadius: SPACING.SPACE_12,
    backgroundColor: STYLES.CRIMSON_050,
  },
});
