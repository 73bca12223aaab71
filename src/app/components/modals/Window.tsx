import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useTimeout } from '@/app/hooks/use-timeout';
import { addWindow, removeWindow, type OpenWindow } from '@/app/navigation/open-windows';
import { DialogFrame } from '@/platform/dialog-frame';
import { Modal } from '@/platform/modal';
import { windowEnd } from '@/platform/window-end';

import { useWindow } from './windows';

interface WindowProps {
  visible?: boolean;
  /** It is moving out by itself, and closes after that. */
  isMovingOut?: boolean;
  /** The back key was pressed. */
  onBack?: () => void;
  /** The app leads elsewhere. */
  onClose?: () => void;
  onShow?: () => void;
  /** It closed, or left with its owner. */
  onHide?: () => void;
  animationType?: 'fade' | 'none';
  statusBarTranslucent?: boolean;
  navigationBarTranslucent?: boolean;
  /** For screen readers; otherwise its heading names it. */
  'aria-label'?: string;
  children: ReactNode;
}

/** iOS may never tell of a window that it couldn't show. */
const LONGEST_END = 2000;

/** Above the whole app. Every window is one of these, so that the app knows when it has gone. */
export function Window({
  visible = true,
  isMovingOut = false,
  onBack,
  onClose = onBack,
  onShow,
  onHide,
  animationType = 'none',
  statusBarTranslucent = true,
  navigationBarTranslucent = true,
  children,
  ...modal
}: WindowProps) {
  const show = useEffectEvent(() => onShow?.());
  const hide = useEffectEvent(() => onHide?.());
  useEffect(() => {
    if (!visible) return;
    show();
    return () => hide();
  }, [visible]);

  const [wasThere, setWasThere] = useState(visible);
  if (visible && !wasThere) setWasThere(true);
  const isFading = !visible && wasThere && windowEnd.isTold;
  const handleGone = () => setWasThere(visible);
  useTimeout(handleGone, isFading && LONGEST_END);

  // Before the window itself is taken from the list: something must stand there all the time.
  const linger = useEffectEvent(() => {
    if (!windowEnd.afterUnmount || !(visible || isFading)) return;
    const rest: OpenWindow = { isSystem: true, isLeaving: true, actions: { current: {} } };
    addWindow(rest);
    setTimeout(() => removeWindow(rest), windowEnd.afterUnmount);
  });
  useEffect(() => () => linger(), []);
  useWindow(
    { isSystem: true, isThere: visible || isFading, isLeaving: isMovingOut || isFading },
    { back: onBack, close: onClose },
  );

  return (
    <Modal
      {...modal}
      animationType={animationType}
      navigationBarTranslucent={navigationBarTranslucent}
      onDismiss={handleGone}
      onRequestClose={onBack}
      statusBarTranslucent={statusBarTranslucent}
      transparent
      visible={visible}
    >
      <DialogFrame isLeaving={isMovingOut || !visible} style={StyleSheet.absoluteFill}>
        {children}
      </DialogFrame>
    </Modal>
  );
}
