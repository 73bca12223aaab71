// No screen uses this at the moment.

import type { ComponentType } from 'react';

import { useDictionary, type GetDico } from '@/app/hooks/use-dictionary';

/** Gives a component the dictionary lookup. */
export const withDictionary =
  () =>
  <Own extends object>(Component: ComponentType<Own & { getDico: GetDico }>) => {
    const WithDictionary = (props: Own) => <Component {...props} {...useDictionary()} />;
    return WithDictionary;
  };
