import type { ComponentType } from 'react';
import { connect } from 'react-redux';
import type { Dispatch } from 'redux';

import type { ApplicationState } from '@dmrdev/valtry';

/** Binds a component to the store: what both functions give are props of it. */
export const mapProps =
  <FromState extends object, FromDispatch extends object = object>(
    mapState: (state: ApplicationState) => FromState,
    mapDispatch: (dispatch: Dispatch) => FromDispatch = () => ({}) as FromDispatch,
  ) =>
  <Own extends object>(Component: ComponentType<Own & FromState & FromDispatch>) =>
    connect(
      mapState,
      mapDispatch,
    )(Component as ComponentType<object>) as unknown as ComponentType<Own>;
