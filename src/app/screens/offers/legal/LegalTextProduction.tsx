import { StyleSheet, View } from 'react-native';

import { isIos } from '@/app/helpers/screen';
import { IconCircleLegalProduction } from '@/app/icons/navigation';
import { SPACING, STYLES } from '@/app/theme';

import { OpenBrowerPrivacy, type ProductKind } from './OpenBrowerPrivacy';

/** The small print of a product's sheet. That of super invitations has a dialog to itself. */
export function LegalTextProduction({ nameProduction }: { nameProduction: ProductKind }) {
  const standsAlone = nameProduction === 'SUPER_INVITATION';
  return (
    <View style={styles.row}>
      {!standsAlone && <IconCircleLegalProduction />}
      <OpenBrowerPrivacy
        customLinkStyle={styles.link}
        customStyleText={[styles.text, standsAlone && styles.large]}
        nameProduction={nameProduction}
        openFromModal={isIos}
        styleWrap={styles.block}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.SPACE_4, paddingVertical: SPACING.SPACE_16 },
  block: { flex: 1 },
  text: {
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'left',
    fontFamily: STYLES.FONT_WORKSANS_R,
    color: STYLES.NEUTRAL_BLUE_900,
  },
  large: { fontSize: 16, lineHeight: 22 },
  link: { fontFamily: STYLES.FONT_WORKSANS_SB },
});
