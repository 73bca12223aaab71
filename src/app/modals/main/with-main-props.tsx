// No screen uses this at the moment.

import { use, type ComponentType } from 'react';

import { MainContext, type MainContextValue } from './MainContext';

export type MainProps = Omit<MainContextValue, 'modalData'>;

/** Hands a component what `MainContext` offers, but for the modals' reports. */
export function withMainProps<Props extends object>(Component: ComponentType<Props & MainProps>) {
  function WithMainProps(props: Omit<Props, keyof MainProps>) {
    const { modalData: _, ...mainProps } = use(MainContext);
    return <Component {...(props as Props)} {...mainProps} />;
  }
  return WithMainProps;
}
