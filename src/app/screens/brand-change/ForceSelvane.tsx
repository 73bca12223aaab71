import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { BaseText, PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { LogoSelvaneByVindara } from '@/app/icons/brand';
import { openStore } from '@/app/navigation/app-store';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';

const app_name = 'Selvane';

/** Sends the members of Vindara over to Selvane's app. There is no way past it. */
export function ForceSelvane() {
  const { getDico } = useDictionary();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      {/* Its colour goes on under the status bar. */}
      <View style={[styles.band, { marginTop: -top, paddingTop: top + SPACING.SPACE_32 }]}>
        <LogoSelvaneByVindara height={82} viewBox="0 0 329 113" width={240} />
      </View>
      <ScrollView contentContainerStyle={styles.words}>
        <PrimaryText accessibilityRole="header" style={styles.title}>
          <BaseText style={styles.brand}>Vindara</BaseText> {getDico('app_change_name')}
          {'\n'}
          {getDico('and_become')} <BaseText style={styles.brand}>{app_name}</BaseText>
        </PrimaryText>
        <PrimaryText style={styles.text}>
          {getDico('international_expansion_app_change', { app_name })}
        </PrimaryText>
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_SB} style={styles.text}>
          {getDico('your_experience_service_remain')}
        </PrimaryText>
        <PrimaryText style={styles.text}>
          {getDico('download_application')} {app_name} {getDico('and_login_with_usual_credentials')}
        </PrimaryText>
      </ScrollView>
      <CardButton
        onPress={() => void openStore({ ofSelvane: true })}
        style={styles.button}
        testID="btn-download-selvane"
        text={`🚀 ${getDico('i_download_app', { app_name })}`}
        textStyle={styles.capitals}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  band: {
    alignItems: 'center',
    paddingBottom: SPACING.SPACE_32,
    backgroundColor: LIGHT_COLORS.GREEN_400,
  },
  words: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: SPACING.SPACE_24,
    padding: SPACING.SPACE_24,
  },
  title: {
    fontSize: 24,
    lineHeight: 32,
    textAlign: 'center',
    fontFamily: STYLES.FONT_RECIFEDISPLAY_SB,
  },
  brand: { color: LIGHT_COLORS.GREEN_400 },
  text: { lineHeight: 24, textAlign: 'center' },
  button: { margin: SPACING.SPACE_24 },
  capitals: { textTransform: 'uppercase' },
});
