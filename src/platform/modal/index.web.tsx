import {
  useEffect,
  useEffectEvent,
  useInsertionEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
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

let count = 0;

function createPlace() {
  const place = document.createElement('div');
  place.dataset.window = String(++count);
  return place;
}

/** Its own element in the page, after those of all windows that were opened before it. */
function usePlace() {
  const [place] = useState(createPlace);
  // Not while it is drawn: content that fails or still loads would leave the element behind.
  useInsertionEffect(() => {
    const places = [...document.querySelectorAll<HTMLElement>('[data-window]')];
    // One that opens with it, inside it, is there first.
    const isLater = ({ dataset }: HTMLElement) =>
      Number(dataset.window) > Number(place.dataset.window);
    document.body.insertBefore(place, places.find(isLater) ?? null);
    return () => place.remove();
  }, [place]);
  return place;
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
  const place = usePlace();
  const dialog = useRef<View>(null);

  const time = animationType === 'fade' ? FADE_TIME : 0;
  const fade = useRef<Animation>(undefined);
  useLayoutEffect(() => {
    const layer = dialog.current as unknown as Element;
    fade.current ??= layer.animate(
      { opacity: [0, 1] },
      { duration: time, easing: 'ease-out', fill: 'both' },
    );
    // One that closes while it still comes in goes back from there.
    fade.current.playbackRate = isLeaving ? -1 : 1;
    fade.current.play();
  }, [isLeaving, time]);
  const end = useEffectEvent(() => onGone());
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => end(), time);
    return () => clearTimeout(timer);
  }, [isLeaving, time]);

  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key !== 'Escape' || isCovered(dialog.current as unknown as Element)) return;
    // Nor does the window beneath hear of it, which may be the uppermost by then.
    event.stopImmediatePropagation();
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
