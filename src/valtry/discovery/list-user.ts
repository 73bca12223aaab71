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
  /** Who has had their turn since the list was asked for, and may be in it all the same. */
  passed?: (Id | undefined)[];
}

type BackFrom = Omit<NavigateInfo, 'isRefused'>;

const START: NavigateInfo = { index: -1 };

/** Of so many the server may not have heard yet when a list begins anew. */
const JUST_PASSED = 2;

/** Remembers the way through the lists, so that the member can go back one profile. */
class DiscoveryCursor {
  private current = START;
  private lastRefused: Partial<NavigateInfo> = {};
  private backFrom: BackFrom | null = null;
  private moves = createSignal();

  /** Returns the function that ends the subscription. */
  onMove = this.moves.on;

  setNavigateInfo(info: NavigateInfo) {
    const { current } = this;
    if (info.isRefused) this.lastRefused = current;
    const passed = info.isRefused ? [...(current.passed ?? []), current.uuid] : info.passed;
    this.current = { ...info, ...(passed && { passed }) };
    this.moves.emit();
  }

  setCurrentIndex(index: number) {
    this.setNavigateInfo({ ...this.current, index, isRefused: false });
  }

  /** The list begins anew, and may bring back whoever was passed over long ago. */
  forgetPassed() {
    const { passed = [] } = this.current;
    passed.splice(0, passed.length - JUST_PASSED);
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
