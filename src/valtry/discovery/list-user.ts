import { createSignal } from '@/platform/signal';

import type { Id } from '../core/state/ids';
import type { Utilisateur } from '../members/records';

/** The lists that the browsing walks through; the server gets the name as `source`. */
export const LIST_USER = {
  RECOMMEND: 'recommend',
  REVERSE_MATCH: 'reverse_match',
  ONLINE: 'online',
  AROUND_ME: 'around_me',
  JUST_REGISTER: 'just_register',
  SEARCH: 'search',
} as const;

export type ListUser = (typeof LIST_USER)[keyof typeof LIST_USER];

/** Where the member is in the browsing. */
export interface NavigateInfo {
  /** -1 stands before the first profile. */
  index: number;
  uuid?: Id;
  list?: ListUser;
  user?: Utilisateur;
  /** The profile before this one was passed over. */
  isRefused?: boolean;
}

type BackFrom = Omit<NavigateInfo, 'isRefused'>;

const START: NavigateInfo = { index: -1 };

/** Remembers the way through the lists, so that the member can go back one profile. */
class DiscoveryCursor {
  private current = START;
  private lastRefused: Partial<NavigateInfo> = {};
  private backFrom: BackFrom | null = null;
  private moves = createSignal();

  /** Returns the function that ends the subscription. */
  onMove = this.moves.on;

  setNavigateInfo(info: NavigateInfo) {
    if (info.isRefused) this.lastRefused = this.current;
    this.current = info;
    this.moves.emit();
  }

  setCurrentIndex(index: number) {
    this.setNavigateInfo({ ...this.current, index, isRefused: false });
  }

  setLastBackFrom(from: BackFrom | null) {
    this.backFrom = from;
  }

  reset() {
    this.current = START;
    this.lastRefused = {};
    this.backFrom = null;
  }

  getNavigateInfo = () => this.current;
  getCurrentIndex = () => this.current.index;
  getCurrentList = () => this.current.list;
  getCurrentUser = () => this.current.user;
  getUuid = () => this.current.uuid;
  getLastRefusedInfo = () => this.lastRefused;
  getLastBackFrom = () => this.backFrom;
}

export const ListUserService = new DiscoveryCursor();
