/*
 * Draws one registered modal as a full screen, a centred card or a sheet, as its configs say. The
 * component comes from the list in context and its params from the shared modal memory; dismissing
 * and opening are handed in by the host, while reports go straight to `publishModalEvent`. The
 * card never removes itself: it only plays its exit while `isLeaving` is set, and goes when the
 * host stops drawing it.
 */
import { use } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Back } from '@/app/components/Back';
import { ErrorBoundary } from '@/app/components/failure/ErrorBoundary';
import { Failure } from '@/app/components/failure/Failure';
import { SPACING } from '@/app/theme';

import { useEntrance, type Entrance } from '@/app/components/modals/use-entrance';
import { useWindow } from '@/app/components/modals/windows';
import { ANIMATION_TIME, publishModalEvent, useModalMemory } from './open-modals';
import { ModalListContext } from './registry';
import type { ModalComponentProps, ModalConfigs, ModalEntry, ModalEvent, ModalName } from './types';

interface ModalCardProps extends Pick<ModalComponentProps, 'onDismiss' | 'showModal'> {
  name: ModalName;
  configs: ModalConfigs;
  isLeaving: boolean;
}

/**
 * Being a `Record` over `animateIn`, this map fails the type check when a new value is added there
 * without an entrance here.
 */
const ENTRANCES: Record<ModalConfigs['animateIn'], Entrance> = {
  slideUp: 'bottom',
  slideIn: 'right',
  fadeIn: 'fade',
  none: 'none',
};

/** The surface of one registered modal, with its close button. */
export function ModalCard({ name, configs, isLeaving, onDismiss, showModal }: ModalCardProps) {
  const insets = useSafeAreaInsets();
  // `closeModal` clears these only after the exit animation, so a leaving card still shows what it
  // was opened with.
  const params = useModalMemory().params[name];
  // Uses the same 300 ms after which `closeModal` removes the modal; a longer duration here would
  // be cut off before its end.
  const { style } = useEntrance(!isLeaving, {
    from: ENTRANCES[configs.animateIn],
    duration: ANIMATION_TIME,
  });
  // Passes no argument on, so nothing a caller supplies can end up as `afterFn`.
  const close = () => onDismiss();
  useWindow(
    { isSystem: false, isThere: true, isLeaving },
    {
      back: configs.hasClose || configs.canPressBackdrop ? close : undefined,
      close: configs.isFinal ? undefined : close,
    },
  );
  // The list holds each name to its own parameters, and so does `showModal`.
  const { component: Content } = use(ModalListContext)[name] as ModalEntry;

  const { isFull, position, ground, readyInsetTop, readyInsetBot } = configs;
  // With a bottom inset of 34 a sheet is padded by 34, with an inset of 0 by 16, and with
  // `readyInsetBot` by 0 in either case.
  const paddingBottom = readyInsetBot ? 0 : insets.bottom;
  return (
    <Animated.View
      testID={`modal-${name}`}
      style={[
        styles.surface,
        { backgroundColor: ground },
        isFull ? styles.full : styles.card,
        position === 'bottom' && [
          styles.sheet,
          { paddingBottom: paddingBottom || (readyInsetBot ? 0 : 16) },
        ],
        style,
      ]}
    >
      <View
        style={
          isFull
            ? [styles.fill, { paddingBottom, paddingTop: readyInsetTop ? 0 : insets.top }]
            : styles.shrinking
        }
      >
        <ErrorBoundary
          place={name}
          fallback={(retry) => <Failure onBack={() => onDismiss()} onRetry={retry} />}
        >
          <Content
            onDismiss={onDismiss}
            params={params}
            sendModalEvent={(data) => publishModalEvent({ modal: name, data } as ModalEvent)}
            showModal={showModal}
          />
        </ErrorBoundary>
        {configs.hasClose && (
          <Back
            color={configs.closeIconColor}
            iconName="close"
            onPress={() => onDismiss()}
            size={24}
            style={styles.close}
            testID="modal-close-btn"
          />
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  surface: { overflow: 'hidden', zIndex: 1100 },
  full: { flex: 1 },
  // On a small screen its content scrolls.
  card: { flexShrink: 1, borderRadius: SPACING.SPACE_32 },
  sheet: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  close: { position: 'absolute', top: 20, right: 20 },
  fill: { flex: 1 },
  shrinking: { flexShrink: 1 },
});
