import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';

import { displayError } from '@dmrdev/valtry';
import { CustomStatusBar } from '@/app/components/CustomStatusBar';
import { Settling } from '@/app/components/frames/Settling';
import { StepButton } from '@/app/components/frames/StepButton';
import { trackingSignup } from '@/app/components/hocs/tracking-signup';
import { PrimaryText } from '@/app/components/text';
import { Form } from '@/app/forms/Form';
import type { FormProps } from '@/app/forms/types';
import { heightPercentageToDP, isIos, isNarrowScreen } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconLogoNoText } from '@/app/icons/brand';
import type { ScreenProps } from '@/app/navigation/routes';
import {
  AppleButtonSignin,
  FacebookButtonSignin,
  GoogleButtonSignin,
} from '@/app/screens/login/social/buttons';
import { SPACING, STYLES } from '@/app/theme';

import { SIGN_UP_FORM, useAnswer, useHideComplaint } from '../steps';
import { PolicyBoxes } from './PolicyBoxes';
import { useAccountCreation } from './use-account-creation';

type Agreements = { signUpAcceptPolicy: boolean; signUpAcceptUse: boolean };
type Props = ScreenProps<'GoogleApplePage'> & { trackingOtherLib: () => Promise<void> };

const validate = ({ signUpAcceptPolicy, signUpAcceptUse }: Partial<Agreements>) => ({
  signUpAcceptPolicy: signUpAcceptPolicy ? '' : 'cgu_required',
  signUpAcceptUse: signUpAcceptUse ? '' : 'convention_privacy_required',
});

function AccountPage({
  navigation,
  handleSubmit,
  trackingOtherLib,
}: Props & FormProps<Agreements>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const { isBusy, propsFor } = useAccountCreation(() => void trackingOtherLib());
  const [name] = useAnswer<string>('signUpLogin');
  const hideComplaint = useHideComplaint();

  function begin(signIn: () => void) {
    hideComplaint();
    // A refused connection or a sign-in that was called off leaves no answers to register.
    if (!name) navigation.popTo('EntityForm');
    else if (!isBusy) signIn();
  }
  const onSubmit = (signIn: () => void) =>
    handleSubmit(
      () => begin(signIn),
      (errors) => dispatch(displayError(errors.signUpAcceptPolicy ?? errors.signUpAcceptUse ?? '')),
    );

  return (
    <CustomStatusBar disableOnIos>
      <Settling>
        <SafeAreaView style={styles.page} testID="step-GoogleApplePage">
          <ScrollView contentContainerStyle={styles.content}>
            <View style={styles.head}>
              <IconLogoNoText color={STYLES.GREEN_500} />
              <PrimaryText
                accessibilityRole="header"
                aria-level={1}
                fontFamily={STYLES.FONT_RECIFEDISPLAY_SB}
                size={32}
              >
                {getDico('welcome')}
              </PrimaryText>
              <PrimaryText lineHeight={20} size={14} textAlign="center">
                {getDico('register_to_keep_all_your_information')}
              </PrimaryText>
            </View>
            <View style={styles.buttons}>
              <GoogleButtonSignin {...propsFor('gmail')} onSubmit={onSubmit} />
              {isIos && <AppleButtonSignin {...propsFor('apple')} onSubmit={onSubmit} />}
              <FacebookButtonSignin {...propsFor('facebook')} onSubmit={onSubmit} />
              <StepButton
                disabled={isBusy}
                onPress={() => navigation.goBack()}
                testID="back"
                title="back"
                type="secondary"
              />
            </View>
            <PolicyBoxes />
          </ScrollView>
        </SafeAreaView>
      </Settling>
    </CustomStatusBar>
  );
}

/** Where the account comes into being, from an outside account and the answers so far. */
export const SocialAuth = trackingSignup()<ScreenProps<'GoogleApplePage'>>(
  Form<Agreements, Props>({ form: SIGN_UP_FORM, validate, destroyOnUnmount: false })(AccountPage),
);

/** A small phone has to show the two boxes too, without which no button leads on. */
const ROOM = isNarrowScreen ? SPACING.SPACE_8 : SPACING.SPACE_32;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.NEUTRAL_BLUE_000 },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: ROOM,
    paddingVertical: ROOM,
    paddingHorizontal: isNarrowScreen ? SPACING.SPACE_24 : SPACING.SPACE_32,
  },
  head: {
    alignItems: 'center',
    gap: SPACING.SPACE_12,
    marginBottom: isNarrowScreen ? ROOM : heightPercentageToDP(10) - ROOM,
  },
  buttons: { gap: SPACING.SPACE_12 },
});
