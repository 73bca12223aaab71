import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import type { Id } from '@dmrdev/valtry';
import { widthPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconTrashFill2 } from '@/app/icons/chat';
import { LIGHT_COLORS, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

interface SwipeToDeleteProps {
  /** Of what the row shows: the list uses a row again for another conversation. */
  id: Id;
  isOpen: boolean;
  onSwipe: (isOpen: boolean) => void;
  onDelete: () => void;
  children: ReactNode;
}

/** A swipe to the left uncovers the delete action. */
export function SwipeToDelete({ id, isOpen, onSwipe, onDelete, children }: SwipeToDeleteProps) {
  const { getDico } = useDictionary();
  const row = useRef<SwipeableMethods>(null);
  const shown = useRef({ id, isOpen: false });

  useLayoutEffect(() => {
    const before = shown.current;
    shown.current = { id, isOpen };
    if (isOpen === before.isOpen) return;
    if (isOpen) row.current?.openRight();
    else if (id === before.id) row.current?.close();
    else row.current?.reset();
  }, [id, isOpen]);

  function follow(isNowOpen: boolean) {
    shown.current.isOpen = isNowOpen;
    onSwipe(isNowOpen);
  }

  return (
    <Swipeable
      ref={row}
      childrenContainerStyle={styles.front}
      onSwipeableClose={() => follow(false)}
      onSwipeableOpenStartDrag={() => follow(true)}
      overshootRight={false}
      renderRightActions={() => (
        <Touchable
          accessibilityLabel={getDico('delete')}
          onFocus={() => onSwipe(true)}
          onPress={onDelete}
          style={styles.action}
          testID={isOpen ? 'delete' : undefined}
        >
          <IconTrashFill2 color={LIGHT_COLORS.WHITE} />
        </Touchable>
      )}
    >
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  front: { backgroundColor: STYLES.WHITE },
  action: {
    justifyContent: 'center',
    paddingHorizontal: widthPercentageToDP(14),
    backgroundColor: LIGHT_COLORS.CRIMSON_600,
  },
});
