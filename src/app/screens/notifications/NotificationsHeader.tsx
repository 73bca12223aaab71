/*
 * Draws the header above the notifications, with the title on the left and two buttons on the
 * right. The parent holds the filter and decides what its button does; the way to the notification
 * settings is handled here.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { FilterButton } from '@/app/components/buttons/FilterButton';
import { Row } from '@/app/components/containers';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { responsiveFontWidth } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconSettingProfile } from '@/app/icons/photos';
import type { Navigation } from '@/app/navigation/routes';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface NotificationsHeaderProps {
  hasFilter: boolean;
  onFilterPress: () => void;
}

export function NotificationsHeader({ hasFilter, onFilterPress }: NotificationsHeaderProps) {
  const { getDico } = useDictionary();
  const navigation = useNavigation<Navigation>();
  // The settings icon has no text of its own, so its label names it for screen readers, and
  // hitSlop extends the touch area by 12 on each side.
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

/**
 * The title takes the smaller of two sizes: if the screen's width gives 17 it is 17, and if it
 * gives 23 it stays at 20.
 */
const styles = StyleSheet.create({
  buttons: { gap: SPACING.SPACE_12 },
  // In some languages it is one long word, which must leave room for the buttons on a small phone.
  title: {
    minWidth: 0,
    marginLeft: SPACING.SPACE_8,
    fontSize: Math.min(20, responsiveFontWidth(5.2)),
    fontFamily: STYLES.FONT_RECIFEDISPLAY_SB,
  },
});
