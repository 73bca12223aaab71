import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { DefaultHeader, FilterButton, Row } from '@/app/components';
import { useDictionary } from '@/app/hooks';
import { IconSettingProfile } from '@/app/icons';
import type { Navigation } from '@/app/navigation';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface NotificationsHeaderProps {
  hasFilter: boolean;
  onFilterPress: () => void;
}

export function NotificationsHeader({ hasFilter, onFilterPress }: NotificationsHeaderProps) {
  const { getDico } = useDictionary();
  const navigation = useNavigation<Navigation>();
  return (
    <DefaultHeader
      leftTitle
      right={
        <Row style={styles.buttons}>
          <FilterButton isActive={hasFilter} onPress={onFilterPress} />
          <Touchable
            accessibilityLabel={getDico('settings')}
            hitSlop={12}
            onPress={() => navigation.navigate('SettingNotification')}
            testID="notification-settings"
          >
            <IconSettingProfile />
          </Touchable>
        </Row>
      }
      title={getDico('notifications')}
      titleStyle={styles.title}
    />
  );
}

const styles = StyleSheet.create({
  buttons: { gap: SPACING.SPACE_16 },
  title: { fontSize: 20, fontFamily: STYLES.FONT_RECIFEDISPLAY_SB },
});
