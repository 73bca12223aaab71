import { createContext, use } from 'react';

import type { GetDico } from './use-dictionary';

interface GlobalValue {
  /** Tells the app that the member leaves it for the camera, the photo library or the like. */
  setStateStatusSomeServices(isOpen: boolean, service?: string): void;
  getDico: GetDico;
  isLoadingGlobal: boolean;
  setIsLoadingGlobal(isLoading: boolean): void;
}

const outside: GlobalValue = {
  setStateStatusSomeServices() {},
  getDico: () => '',
  isLoadingGlobal: false,
  setIsLoadingGlobal() {},
};

export const GlobalContext = createContext(outside);

export function useGlobalLoading() {
  const context = use(GlobalContext);
  if (context === outside) throw new Error('useGlobalLoading must be used within GlobalProvider');
  return {
    isLoadingGlobal: context.isLoadingGlobal,
    setLoadingGlobal: context.setIsLoadingGlobal,
  };
}
