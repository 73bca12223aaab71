/*
 * Edits the member's first name, which the profile may have locked. displayUpdateFirstname decides
 * between two faces of the same screen: an open field with a save button that can be used, or a
 * read-only field with a link that opens the explanation. The form wrapper holds the typed value,
 * and the store holds the saved name it is compared with.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { displayError, selectMe, updateFirstname } from '@dmrdev/valtry';
import { MissingProfile } from '@/app/components/failure/MissingProfile';
import { InputBordered } from '@/app/components/fields/InputBordered';
import { PanelText } from '@/app/components/frames/Panel';
import { Step } from '@/app/components/frames/Step';
import { Span } from '@/app/components/text';
import { Field } from '@/app/forms/Field';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { checkFirstname } from '@/app/helpers/validators';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnValue } from '@/app/hooks/use-on-change';
import { useOwnRequest } from '@/app/hooks/use-own-request';
import { IconAlert } from '@/app/icons/navigation';
import type { ScreenProps } from '@/app/navigation/routes';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { Page } from '../Page';
import { WhyOnlyOnce } from './WhyOnlyOnce';

type Values = { firstname: string };
type Props = ScreenProps<'ChangeFirstname'>;

/**
 * Gets the navigation from the route and the typed values from the form, both passed on by the
 * wrapper below.
 */
function Firstname({ navigation, values, initialize, initialized }: Props & FormProps<Values>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const { uuid, name = '', displayUpdateFirstname: isEditable } = useSelector(selectMe);
  const { send, isBusy } = useOwnRequest('updatedFirstname');
  const [isExplained, setIsExplained] = useState(false);
  const { firstname = '' } = values;
  // Puts the saved name in the field as soon as there is one. The test of initialized keeps a
  // later change of the profile from replacing what the member has typed.
  useOnValue(name, () => name && !initialized && initialize({ firstname: name }));

  // Needs a name that is filled in, allowed and new. With 'Sara' saved, an empty field or 'Sara'
  // gives false, and 'Sarah' gives true if the name may still be edited.
  const canSave = Boolean(firstname && isEditable && firstname !== name);

  async function save() {
    // checkFirstname returns the key of a complaint, or something falsy when the name will do. It
    // runs on saving, so the member is not corrected while typing, and a complaint means that no
    // request is sent.
    const complaint = checkFirstname(firstname);
    if (complaint) return dispatch(displayError(complaint));
    const { error } = await send(updateFirstname(firstname));
    // After an error the screen stays, with the typed name in place. The focus is checked because
    // the member may have left during the request.
    if (!error && navigation.isFocused()) navigation.goBack();
  }

  if (!uuid)
    return (
      <Page title={getDico('firstname')}>
        <MissingProfile />
      </Page>
    );
  return (
    <Step
      buttons={[
        {
          type: 'primary',
          title: 'to_register',
          testID: 'btn-save-pseudo',
          disabled: !canSave,
          loading: isBusy,
          onPress: save,
        },
      ]}
      enableScrollViewBody
      onBack={() => navigation.goBack()}
      styleBody={styles.body}
      title={getDico('my_name_is')}
      titleScreen="firstname"
    >
      <Field
        accessibilityLabel={getDico('firstname')}
        bgActiveColorIconClose={STYLES.GREEN_500}
        component={InputBordered}
        containerStyle={[styles.field, !isEditable && styles.locked]}
        focusBorderColor={STYLES.NEUTRAL_BLUE_900}
        isClearDataInput={isEditable}
        name="firstname"
        placeholder={getDico('add_your_first_name')}
        sizeIconClose={13.5}
        testID="input-pseudo"
        textColor={isEditable ? STYLES.NEUTRAL_BLUE_900 : STYLES.NEUTRAL_BLUE_700}
        textInputProps={{
          editable: Boolean(isEditable),
          // The return key bypasses the button, so it has to test for itself that saving is
          // possible and that no request is under way.
          onSubmitEditing: () => void (canSave && !isBusy && save()),
        }}
      />
      {isEditable ? (
        <PanelText size={13}>{getDico('description_edit_108_my_profile')}</PanelText>
      ) : (
        <Touchable
          onPress={() => setIsExplained(true)}
          style={styles.why}
          testID="btn-deactive-username"
        >
          <IconAlert color={STYLES.NEUTRAL_BLUE_700} />
          <Span textDecorationLine="underline">{getDico('you_already_changed_it_once')}</Span>
        </Touchable>
      )}
      <WhyOnlyOnce onDismiss={() => setIsExplained(false)} visible={isExplained} />
    </Step>
  );
}

/**
 * Takes no validate function, unlike the email and password forms; the check of the name is part
 * of save.
 */
export const ChangeFirstname = Form<Values, Props>({ form: 'ChangeFirstnameForm' })(Firstname);

/**
 * A radius far above half the field's height gives it fully round ends.
 */
const styles = StyleSheet.create({
  body: { padding: SPACING.SPACE_32 },
  field: { borderRadius: 1000 },
  locked: { backgroundColor: STYLES.NEUTRAL_GREEN_050 },
  why: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_8,
    minHeight: 40,
  },
});
