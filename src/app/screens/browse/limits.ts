import { selectIsMan, selectIsPremium, type ApplicationState } from '@dmrdev/valtry';
import { lacksPhoto } from '@/app/modals/main/use-photo-check';

/** Only men without a pass have their visits counted; a missing photo is asked for first. */
export const paysForVisits = (state: ApplicationState) =>
  selectIsMan(state) && !selectIsPremium(state) && !lacksPhoto(state);

export const VISIT_PAYWALL = { fromTabSearch: true, limitType: 'visit' };
