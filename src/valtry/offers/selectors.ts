/*
 * Reads single groups of the loaded product catalogue from the state, with an empty list for a
 * group that isn't there.
 */
import type { ApplicationState } from '../vindara/root-reducer';
import type { Product, ProductGroup } from './product-actions';

/**
 * One shared list, since a new `[]` at each call would look like a change to whoever compares
 * results by reference.
 */
const noProducts: Product[] = [];

const selectGroup = (group: ProductGroup) => (state: Pick<ApplicationState, 'allProductions'>) =>
  state.allProductions.data?.[group] ?? noProducts;

export const selectDataBackProfile = selectGroup('back_profile');
export const selectDataBoostProfile = selectGroup('boost_profile');
export const selectDataIncognito = selectGroup('incognito');
export const selectDataSuperInvitation = selectGroup('super_invitation');
