import type { ComponentProps } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Back } from '../../Back';
import { widthPercentageToDP } from '@/app/helpers/screen';
import { useOnForegroundBackground } from '@/app/hooks/app-state';
import { STYLES } from '@/app/theme';

import { BaseModal, type BaseModalProps } from '../BaseModal';
import { useHasModalFlag } from '../windows';

export interface BottomModalProps extends Pick<
  BaseModalProps,
  | 'avoidKeyboard'
  | 'backdropColor'
  | 'behavior'
  | 'children'
  | 'containerStyle'
  | 'disabledOutsideModal'
  | 'navigationBarTranslucent'
  | 'onModalHide'
  | 'onModalShow'
  | 'statusBarTranslucent'
  | 'visible'
> {
  onDismiss: () => void;
  /** In place of `onDismiss`, for a tap beside the sheet and the back key. */
  onBackdropPress?: () => void;
  showClose?: boolean;
  closeIcon?: ComponentProps<typeof Back>['iconName'];
  closeColor?: string;
  styleClose?: StyleProp<ViewStyle>;
  /** Without the white sheet. */
  onlyChildren?: boolean;
  /** Closes when the member leaves the app. */
  hideOnbackground?: boolean;
}

/** A sheet on the bottom edge. */
export function BottomModal({
  children,
  onDismiss,
  onBackdropPress = onDismiss,
  showClose,
  closeIcon = 'close',
  closeColor = STYLES.NEUTRAL_BLUE_900,
  styleClose,
  onlyChildren,
  hideOnbackground,
  containerStyle,
  ...window
}: BottomModalProps) {
  const { bottom } = useSafeAreaInsets();
  useHasModalFlag(window.visible);
  useOnForegroundBackground(undefined, hideOnbackground ? onDismiss : undefined);
  return (
    <BaseModal {...window} onDismiss={onBackdropPress} style={styles.backdrop}>
      {onlyChildren ? (
        children
      ) : (
        <View style={[styles.sheet, { paddingBottom: bottom + 8 }, containerStyle]}>
          {showClose && (
            <Back
              color={closeColor}
              hitSlop={10}
              iconName={closeIcon}
              onPress={onDismiss}
              size={20}
              style={[styles.close, styleClose]}
            />
          )}
          {children}
        </View>
      )}
    </BaseModal>
  );
}

const EDGE = widthPercentageToDP(7);

const styles = StyleSheet.create({
  backdrop: { justifyContent: 'flex-end' },
  sheet: {
    flexShrink: 1,
    padding: EDGE,
    borderTopLeftRadius: EDGE,
    borderTopRightRadius: EDGE,
    backgroundColor: STYLES.WHITE,
  },
  close: { alignSelf: 'flex-end' },
});
