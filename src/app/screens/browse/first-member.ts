import {
  isMember,
  ListUserService,
  type ApplicationState,
  type ListUser,
  type Utilisateur,
} from '@dmrdev/valtry';
import type { SearchRouteParams } from '@/app/navigation/params';

import { selectEntries, selectFirstList } from './lists';

export function beginWith(user: Utilisateur, list: ListUser): SearchRouteParams {
  ListUserService.setNavigateInfo({ index: 0, uuid: user.uuid, list, user });
  ListUserService.setLastBackFrom(null);
  return { uuid: user.uuid, guest: user, canBack: false };
}

/** Goes on with whoever was on display, else with the first of the lists, if there is one yet. */
export function beginBrowsing(state: ApplicationState, list = selectFirstList(state)) {
  const { uuid, user } = ListUserService.getNavigateInfo();
  if (!isMember(uuid)(user)) return list && beginWith(selectEntries(state, list)[0], list);
  const canBack =
    Boolean(ListUserService.getLastRefusedInfo().user) && !ListUserService.getLastBackFrom();
  return { uuid, guest: user, canBack };
}
