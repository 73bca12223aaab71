import type { ApplicationState } from '@dmrdev/valtry';
import { lacksPhoto } from '@/app/modals/main/use-photo-check';

/** Only men without a pass have their visits counted; a missing photo is asked for first. */
export function paysForVisits(state: ApplicationState) {
  const { entity, premium } = state.monprofil.monprofil;
  return entity === 1 && !premium && !lacksPhoto(state);
}

export const VISIT_PAYWALL = { fromTabSearch: true, limitType: 'visit' };
