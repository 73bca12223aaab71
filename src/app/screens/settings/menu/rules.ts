import { selectIsMan, selectMe, type ApplicationState, type Utilisateur } from '@dmrdev/valtry';
import { isPaused } from '@/app/screens/pass/rules';

/** Every man may have one; of the women those for whom the server knows a plan. */
export const mayHavePass = ({ entity, isElite }: Partial<Utilisateur>) =>
  entity === 1 || typeof isElite === 'boolean';

/** Who has a pass sees it, the others see what is on sale. Nowhere while that isn't known. */
export function getPassDestination(state: ApplicationState) {
  const me = selectMe(state);
  if (!me.uuid) return undefined;
  const { subscription, offers } = state;
  const isMan = selectIsMan(state);
  if (me.isElite || (isMan && me.premium) || isPaused(subscription.data ?? {})) return 'pass';
  if (offers.isFetching) return undefined;
  return offers.eliteOffers?.length || !isMan ? 'ChoosePlanSubscription' : 'Subscription';
}

export const shortenEmail = (email = '') => (email.length > 30 ? email.split('@')[0] : email);

/** A fourth part is the number of the build. */
export function shortenVersion(version: string) {
  const parts = version.split('.');
  return parts.length > 3 ? parts.slice(0, -1).join('.') : version;
}
