/*
 * Decides which registered modal lies over the screens and draws it with its backdrop. The stack
 * of names comes from the state tree, while the leaving one and the settling pause come from the
 * modal memory; `useShownModal` joins the two, and other code asks it whether the screens are
 * covered. Closing goes through `hideModal` from the backdrop, the back key and the card alike.
 */
import { use, useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { onBackButton } from '@/platform/back-button';

import { Backdrop } from '@/app/components/modals/Backdrop';
import { useEntrance } from '@/app/components/modals/use-entrance';
import { useHasSystemWindow } from '@/app/components/modals/windows';
import { DialogFrame } from '@/platform/dialog-frame';
import { ModalCard } from './ModalCard';
import { useModalMemory } from './open-modals';
import { getModalConfigs, ModalListContext } from './registry';
import type { HideModal, ModalName, ShowModal } from './types';

interface ModalHostProps {
  showModal: ShowModal;
  hideModal: HideModal;
}

/** The modal to draw: the last one opened, or the one that is leaving. */
export function useShownModal() {
  const top = useSelector((state: ApplicationState) => state.rnscreenState.modals.at(-1));
  const { leaving } = useModalMemory();
  const list = use(ModalListContext);
  // The leaving modal wins over the stack: if B is opened while A plays its exit, the stack is
  // already A, B, yet A stays drawn until its removal.
  const name = (leaving ?? top) as ModalName | undefined;
  return name && list[name] ? { name, isLeaving: Boolean(leaving) } : undefined;
}

/** Whether anything lies over the screens and what they draw. */
export function useIsUnderWindow() {
  // Read into a variable first because both hooks must run on every render; called on the right of
  // `||`, this one would be skipped whenever a system window is there.
  const isUnderModal = Boolean(useShownModal());
  return useHasSystemWindow() || isUnderModal;
}

export function ModalHost(operations: ModalHostProps) {
  const shown = useShownModal();
  const { isSettling } = useModalMemory();
  if (shown) return <ModalLayer {...operations} {...shown} />;
  // After a close without animation, this empty layer lies over the screens for 300 ms to catch a
  // quick second tap. A modal shown in the meantime takes its place.
  return isSettling && <View style={styles.layer} />;
}

interface ModalLayerProps extends ModalHostProps {
  name: ModalName;
  isLeaving: boolean;
}

function ModalLayer({ name, isLeaving, showModal, hideModal }: ModalLayerProps) {
  const insets = useSafeAreaInsets();
  const configs = getModalConfigs(use(ModalListContext), name);
  const { isFull, position, hasClose, canPressBackdrop, hideBackDrop } = configs;
  // One backdrop stays while the modals above it change.
  const { fade } = useEntrance(!isLeaving, { from: 'fade' });

  // Returns whether the modal took the key. One with neither close button nor pressable backdrop
  // stays open and answers false.
  const handleBack = useEffectEvent(() => {
    if (!hasClose && !canPressBackdrop) return false;
    hideModal(name);
    return true;
  });
  // Subscribes once per layer, which stays mounted while modals change in it; the effect event
  // still sees the current `name` and configs.
  useEffect(() => onBackButton(() => handleBack()), []);

  // With a top inset of 44, a centred card keeps 64 above it and 20 on the other sides, while a
  // sheet keeps 44 above and touches the other edges.
  const place =
    position === 'bottom'
      ? [styles.bottom, { paddingTop: insets.top }]
      : [styles.center, { paddingTop: insets.top + EDGE }];
  return (
    <DialogFrame
      aria-modal
      isLeaving={isLeaving}
      role="dialog"
      style={[styles.layer, !isFull && place]}
    >
      {!hideBackDrop && (
        <Animated.View style={[styles.backdrop, fade]}>
          <Backdrop
            onPress={canPressBackdrop ? () => hideModal(name) : undefined}
            testID="animate-modal-backdrop"
          />
        </Animated.View>
      )}
      <ModalCard
        key={name}
        configs={configs}
        isLeaving={isLeaving}
        name={name}
        onDismiss={(afterFn) => hideModal(name, undefined, afterFn)}
        showModal={showModal}
      />
    </DialogFrame>
  );
}

/**
 * Must stand above `styles`, which reads it as soon as the module loads.
 */
const EDGE = 20;

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000, overflow: 'hidden' },
  center: { justifyContent: 'center', padding: EDGE },
  bottom: { justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
