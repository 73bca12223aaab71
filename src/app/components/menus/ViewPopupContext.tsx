import { createContext, useContext, useState, type ReactNode } from 'react';

interface ViewPopupContextValue {
  activePopupId: string | null | undefined;
  openPopup: (id?: string) => void;
  /** Leaves another open menu alone. */
  closePopup: (id?: string) => void;
  closeAllPopups: () => void;
  isPopupOpen: (id?: string) => boolean;
}

const ViewPopupContext = createContext<ViewPopupContextValue | null>(null);

/** At most one context menu is open below it. */
export function ViewPopupProvider({ children }: { children?: ReactNode }) {
  const [activePopupId, setActive] = useState<string | null | undefined>(null);
  const value: ViewPopupContextValue = {
    activePopupId,
    openPopup: (id) => setActive(id),
    closePopup: (id) => setActive((active) => (active === id ? null : active)),
    closeAllPopups: () => setActive(null),
    isPopupOpen: (id) => activePopupId === id,
  };
  return <ViewPopupContext.Provider value={value}>{children}</ViewPopupContext.Provider>;
}

export function useViewPopupContext() {
  const value = useContext(ViewPopupContext);
  if (!value) throw new Error('useViewPopupContext must be used within a ViewPopupProvider');
  return value;
}
