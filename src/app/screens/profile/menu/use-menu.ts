import { useState } from 'react';

import { usePhotoRule } from '@/app/modals/main/use-photo-rule';

/** Which of the menu's windows is open; they follow each other. */
export type MenuWindow = 'options' | 'report' | 'deleteConnection' | 'none';

export function useMenu() {
  const withPhoto = usePhotoRule();
  // Undefined until the first tap: most profiles never need these windows built.
  const [shown, show] = useState<MenuWindow>();
  return { shown, show, open: () => withPhoto(() => show('options')) };
}
