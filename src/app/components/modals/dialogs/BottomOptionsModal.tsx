/*
 * Shows a list of options as rows at the foot of the screen, with a cancel button in a second box
 * below. The owner keeps `visible`; cancel, the window's close request and, when asked for,
 * leaving the app all call `onDismiss`, and the owner then hides the window. A press on a row runs
 * that option's `onAction` and nothing more, so an action that should close the window has to see
 * to it itself.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BtnText, P } from '../../text';
import { useOnForegroundBackground } from '@/app/hooks/app-state';
import type { GetDico } from '@/app/hooks/use-dictionary';
import { isDarkMode, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { getOptionColour, type ModalOption } from '../option';
import { SlidingWindow } from '../shells/SlidingWindow';

interface BottomOptionsModalProps {
  /**
   * Not enough by itself: with no `options` the window stays hidden, so the cancel button doesn't
   * appear alone.
   */
  visible: boolean;
  onDismiss: () => void;
  onModalHide?: () => void;
  getDico: GetDico;
  options: ModalOption[];
  /**
   * The alpha of the black backdrop; 0.7 stands in for a missing or zero value.
   */
  backdropOpacity?: number;
  /** Closes when the member leaves the app. */
  hideOnbackground?: boolean;
}

/** Options in a box, with a cancel button of its own under it. */
export function BottomOptionsModal({
  visible,
  onDismiss,
  onModalHide,
  getDico,
  options,
  backdropOpacity,
  hideOnbackground,
}: BottomOptionsModalProps) {
  // The larger of this inset and EDGE becomes the bottom padding: an inset of 34 gives 34, an
  // inset of 0 gives 10.
  const { bottom } = useSafeAreaInsets();
  // The hook runs on every render, as hooks must; the flag only decides whether it is handed a
  // callback.
  useOnForegroundBackground(undefined, hideOnbackground ? onDismiss : undefined);
  return (
    <SlidingWindow
      backdropColor={`rgba(0, 0, 0, ${backdropOpacity || 0.7})`}
      onHide={onModalHide}
      onRequestClose={onDismiss}
      style={[styles.place, { paddingBottom: Math.max(bottom, EDGE) }]}
      visible={visible && options.length > 0}
    >
      <View style={styles.box}>
        {options.map((option, i) => (
          <Touchable
            key={i}
            disabled={option.disabled}
            onPress={option.onAction}
            style={[styles.row, i > 0 && styles.separated]}
          >
            {option.iconComponent}
            <P style={[styles.label, { color: getOptionColour(option) }]}>{option.label}</P>
          </Touchable>
        ))}
      </View>
      <Touchable onPress={onDismiss} style={[styles.box, styles.row]}>
        <BtnText color={CANCEL} size={16}>
          {getDico('cancel')}
        </BtnText>
      </Touchable>
    </SlidingWindow>
  );
}

/** The dark theme's own blue can't be read on its ground. */
const CANCEL = isDarkMode ? STYLES.SEA_700 : STYLES.SEA_400;

const EDGE = 10;

const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end', gap: EDGE, padding: EDGE },
  box: { borderRadius: 10, backgroundColor: STYLES.WHITE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    minHeight: 55,
    paddingHorizontal: 16,
  },
  separated: { borderTopWidth: 1, borderColor: STYLES.NEUTRAL_BLUE_100 },
  label: { flexShrink: 1, textAlign: 'center' },
});
