/*
 * Shows a bell with the number of unread notifications, and opens the notifications on a press.
 * The count comes from the Redux store. With unread ones, a press first dispatches a request that
 * marks them read, and the screen opens when that request succeeds. A caller's onNotificationPress
 * replaces this whole path.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { onOutcome, readAllNotification, toNumber, type ApplicationState } from '@dmrdev/valtry';
import { IconBell } from '@/app/icons/navigation';
import { LIGHT_COLORS, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { BaseText } from '../text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { NavigationService } from '@/app/navigation/navigation-service';

export interface NotificationButtonProps {
  disabled?: boolean;
  /** In place of opening the notifications. */
  onNotificationPress?: () => void;
  notificationStyle?: StyleProp<ViewStyle>;
  notificationSize?: number;
}

/** The screen that the member sees, also when a window lies over it. */
const readPlace = () => NavigationService.getCurrentNavigator()?.getCurrentRoute()?.key;

/** The bell; unread notifications are marked read before they are shown. */
export function NotificationButton({
  disabled,
  onNotificationPress,
  notificationStyle,
  notificationSize = 20,
}: NotificationButtonProps) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const unread = useSelector((state: ApplicationState) =>
    toNumber(state.statistic.statistic.notifications),
  );
  const open = () => NavigationService.navigate('Notifications');

  function openNotifications() {
    // With nothing to mark as read there is no request to wait for.
    if (!unread) return open();
    // Remembers the route at the moment of the press, for comparison when the answer arrives.
    const place = readPlace();
    const request = readAllNotification();
    // Attached before the dispatch, so that the outcome can't come before there is a callback for
    // it. After an error the member stays on the present screen.
    onOutcome(request, (error) => {
      // Whoever has gone on since mustn't be pulled away.
      if (!error && place === readPlace() && !NavigationService.getHasModal()) open();
    });
    dispatch(request);
  }

  // The spoken label carries the count: 3 unread adds ", 3" to the name, while 0 becomes an empty
  // list that flat() removes, leaving the name alone. The badge shows 99 as it is and 100 as
  // "99+".
  return (
    <Touchable
      accessibilityLabel={[getDico('notifications'), unread || []].flat().join(', ')}
      disabled={disabled}
      hitSlop={10}
      onPress={onNotificationPress ?? openNotifications}
      style={[styles.button, notificationStyle]}
      testID="notification-btn"
    >
      <IconBell size={notificationSize} />
      {unread > 0 && (
        <View style={[styles.badge, { left: notificationSize / 2 + EDGE }]}>
          <BaseText style={styles.count}>{unread > 99 ? '99+' : unread}</BaseText>
        </View>
      )}
    </Touchable>
  );
}

/**
 * Used in the padding and again in the badge's place, so the badge keeps its position on the bell
 * if this changes: a bell of 20 puts it at 20 / 2 + 2 = 12 from the left.
 */
const EDGE = 2;

/**
 * The negative margin cancels the padding, so the button takes up no more room than the bell. At
 * the default size the touch area is 20 + 2 * 2 + 2 * 10 = 44.
 */
const styles = StyleSheet.create({
  // With the wider touch area as large as a thumb needs.
  button: { padding: EDGE, margin: -EDGE },
  badge: {
    position: 'absolute',
    top: EDGE - 6,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.GRENADE_500,
  },
  count: {
    fontSize: 12,
    lineHeight: 16,
    fontFamily: STYLES.FONT_WORKSANS_SB,
    color: LIGHT_COLORS.WHITE,
  },
});
