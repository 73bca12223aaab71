import { StyleSheet, View } from 'react-native';

import { Span } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconHelp } from '@/app/icons/navigation';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import type { SectionLabel } from './sections';

interface ThreadSectionHeaderProps {
  section: SectionLabel;
  onExplainSuper: () => void;
}

export function ThreadSectionHeader({ section, onExplainSuper }: ThreadSectionHeaderProps) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.row}>
      <Span
        accessibilityRole="header"
        color={STYLES.NEUTRAL_BLUE_700}
        fontFamily={STYLES.FONT_WORKSANS_SB}
        size={section.isSuper ? 14 : 12}
        textTransform={section.isSuper ? 'none' : 'uppercase'}
      >
        {section.label}
      </Span>
      {section.isSuper && (
        <Touchable
          accessibilityLabel={getDico('description_super_invitation_1_on_tab_chat')}
          hitSlop={20}
          onPress={onExplainSuper}
        >
          <IconHelp height={17} isFullBackground width={17} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, paddingBottom: 8 },
});
