import { StyleSheet } from 'react-native';

import { DefaultHeader, Glyph, Row } from '@/app/components';
import { NotificationButton } from '@/app/components/headers/NotificationButton';
import { useDictionary } from '@/app/hooks';
import { LIGHT_COLORS, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface MessagesHeaderProps {
  hasFilter: boolean;
  onFilterPress: () => void;
}

export function MessagesHeader({ hasFilter, onFilterPress }: MessagesHeaderProps) {
  const { getDico } = useDictionary();
  return (
    <DefaultHeader
      left={null}
      leftTitle
      right={
        <Row style={styles.buttons}>
          <Touchable
            accessibilityLabel={getDico('sort_your_messages')}
            onPress={onFilterPress}
            style={[styles.filter, hasFilter && styles.filtering]}
            testID="filter-btn"
          >
            <Glyph
              color={hasFilter ? LIGHT_COLORS.WHITE : LIGHT_COLORS.NEUTRAL_BLUE_900}
              name="filter-variant"
              size={24}
            />
          </Touchable>
          <NotificationButton />
        </Row>
      }
      title={getDico('messages')}
      titleStyle={styles.title}
    />
  );
}

const styles = StyleSheet.create({
  title: { marginLeft: 0 },
  buttons: { gap: 20 },
  filter: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.SAPPHIRE_400,
  },
  filtering: { backgroundColor: LIGHT_COLORS.GREEN_500 },
});
