import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { Id } from '@dmrdev/valtry';
import { widthPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconTrashFill2 } from '@/app/icons/chat';
import { LIGHT_COLORS, STYLES } from '@/app/theme';
import { isFocusShown } from '@/platform/focus';
import { SwipeRow } from '@/platform/swipe-row';
import { Touchable } from '@/platform/touchable';

interface SwipeToDeleteProps {
  /** Of what the row shows: the list uses a row again for another conversation. */
  id: Id;
  /** Of what would be deleted, for those who hear the action. */
  name: string;
  isOpen: boolean;
  onSwipe: (isOpen: boolean) => void;
  onDelete: () => void;
  /** Of the corners, where the row is a card. */
  radius?: number;
  children: ReactNode;
}

/** A swipe to the left, or the keys, uncover the delete action. */
export function SwipeToDelete(props: SwipeToDeleteProps) {
  const { name, onDelete, radius = 0, children, ...swipe } = props;
  const { getDico } = useDictionary();
  const { isOpen, onSwipe } = swipe;
  // A little rounder than the card, or its colour would show along the edge.
  const corner = radius && radius + 4;
  return (
    <SwipeRow
      {...swipe}
      action={
        <Touchable
          accessibilityLabel={`${getDico('delete')}: ${name}`}
          onBlur={() => onSwipe(false)}
          onFocus={(event) => isFocusShown(event) && onSwipe(true)}
          onPress={onDelete}
          style={[styles.action, { borderTopRightRadius: corner, borderBottomRightRadius: corner }]}
          testID={isOpen ? 'delete' : undefined}
        >
          <IconTrashFill2 color={LIGHT_COLORS.WHITE} />
        </Touchable>
      }
      background={STYLES.WHITE}
      width={ICON + 2 * MARGIN}
    >
      {children}
    </SwipeRow>
  );
}

const ICON = 18;
const MARGIN = widthPercentageToDP(14);

const styles = StyleSheet.create({
  action: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: MARGIN,
    backgroundColor: LIGHT_COLORS.CRIMSON_600,
  },
});
