import { useRef, useState } from 'react';
import type { View } from 'react-native';

import type { MessageDetail } from '@dmrdev/valtry';
import { measureOnScreen } from '@/platform/screen';

export interface RowMenu {
  message: MessageDetail;
  /** The lower edge of its bubble, on the screen. */
  top: number;
}

/** Which message has its options open. */
export function useRowMenu() {
  const [menu, setMenu] = useState<RowMenu>();
  const openAtTouch = useRef<MessageDetail>(undefined);
  const closeMenu = () => setMenu(undefined);

  return {
    menu,
    closeMenu,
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
          open?.message.id === message.id ? undefined : { message, top: y + height },
        ),
      );
    },
  };
}
