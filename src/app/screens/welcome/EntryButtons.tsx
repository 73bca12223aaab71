import { StyleSheet, View } from 'react-native';

import { heightPercentageToDP } from '@/app/helpers/screen';
import { capitalize } from '@/app/helpers/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconLogoutMyProfile } from '@/app/icons/settings';
import type { RouteParams } from '@/app/navigation/routes';
import { LIGHT_COLORS, SPACING } from '@/app/theme';

import { EntryButton } from './EntryButton';
import { useRememberedDevice } from './use-remembered-device';

interface EntryButtonsProps {
  onRegister: () => void;
  onLogIn: (params?: RouteParams['Login']) => void;
}

/** Register and log in; on a device that remembers a member, back in with one tap. */
export function EntryButtons({ onRegister, onLogIn }: EntryButtonsProps) {
  const { getDico } = useDictionary();
  const { isRemembered, isReconnecting, reconnect } = useRememberedDevice();
  return (
    <View style={styles.buttons}>
      {isRemembered ? (
        <>
          <EntryButton
            icon={<IconLogoutMyProfile color={LIGHT_COLORS.WHITE} />}
            isBusy={isReconnecting}
            onPress={reconnect}
            size={16}
            testID="se_reconnect-button"
            text={getDico('se_reconnect')}
          />
          <EntryButton
            look="plain"
            testID="login-button"
            onPress={() => onLogIn({ clickAnotherLoginMethod: true })}
            size={16}
            text={getDico('use_another_login_method')}
          />
        </>
      ) : (
        <>
          <EntryButton
            testID="register-button"
            onPress={onRegister}
            size={16}
            text={capitalize(getDico('i_register'))}
          />
          <EntryButton
            look="outlined"
            testID="login-button"
            onPress={() => onLogIn()}
            size={16}
            text={capitalize(getDico('i_log_in'))}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { alignSelf: 'stretch', gap: SPACING.SPACE_16, marginTop: heightPercentageToDP(6) },
});
