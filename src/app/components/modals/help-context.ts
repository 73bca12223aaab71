import { createContext, type ComponentType } from 'react';

/** The two ways to customer service; whoever stands above the features hands them down. */
interface Help {
  /** For visitors. */
  ContactPage: ComponentType<{ goBack?: () => void }>;
  /** For members. */
  openContactServices: () => void;
}

export const HelpContext = createContext<Help | undefined>(undefined);
