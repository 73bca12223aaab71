/*
 * Creates a Redux store from the app's own reducer and fills it on import by two dispatches, with
 * fixed values instead of server answers.
 */
import { legacy_createStore as createStore } from 'redux';

import { rootReducer, saveSharedInfo } from '@dmrdev/valtry';
import { statisticResults } from '@dmrdev/valtry/notifications/statistic-actions';

/** A signed-in member with news; no worker runs. */
export const sampleStore = createStore(rootReducer);
sampleStore.dispatch(saveSharedInfo({ uuid: 1, entity: 1 }));
sampleStore.dispatch(statisticResults.success({ data: { notifications: 12 } }));
