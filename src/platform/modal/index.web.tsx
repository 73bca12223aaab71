import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View, type ModalProps } from 'react-native';

import { isCovered } from '../dialog-frame/is-covered';

const FADE_TIME = 250;

/**
 * Lies above all that was opened before it, and has the keys from then on. react-native-web's own
 * gets them once it has faded in, though another may lie over it by then.
 */
export function Modal({ visible = true, onDismiss, ...layer }: ModalProps) {
  const [isDrawn, setIsDrawn] = useState(visible);
  if (visible && !isDrawn) setIsDrawn(true);
  function handleGone() {
    setIsDrawn(false);
    onDismiss?.();
  }
  return isDrawn && <Layer {...layer} isLeaving={!visible} onGone={handleGone} />;
}

interface LayerProps extends Omit<ModalProps, 'visible' | 'onDismiss'> {
  isLeaving: boolean;
  onGone: () => void;
}

function Layer({
  isLeaving,
  animationType,
  onRequestClose,
  onGone,
  children,
  ...props
}: LayerProps) {
  // Now and not in an effect, where one that opens with it, inside it, would come to lie beneath.
  const [place] = useState(() => document.body.appendChild(document.createElement('div')));
  useEffect(() => () => place.remove(), [place]);

  const time = animationType === 'fade' ? FADE_TIME : 0;
  useLayoutEffect(() => {
    const [opacity, fill] = isLeaving ? [[1, 0], 'forwards' as const] : [[0, 1], undefined];
    const fade = place.animate({ opacity }, { duration: time, easing: 'ease-out', fill });
    return () => fade.cancel();
  }, [isLeaving, place, time]);
  const end = useEffectEvent(() => onGone());
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => end(), time);
    return () => clearTimeout(timer);
  }, [isLeaving, time]);

  const dialog = useRef<View>(null);
  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape' || isCovered(dialog.current as unknown as Element)) return;
    event.stopPropagation();
    if (!isLeaving) onRequestClose?.({} as never);
  });
  useEffect(() => {
    const listener = (event: KeyboardEvent) => handleKey(event);
    document.addEventListener('keyup', listener);
    return () => document.removeEventListener('keyup', listener);
  }, []);

  return createPortal(
    <View
      aria-label={props['aria-label']}
      aria-modal
      ref={dialog}
      role="dialog"
      style={[styles.layer, isLeaving && styles.leaving]}
    >
      {children}
    </View>,
    place,
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 9999 },
  leaving: { pointerEvents: 'none' },
});
