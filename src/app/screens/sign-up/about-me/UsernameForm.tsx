import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import {
  checkUsername,
  clearRegistrationState,
  displayError,
  type ApplicationState,
} from '@dmrdev/valtry';
import { TextInput } from '@/app/components/fields/TextInput';
import { PrimaryText } from '@/app/components/text';
import { checkFirstname } from '@/app/helpers/validators';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useRequestDone } from '@/app/hooks/use-request-done';
import { STYLES } from '@/app/theme';
import { hideKeyboard } from '@/platform/keyboard';

import { SignUpStep } from '../SignUpStep';
import { continueButton, useAnswer, useNextStep } from '../steps';

/** The server isn't asked twice about one name. */
const acceptedNames = new Set<string>();

export function UsernameForm() {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const [name = '', setName] = useAnswer<string>('signUpLogin');
  const isChecking = useSelector((state: ApplicationState) => state.checkUsername.isFetching);
  const goOn = useNextStep();
  const [asked, setAsked] = useState('');

  function confirm() {
    // The keyboard's own key comes here, too.
    if (isChecking) return;
    const complaint = checkFirstname(name);
    if (complaint) dispatch(displayError(complaint));
    else if (acceptedNames.has(name)) goOn();
    else {
      setAsked(name);
      dispatch(checkUsername(name));
    }
  }

  useRequestDone('checkUsername', ({ data }) => {
    if (!data?.success) return;
    acceptedNames.add(asked);
    // The member has typed on: that name wasn't checked.
    if (name !== asked) return;
    hideKeyboard();
    dispatch(clearRegistrationState());
    goOn();
  });

  // Greek asks with a semicolon.
  const note = getDico('the_first_name_is_displayed_do_you_prefer_anonymity_opt_for_a_nickname');
  return (
    <SignUpStep
      buttons={[continueButton(confirm, { disabled: !name, loading: isChecking })]}
      enableScrollViewBody
      title="my_name_is"
    >
      <TextInput
        autoComplete="given-name"
        autoCorrect={false}
        clearable
        containerStyle={styles.field}
        onChangeText={setName}
        onSubmitEditing={confirm}
        placeholder={getDico('firstname')}
        placeholderTextColor={STYLES.NEUTRAL_BLUE_700}
        selectionColor={STYLES.GREEN_300}
        style={styles.name}
        testID="input-username"
        value={name}
      />
      <PrimaryText style={styles.note}>{note.replace(/([.?;])\s+/g, '$1\n')}</PrimaryText>
    </SignUpStep>
  );
}

const styles = StyleSheet.create({
  field: { height: 52 },
  name: { fontFamily: STYLES.FONT_WORKSANS_SB, color: STYLES.NEUTRAL_GREEN_800 },
  note: {
    marginTop: 22,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    fontFamily: STYLES.FONT_WORKSANS_M,
    color: STYLES.NEUTRAL_GREEN_800,
  },
});
