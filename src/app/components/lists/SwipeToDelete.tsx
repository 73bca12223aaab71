import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { Id } from '@dmrdev/valtry';
import { widthPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconTrashFill2 } from '@/app/icons/chat';
import { IconTrash } from '@/app/icons/photos';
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
  const { icon, width, backgroundColor } = radius ? BESIDE_A_CARD : BESIDE_A_ROW;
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
          style={[
            styles.action,
            { backgroundColor, borderTopRightRadius: corner, borderBottomRightRadius: corner },
          ]}
          testID={isOpen ? 'delete' : undefined}
        >
          {icon}
        </Touchable>
      }
      background={STYLES.WHITE}
      width={width}
    >
      {children}
    </SwipeRow>
  );
}

const BESIDE_A_ROW = {
  icon: <IconTrashFill2 color={LIGHT_COLORS.WHITE} />,
  width: 18 + widthPercentageToDP(28),
  backgroundColor: LIGHT_COLORS.CRIMSON_600,
};
const BESIDE_A_CARD = {
  icon: <IconTrash color={LIGHT_COLORS.WHITE} height={24} width={24} />,
  width: widthPercentageToDP(35),
  backgroundColor: LIGHT_COLORS.CRIMSON_400,
};

const styles = StyleSheet.create({
  action: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
