import { StyleSheet, View } from 'react-native';

import { MAN, WOMAN, type Message } from '@dmrdev/valtry';
import { SwipeToDelete } from '@/app/components/lists/SwipeToDelete';
import { Avatar } from '@/app/components/portraits/Avatar';
import { BaseText } from '@/app/components/text';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import { useToday } from '@/app/hooks/use-today';
import {
  IconAcceptedCall,
  IconCallWaiting,
  IconEndedCall,
  IconMissedCall,
} from '@/app/icons/calls';
import { IconStarSuperInvitation } from '@/app/icons/premium';
import type { Typing } from '@/app/screens/chat/use-typists';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { formatListTime } from '../list-time';
import { rowStyles } from '../row-styles';
import { UnreadCounter } from '../UnreadCounter';
import { getCallSign, getShownName, hasCounter, isUnread, isWaitingSuper } from './thread-rules';
import { MaskedPreview, ThreadPreview } from './ThreadPreview';

/** What the member who looks at the list may see. */
export interface Viewer {
  premium: boolean;
  linkable: boolean;
  isWoman: boolean;
  /** A man who may not open his conversations sees no faces either. */
  isBlur: boolean;
}

interface ThreadRowProps {
  item: Message;
  viewer: Viewer;
  typing?: Typing;
  /** The row may tell what was written last. */
  isReadable: boolean;
  /** Another row may be under the thumb than a moment ago. */
  isMoving: boolean;
  isOpenDelete: boolean;
  onPress: (thread: Message) => void;
  onDelete: (thread: Message) => void;
  /** The delete action was uncovered, or covered again. */
  onSwipe: (thread: Message, isOpen: boolean) => void;
}

const CALL_ICONS = {
  pending: <IconCallWaiting />,
  accepted: <IconAcceptedCall />,
  missed: <IconMissedCall />,
  ended: <IconEndedCall />,
};

export function ThreadRow(props: ThreadRowProps) {
  const { item, viewer, typing, isReadable, isMoving, isOpenDelete } = props;
  const { onPress, onDelete, onSwipe } = props;
  const { premium, linkable, isWoman, isBlur } = viewer;
  const { user } = item;
  const today = useToday();
  const clock = useLocale().startsWith('en') ? 'hh:mm A' : 'HH:mm';
  const name = getShownName(user.name, premium || linkable);
  const callSign = getCallSign(item);

  return (
    <SwipeToDelete
      id={item.id}
      isOpen={isOpenDelete}
      name={name}
      onDelete={() => onDelete(item)}
      onSwipe={(isOpen) => onSwipe(item, isOpen)}
    >
      <Touchable
        activeOpacity={isBlur ? 1 : 0.6}
        onPress={() => onPress(item)}
        style={[
          rowStyles.row,
          isMoving && styles.resting,
          isUnread(item) && styles.unread,
          isWaitingSuper(item) && rowStyles.golden,
        ]}
        testID={`thread-${name}`}
      >
        <Avatar
          blurRadius={isBlur ? 11 : 0}
          borderRadius={24}
          entity={isWoman ? MAN : WOMAN}
          isHijab={user.isHijab}
          size={48}
          thumbnail={user.thumbnail && `${user.thumbnail}?width=96`}
        />
        <View style={rowStyles.lines}>
          <View style={rowStyles.line}>
            {item.isSuper && <IconStarSuperInvitation height={14} isOnlyBgAndStar width={14} />}
            <BaseText numberOfLines={1} style={rowStyles.name} testID="name">
              {name}
            </BaseText>
            {typeof user.online === 'number' && <OnlineDot online={user.online} />}
            <BaseText style={rowStyles.time} testID="message-time">
              {formatListTime(item.update, clock, today)}
            </BaseText>
          </View>
          <View style={rowStyles.line}>
            <View style={rowStyles.preview} testID="last-message">
              {isReadable ? <ThreadPreview thread={item} typing={typing} /> : <MaskedPreview />}
            </View>
            {hasCounter(item) && <UnreadCounter count={item.unreadMessage} />}
            {callSign && CALL_ICONS[callSign]}
          </View>
        </View>
      </Touchable>
    </SwipeToDelete>
  );
}

const DOT_COLOURS = [STYLES.NEUTRAL_BLUE_300, STYLES.SUCCESS_500];

function OnlineDot({ online }: { online: number }) {
  const { getDico } = useDictionary();
  return (
    <View
      {...(online === 1 && { role: 'img', accessibilityLabel: getDico('online') })}
      style={[styles.dot, { backgroundColor: DOT_COLOURS[online] ?? STYLES.GOLD_400 }]}
      testID={online === 1 ? 'online-online' : 'online-away'}
    />
  );
}

const styles = StyleSheet.create({
  // A disabled button would lose the focus of a keyboard each time somebody writes.
  resting: { pointerEvents: 'none' },
  unread: { backgroundColor: STYLES.SAPPHIRE_200 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
