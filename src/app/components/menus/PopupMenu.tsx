import { useRef, useState, type ReactNode, type RefObject } from 'react';
import { View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';

import { BaseModal } from '../modals/BaseModal';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';
import { measureOnScreen } from '@/platform/screen';
import { Touchable } from '@/platform/touchable';

import { placePopup, type PopupPosition } from './popup-placement';
import { useSafeArea } from './use-safe-area';

export interface PopupMenuProps {
  trigger?: ReactNode;
  children?: ReactNode;
  position?: PopupPosition;
  triggerStyle?: StyleProp<ViewStyle>;
  /** Of the trigger, which is a sign without words. */
  accessibilityLabel?: string;
  testID?: string;
  open?: boolean;
  onOpen?: () => void;
  onDismiss?: () => void;
  backdropColor?: string;
  isNotWrapViewModal?: boolean;
}

const OFF_SCREEN = { left: -9999, top: -9999 };

/** A menu beside its trigger; its owner opens and closes it. */
export function PopupMenu({
  trigger,
  children,
  position = 'center',
  triggerStyle,
  accessibilityLabel,
  testID = 'options',
  open = false,
  onOpen,
  onDismiss,
  backdropColor = STYLES.TRANSPARENT,
  isNotWrapViewModal,
}: PopupMenuProps) {
  const { getDico } = useDictionary();
  const anchor: RefObject<View | null> = useRef(null);
  const area = useSafeArea();
  const [place, setPlace] = useState(OFF_SCREEN);

  async function putInPlace({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (!anchor.current) return;
    setPlace(placePopup(position, await measureOnScreen(anchor.current), layout, area));
  }

  return (
    <>
      <Touchable
        ref={anchor}
        accessibilityLabel={accessibilityLabel ?? getDico('options')}
        hitSlop={10}
        onPress={onOpen}
        style={triggerStyle}
        testID={testID}
      >
        {trigger}
      </Touchable>
      <BaseModal
        backdropColor={backdropColor}
        containerStyle={[{ position: 'absolute', width: 'auto' }, place]}
        isNotWrapView={isNotWrapViewModal}
        onDismiss={onDismiss}
        visible={open}
      >
        <View accessibilityRole="menu" onLayout={putInPlace}>
          {children}
        </View>
      </BaseModal>
    </>
  );
}
