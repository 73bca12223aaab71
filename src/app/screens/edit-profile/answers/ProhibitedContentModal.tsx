import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/app/components/Glyph';
import { CenterInfoModal } from '@/app/components/modals/shells/CenterInfoModal';
import { PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

const PROHIBITED = ['vulgar_remarks', 'racist_content_or_discriminatory', 'personal_details'];

export function ProhibitedContentModal(window: { visible: boolean; onDismiss: () => void }) {
  const { getDico } = useDictionary();
  return (
    <CenterInfoModal
      {...window}
      contentContainerStyle={styles.list}
      hiddenIconClose
      title={getDico('prohibited_content')}
    >
      {PROHIBITED.map((key) => (
        <View key={key} style={styles.line}>
          <Glyph color={STYLES.CRIMSON_600} name="closecircle" size={26} />
          <PrimaryText size={14} style={styles.text}>
            {getDico(key)}
          </PrimaryText>
        </View>
      ))}
      <PrimaryText fontStyle="italic" size={11}>
        {getDico('reportable_content_may_result_in_sanctions_ranging')}.
      </PrimaryText>
    </CenterInfoModal>
  );
}

const styles = StyleSheet.create({
  list: { alignItems: 'stretch', gap: SPACING.SPACE_16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACE_12 },
  text: { flex: 1 },
});
