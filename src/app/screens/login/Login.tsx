/*
 * Shows the sign-in screen: buttons of outside services, a phone or e-mail choice that opens the
 * password sheet, and ways to sign up, go back or get help. The state loginType decides whether
 * the sheet is open and which login it asks for. What the member submits goes from the sheet to
 * signIn, whose outcome comes back through onRefused and onError. The screen owns the error text
 * and the phone country, so that both can be reset whenever the sheet opens or closes.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';

import { displayError, report } from '@dmrdev/valtry';
import { CustomStatusBar } from '@/app/components/CustomStatusBar';
import { TextWithLinks } from '@/app/components/rich-text/TextWithLinks';
import { PrimaryText } from '@/app/components/text';
import { HELP_CENTRE } from '@/app/constants/links';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { usePhoneCountry } from '@/app/hooks/use-phone-country';
import { IconLogoNoText } from '@/app/icons/brand';
import { IconHelp } from '@/app/icons/navigation';
import type { ScreenProps } from '@/app/navigation/routes';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';

import { EntryButton } from '../welcome/EntryButton';
import type { LoginType, LoginValues } from './credentials';
import { readLastLogin } from './last-login';
import { PasswordSheet } from './PasswordSheet';
import { SocialButtons } from './social/SocialButtons';
import { useSignIn } from './use-sign-in';
import { useSocialSignIn } from './use-social-sign-in';

const refusal = { referrer: 'signin' } as const;

/**
 * Undefined until the storage has answered, and still so when nothing was kept or the read failed,
 * so its users must cope without it. The empty dependency list means one read for each mounting of
 * the screen.
 */
function useLastLogin() {
  const [lastLogin, setLastLogin] = useState<LoginValues>();
  useEffect(() => {
    readLastLogin().then(setLastLogin).catch(report('reading the last login'));
  }, []);
  return lastLogin;
}

export function Login({ navigation, route }: ScreenProps<'Login'>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const { bottom, top } = useSafeAreaInsets();
  const [loginType, setLoginType] = useState<LoginType | null>(null);
  const [error, setError] = useState('');
  const lastLogin = useLastLogin();
  // The first render comes before the storage has answered, hence the optional chaining. The
  // country is taken from the remembered number, if there is one.
  const phoneCountry = usePhoneCountry({
    last: lastLogin?.phone_number?.countryCode,
    isShown: loginType === 'PHONE_NUMBER',
  });

  // Here replace takes Login off the stack, so going back from VPN does not return to it. The
  // refusal of a password sign-in below uses navigate and leaves Login underneath.
  const social = useSocialSignIn(() => navigation.replace('VPN', refusal));
  const { isSigningIn, signIn } = useSignIn({
    onEnd: social.stop,
    // The sheet is closed before leaving, since Login stays on the stack and would otherwise still
    // have it open on return.
    onRefused() {
      setLoginType(null);
      navigation.navigate('VPN', refusal);
    },
    // With the sheet open the reason is shown inside the form. Without it the form's text would
    // not be seen, so the reason is dispatched with displayError.
    onError: (reason) => (loginType ? setError(reason) : dispatch(displayError(reason))),
  });

  // Null closes the sheet. Clearing the error and the chosen country each time keeps a message or
  // a pick made in the last form from turning up in the next one.
  function open(type: LoginType | null) {
    setError('');
    phoneCountry.choose(undefined);
    setLoginType(type);
  }

  // When Login is the first screen of its stack there is nothing to go back to, so Home is opened.
  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : navigation.navigate('Home'));

  // Either kind of sign-in locks the two password buttons while it runs.
  const isBusy = isSigningIn || social.isBusy;
  const passwordWays = [
    { type: 'PHONE_NUMBER', label: 'login-phone', text: 'continue_with_a_phone_number' },
    { type: 'EMAIL', label: 'login-email', text: 'continue_with_my_email' },
  ] as const;

  return (
    <CustomStatusBar barStyle="light" propsSafeAreaProvider={{ style: styles.screen }}>
      <ScrollView
        testID="login-scroll-view"
        contentContainerStyle={[
          styles.content,
          { paddingTop: top + SPACING.SPACE_24, paddingBottom: bottom + SPACING.SPACE_24 },
        ]}
      >
        <View style={styles.head}>
          <IconLogoNoText color={LIGHT_COLORS.WHITE} height={56} width={56} />
          <PrimaryText
            accessibilityRole="header"
            aria-level={1}
            color={LIGHT_COLORS.WHITE}
            fontFamily={STYLES.FONT_RECIFEDISPLAY_SB}
            size={26}
            textAlign="center"
          >
            {getDico('i_have_account')}
          </PrimaryText>
        </View>
        <SocialButtons propsFor={social.propsFor} />
        {passwordWays.map(({ type, label, text }) => (
          <EntryButton
            key={type}
            disabled={isBusy}
            testID={label}
            onPress={() => open(type)}
            text={capitalize(getDico(text))}
          />
        ))}
        {route.params?.clickAnotherLoginMethod ? (
          <View style={styles.noAccount}>
            <PrimaryText color={LIGHT_COLORS.WHITE} size={14} textAlign="center">
              {getDico('you_dont_have_an_account_yet')}
            </PrimaryText>
            <EntryButton
              look="plain"
              testID="create-account"
              onPress={() => navigation.navigate('EntityForm')}
              text={getDico('create_an_account')}
            />
          </View>
        ) : (
          <EntryButton
            look="plain"
            testID="back"
            onPress={goBack}
            text={capitalize(getDico('back'))}
          />
        )}
        <View style={styles.help}>
          <IconHelp fill={LIGHT_COLORS.WHITE} />
          <TextWithLinks
            color={LIGHT_COLORS.WHITE}
            onPressLinks={[
              () => void openLinkInappbrowser(HELP_CENTRE),
              () => navigation.navigate('Contact'),
            ]}
            size={12}
            style={styles.helpText}
            text={getDico('need_help_or_contact_us_for_any_assistance')}
          />
        </View>
      </ScrollView>
      <PasswordSheet
        error={error}
        initialValues={lastLogin}
        isSigningIn={isSigningIn}
        loginType={loginType}
        onDismiss={() => open(null)}
        onError={setError}
        onForgotPassword={(params) => {
          void LogService.sendLogAnalyticEvent(ANALYTIC_EVENTS.CLICK_FORGOT_PASSWORD_FROM_LOGIN);
          // The form has built params before this call, so clearing the chosen country here does
          // not take it away from ForgotPassword.
          open(null);
          navigation.navigate('ForgotPassword', params);
        }}
        onRegister={() => {
          open(null);
          navigation.navigate('EntityForm');
        }}
        onSubmit={(...login) => {
          // Cleared first, so that a reason reported by signIn is not wiped out again.
          setError('');
          signIn(...login);
        }}
        phoneCountry={phoneCountry}
      />
    </CustomStatusBar>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: LIGHT_COLORS.SEA_700 },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: SPACING.SPACE_12,
    paddingHorizontal: SPACING.SPACE_24,
  },
  head: { alignItems: 'center', gap: SPACING.SPACE_16, marginBottom: SPACING.SPACE_24 },
  noAccount: { marginTop: SPACING.SPACE_8 },
  help: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACE_8,
    marginTop: SPACING.SPACE_16,
  },
  helpText: { flex: 1 },
});
