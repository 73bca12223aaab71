import { ScrollView, StyleSheet, View } from 'react-native';

import { BaseText, CardButton, PrimaryText } from '@/app/components';
import { selvaneAppLink } from '@/app/constants';
import { useDictionary } from '@/app/hooks';
import { LogoSelvaneByVindara } from '@/app/icons';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { links } from '@/platform/links';

const app_name = 'Selvane';

async function openStore() {
  if (await links.canOpen(selvaneAppLink)) await links.open(selvaneAppLink);
}

/** Sends the members of Vindara over to Selvane's app. There is no way past it. */
export function ForceSelvane() {
  const { getDico } = useDictionary();
  return (
    <View style={styles.page}>
      <View style={styles.band}>
        <LogoSelvaneByVindara />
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
        onPress={openStore}
        style={styles.button}
        testID="btn-download-selvane"
        text={`🚀 ${getDico('i_download_app', { app_name })}`}
        textStyle={styles.capitals}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE },
  band: {
    alignItems: 'center',
    paddingVertical: SPACING.SPACE_48,
    backgroundColor: LIGHT_COLORS.GREEN_400,
  },
  words: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: SPACING.SPACE_24,
    padding: SPACING.SPACE_24,
  },
  title: {
    fontSize: 26,
    lineHeight: 34,
    textAlign: 'center',
    fontFamily: STYLES.FONT_RECIFEDISPLAY_SB,
  },
  brand: { color: LIGHT_COLORS.GREEN_400 },
  text: { lineHeight: 24, textAlign: 'center' },
  button: { margin: SPACING.SPACE_24 },
  capitals: { textTransform: 'uppercase' },
});
