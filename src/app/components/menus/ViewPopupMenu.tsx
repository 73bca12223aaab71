import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, type ReactNode, type RefObject } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { FloatingMenu } from './FloatingMenu';
import type { ViewPopupPosition } from './placement';
import { useViewPopupContext } from './ViewPopupContext';

export interface ViewPopupMenuProps {
  popupId?: string;
  trigger?: ReactNode;
  triggerStyle?: StyleProp<ViewStyle>;
  /** Of the trigger, which is a sign without words. */
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
  position?: ViewPopupPosition;
  /** Decides whether the menu opens, and when. */
  onOpenCallback?: (open: () => void) => void;
  backdropColor?: string;
}

/** A small menu that opens beside its trigger. */
export function ViewPopupMenu({
  popupId,
  trigger,
  triggerStyle,
  accessibilityLabel,
  testID = 'options',
  children,
  position = 'bottom',
  onOpenCallback,
  backdropColor = STYLES.TRANSPARENT,
}: ViewPopupMenuProps) {
  const { getDico } = useDictionary();
  const { isPopupOpen, openPopup, closePopup, closeAllPopups } = useViewPopupContext();
  const container: RefObject<View | null> = useRef(null);
  const isOpen = isPopupOpen(popupId);

  // Together with its screen.
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (isOpen) return navigation?.addListener('blur', closeAllPopups);
  }, [isOpen, navigation, closeAllPopups]);

  const open = () => openPopup(popupId);
  return (
    <View ref={container} collapsable={false}>
      <Touchable
        accessibilityLabel={accessibilityLabel ?? getDico('options')}
        aria-expanded={isOpen}
        hitSlop={10}
        onPress={() => (onOpenCallback ? onOpenCallback(open) : open())}
        style={triggerStyle}
        testID={testID}
      >
        {trigger}
      </Touchable>
      {isOpen && (
        <FloatingMenu
          anchor={container}
          backdropColor={backdropColor}
          onClose={() => closePopup(popupId)}
          position={position}
        >
          {children}
        </FloatingMenu>
      )}
    </View>
  );
}
