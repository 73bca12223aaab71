import { useEffect, useRef } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';

import { checkGoogleApple, displayError, report } from '@dmrdev/valtry';
import { PrimaryText } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { getAppname } from '@/app/constants/brand';
import { isNarrowScreen } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { LogService } from '@/app/service/log-service';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { socialSignIn, type IdentityProvider } from '@/platform/social-sign-in';
import { Touchable } from '@/platform/touchable';

import { PROVIDERS, showsProfile, SIGN_IN_CLIENTS, type SocialService } from './providers';

export interface SocialButtonProps {
  loading?: boolean;
  /** The provider's sign-in has begun, or it has ended without an account. */
  onClickButton?: (isBusy: boolean, service: SocialService | '') => void;
  /** Asks the screen to check the connection first; the sign-in begins when `isCheckedVPN` turns on. */
  onCheckingVPN?: () => void;
  isCheckedVPN?: boolean;
  /** The submit handler of the form that must be in order first. */
  onSubmit?: (next: () => void) => () => void;
  register?: boolean;
  /** The account only proves who the member is. */
  isVerify?: boolean;
  /** Dictionary key, in place of "Continue with …". */
  label?: string;
  customStyle?: StyleProp<ViewStyle>;
}

/**
 * Gets the member's account of an outside service and has our server check it. The answer lies in
 * the slice `checkGoogleApple`, which the screen follows.
 */
export function SocialButton({
  provider,
  loading = false,
  onClickButton,
  onCheckingVPN,
  isCheckedVPN = false,
  onSubmit,
  register,
  isVerify,
  label,
  customStyle,
}: SocialButtonProps & { provider: IdentityProvider }) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const { service, icon: Icon, background, color, signUpEvent, toAccount } = PROVIDERS[provider];
  const name = getDico(PROVIDERS[provider].name);
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);

  function stop(reason?: string) {
    onClickButton?.(false, '');
    if (reason) dispatch(displayError(getDico(reason, { value: name, app_name: getAppname() })));
  }

  async function signIn() {
    onClickButton?.(true, service);
    try {
      const identity = await socialSignIn.signIn(provider, SIGN_IN_CLIENTS);
      // In a browser the screen can be left while the provider's window is open.
      if (!isShown.current) return;
      if (!identity) stop();
      else if (provider === 'facebook' && !showsProfile(identity))
        stop('you_must_give_permission_to_access_data');
      else dispatch(checkGoogleApple(toAccount(identity, register), isVerify));
    } catch (error) {
      report(`signing in with ${provider}`)(error);
      stop('an_error_occurred_while_logging_in_please_try_again');
    }
  }

  function start() {
    if (!onSubmit) return void signIn();
    onSubmit(() => {
      if (register && signUpEvent) void LogService.sendLogAnalyticEvent(signUpEvent);
      void signIn();
    })();
  }

  useOnChange(isCheckedVPN, () => {
    if (isCheckedVPN) start();
  });

  if (!socialSignIn.isAvailable(provider)) return null;
  const text = getDico(label ?? 'continue_with_special_service', { name });
  return (
    <Touchable
      accessibilityLabel={text}
      aria-busy={loading}
      aria-disabled={loading}
      disabled={loading}
      hitSlop={4}
      onPress={onCheckingVPN ?? start}
      style={[styles.button, { backgroundColor: background }, customStyle]}
      testID={`login-${provider}`}
    >
      {loading ? (
        <LoadingMaterialIndicator
          color={color === LIGHT_COLORS.WHITE ? color : LIGHT_COLORS.GREEN_400}
          size={24}
        />
      ) : (
        <>
          <View style={styles.side}>
            <Icon fill={color} height={23} width={23} />
          </View>
          <PrimaryText
            color={color}
            fontFamily={STYLES.FONT_WORKSANS_SB}
            size={14}
            style={styles.label}
            textAlign="center"
          >
            {text}
          </PrimaryText>
          <View style={styles.side} />
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: isNarrowScreen ? SPACING.SPACE_12 : SPACING.SPACE_24,
    borderWidth: 1,
    borderRadius: 1000,
    borderColor: LIGHT_COLORS.NEUTRAL_BLUE_900,
  },
  side: { width: 24, alignItems: 'center' },
  label: { flex: 1 },
});
