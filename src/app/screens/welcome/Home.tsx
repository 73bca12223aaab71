import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DoubleClickButton } from '@/app/components/buttons/DoubleClickButton';
import { CustomStatusBar } from '@/app/components/CustomStatusBar';
import { TextWithLinks } from '@/app/components/rich-text/TextWithLinks';
import { PrimaryText } from '@/app/components/text';
import { isSelvane } from '@/app/constants/brand';
import { CONSTANTS, URL_BACKGROUND_HOME } from '@/app/constants/links';
import { heightPercentageToDP, isIos } from '@/app/helpers/screen';
import { insertLanguageInUrl } from '@/app/helpers/text';
import { useAppState } from '@/app/hooks/app-state';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import { LogoSelvane, NewWhiteLogoApp } from '@/app/icons/brand';
import type { RouteParams, ScreenProps } from '@/app/navigation/routes';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';
import { settings } from '@/platform/settings';
import { BackgroundVideo } from '@/platform/video';

import { cleanLocalStorageBeforeLoginSignup } from '@/app/service/log-out';
import { EntryButtons } from './EntryButtons';
import { LanguageButton } from './LanguageButton';
import { useVisitorLanguage } from './use-language';

const { LINK_CGU, LINK_CGU_SELVANE, LINK_PRIVACY, LINK_PRIVACY_SELVANE } = CONSTANTS;

const TOP = heightPercentageToDP(isIos ? 8 : 6);

const Logo = isSelvane ? LogoSelvane : NewWhiteLogoApp;

/** The first screen of a visitor. */
export function Home({ navigation }: ScreenProps<'Home'>) {
  const { getDico } = useDictionary();
  const { bottom, top } = useSafeAreaInsets();
  const locale = useLocale();
  const isActive = useAppState() === 'active';
  const isPlaying = useIsFocused() && isActive;
  useVisitorLanguage();

  const openPage = (french: string, international: string) => () =>
    void openLinkInappbrowser(isSelvane ? insertLanguageInUrl(international, locale) : french);

  function register() {
    void cleanLocalStorageBeforeLoginSignup();
    navigation.navigate('EntityForm');
  }

  function logIn(params?: RouteParams['Login']) {
    void cleanLocalStorageBeforeLoginSignup();
    navigation.navigate('Login', params);
  }

  return (
    <CustomStatusBar barStyle="light" propsSafeAreaProvider={{ style: styles.screen }}>
      <BackgroundVideo isPlaying={isPlaying} style={styles.fill} uri={URL_BACKGROUND_HOME} />
      <ScrollView
        bounces={false}
        contentContainerStyle={[
          styles.content,
          { paddingTop: Math.max(top, TOP), paddingBottom: bottom || 27 },
        ]}
        style={[styles.fill, styles.tint]}
      >
        <View style={styles.language}>{isSelvane && <LanguageButton />}</View>
        <View style={styles.middle}>
          <Logo color={LIGHT_COLORS.WHITE} style={styles.logo} />
          <PrimaryText
            accessibilityRole="header"
            aria-level={1}
            color={LIGHT_COLORS.WHITE}
            fontFamily={STYLES.FONT_RECIFEDISPLAY_SB}
            lineHeight={34}
            size={28}
            testID="text-home-title"
            textAlign="center"
          >
            {getDico('title_home')}
          </PrimaryText>
          <EntryButtons onLogIn={logIn} onRegister={register} />
        </View>
        <TextWithLinks
          color={LIGHT_COLORS.WHITE}
          lineHeight={18}
          onPressLinks={[
            openPage(LINK_CGU, LINK_CGU_SELVANE),
            openPage(LINK_PRIVACY, LINK_PRIVACY_SELVANE),
          ]}
          size={12}
          text={getDico(
            'continuing_accept_general_conditions_and_our_privacy_policy_we_protect_your_data',
          )}
          textAlign="center"
        />
      </ScrollView>
      {settings.developerPage === 'on' && (
        <DoubleClickButton onPress={() => navigation.navigate('Secret')} testID="secretBtn" />
      )}
    </CustomStatusBar>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: LIGHT_COLORS.SEA_700 },
  fill: StyleSheet.absoluteFill,
  tint: { backgroundColor: 'rgba(25, 45, 51, 0.75)' },
  content: { flexGrow: 1, gap: SPACING.SPACE_16, paddingHorizontal: SPACING.SPACE_24 },
  // The French brand has the same place without it.
  language: { minHeight: 36 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { marginBottom: isSelvane ? 0 : SPACING.SPACE_24 },
});
