import { useRef, useState } from 'react';
import type { View } from 'react-native';

import type { MessageDetail } from '@dmrdev/valtry';
import { measureOnScreen } from '@/platform/screen';

export interface RowMenu {
  message: MessageDetail;
  button: View;
  /** The lower edge of its bubble, on the screen. */
  top: number;
}

const NEAR = 24;

/** Which message has its options open. */
export function useRowMenu() {
  const [menu, setMenu] = useState<RowMenu>();
  const openAtTouch = useRef<MessageDetail>(undefined);
  const closeMenu = () => setMenu(undefined);

  return {
    menu,
    closeMenu,
    /** The list has moved: the menu closes once its message is no longer beside it. */
    followList() {
      if (!menu) return;
      void measureOnScreen(menu.button).then(({ y, height }) => {
        if (Math.abs(y + height - menu.top) > NEAR) closeMenu();
      });
    },
    /** Any touch closes it, and goes on to what was touched. */
    closeOnTouch() {
      openAtTouch.current = menu?.message;
      closeMenu();
      return false;
    },
    toggleMenu(message: MessageDetail, button: View) {
      // The touch on its own button has closed it already.
      if (openAtTouch.current?.id === message.id) return;
      void measureOnScreen(button).then(({ y, height }) =>
        setMenu((open) =>
          open?.message.id === message.id ? undefined : { message, button, top: y + height },
        ),
      );
    },
  };
}
