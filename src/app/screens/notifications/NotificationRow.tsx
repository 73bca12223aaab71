/*
 * Draws one notification as a row: the sender's portrait or the app's icon, the text, and a menu
 * where the rules grant one. A press marks an unread entry as read, then leads to the account tab,
 * the offers or the sender's profile. The viewer's premium state decides the blur, the form of the
 * name and the presence of the menu.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';

import { readNotification, type ApplicationState, type Notification } from '@dmrdev/valtry';
import { IconInCircleBox, Row } from '@/app/components/containers';
import { Avatar } from '@/app/components/portraits/Avatar';
import { atSize } from '@/app/helpers/at-size';
import { needsPass, type Viewer } from '@/app/hooks/use-viewer';
import { IconAppMyProfile } from '@/app/icons/brand';
import type { Navigation } from '@/app/navigation/routes';
import { openOffers, openTab } from '@/app/navigation/shortcuts';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { NotificationMenu } from './NotificationMenu';
import { NotificationText } from './NotificationText';
import { hasMenu } from './row-rules';
import { getWording } from './wording';

/**
 * Shared by the portrait and the icon that replaces it, so the texts line up from row to row.
 */
const FACE = 40;

interface NotificationRowProps {
  item: Notification;
  viewer: Viewer;
  /** Another row may be under the thumb than a moment ago. */
  isMoving: boolean;
}

export function NotificationRow({ item, viewer, isMoving }: NotificationRowProps) {
  // The state is needed at the moment of a press, so the row takes the store itself and is not
  // redrawn when the state changes.
  const store = useStore<ApplicationState>();
  const navigation = useNavigation<Navigation>();
  const { from } = item;

  function open() {
    const state = store.getState();
    if (!item.isRead)
      store.dispatch(
        readNotification({
          id: item.id ?? 0,
          fromId: from?.uuid ?? 0,
          toId: state.sharedInfo.uuid ?? 0,
          objectId: item.object_id,
          notificationType: item.kind ?? '',
          subType: item.child_kind,
        }),
      );
    // The order counts. An entry without a sender uuid leads to the member's own tab even if he
    // lacks a pass; the pass matters just for looking at someone else.
    if (!from?.uuid) openTab('MyAccount');
    else if (needsPass(viewer)) openOffers(state);
    else navigation.navigate('Profile', { uuid: from.uuid, guest: from });
  }

  // The menu stands beside the touchable, not inside it, so pressing the dots does not open the
  // entry.
  return (
    <Row style={[styles.row, !item.isRead && styles.unread]}>
      <Touchable
        disabled={isMoving}
        onPress={open}
        style={styles.entry}
        testID={getWording(item).testID ?? 'notification-row-item'}
      >
        {from ? (
          <Avatar
            blurRadius={viewer.isPremium ? 0 : 6}
            borderRadius={FACE / 2}
            entity={viewer.isMan ? 2 : 1}
            isHijab={from.isHijab}
            size={FACE}
            thumbnail={atSize(from.thumbnail, FACE)}
          />
        ) : (
          <IconInCircleBox color={STYLES.SAPPHIRE_400} size={FACE} testID="vindara-icon">
            <IconAppMyProfile color={STYLES.NEUTRAL_BLUE_900} height={24} width={24} />
          </IconInCircleBox>
        )}
        <NotificationText isPremium={viewer.isPremium} item={item} />
      </Touchable>
      {hasMenu(item, viewer.isPremium) && <NotificationMenu isMan={viewer.isMan} item={item} />}
    </Row>
  );
}

/**
 * The vertical padding belongs to the entry, so the space above and below the text takes the press
 * too.
 */
const styles = StyleSheet.create({
  row: { gap: SPACING.SPACE_12, paddingHorizontal: SPACING.SPACE_24 },
  unread: { backgroundColor: STYLES.SAPPHIRE_100 },
  entry: {
    flex: 1,
    flexDirection: 'row',
    gap: SPACING.SPACE_12,
    paddingVertical: SPACING.SPACE_12,
  },
});
