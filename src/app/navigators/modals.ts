/*
 * Gathers the modals of several features in one table, from which a name leads to a component and
 * its options. Shared sets of options carry the common looks, and entries either take a set whole
 * or spread it and add keys of their own. In a spread the later key wins, so a key that overrides
 * has to stand after it: page is cover with hideBackDrop turned from true to false, and the rest
 * of cover stays. An entry without configs states no difference at all. Required makes the
 * compiler ask for an entry for each name in ModalList, optional ones too.
 */
import type { ModalList } from '@/app/modals/host/types';

import { features } from './features';

/**
 * The "as const" keeps 'bottom' a literal type instead of a plain string. Entries that name this
 * set without spreading it share the very same object, so it must not be changed at run time, and
 * an edit here reaches each modal built on it. For example, icebreakerGating spreads it and ends
 * up with position 'bottom', hasClose false and animateIn 'none'.
 */
const sheet = { position: 'bottom' } as const;
/** Lies over everything at once, and only its own content can close it. */
const cover = {
  isFull: true,
  hasClose: false,
  canPressBackdrop: false,
  hideBackDrop: true,
  animateIn: 'none',
} as const;
/** The same, on a ground of its own. */
const page = { ...cover, hideBackDrop: false };
/** Comes in from the right, with a header and a back arrow of its own. */
const sidePage = {
  isFull: true,
  hasClose: false,
  hideBackDrop: true,
  animateIn: 'slideIn',
  readyInsetTop: true,
  readyInsetBot: true,
} as const;

/** The modals that screens open by name, with the options in which each differs from the usual. */
export const ListModal: Required<ModalList> = {
  // Account
  confirmLogout: {
    component: features.logout.component('ConfirmLogout'),
    configs: { animateIn: 'none' },
  },
  forceSelvane: {
    component: features.brandChange.component('ForceSelvane'),
    configs: { ...cover, isFinal: true },
  },

  // Contact
  contactServices: {
    component: features.contact.component('ContactService'),
    configs: sidePage,
  },

  // My profile
  comeBack: { component: features.profilePrompts.component('ComeBack') },
  askEvolveProfile: { component: features.profilePrompts.component('AskEvolveProfile') },
  profileEvolve: {
    component: features.profilePrompts.component('ProfileEvolve'),
    configs: { ...page, readyInsetTop: true, readyInsetBot: true },
  },
  requirePhotoInfo: {
    component: features.profilePrompts.component('RequirePhotoInfo'),
    configs: page,
  },

  // Inviting
  highlightInvitation: {
    component: features.inviting.component('HighlightInvitation'),
    configs: sheet,
  },
  freeInvitation: { component: features.inviting.component('FreeInvitation'), configs: sheet },
  lastFreeInvitation: {
    component: features.inviting.component('LastFreeInvitation'),
    configs: sheet,
  },
  limitVisitProfile: { component: features.inviting.component('LimitVisitProfile') },
  reactionTour: {
    component: features.inviting.component('ReactionTour'),
    // The member to react to stays in sight.
    configs: { ...cover, ground: 'rgba(32,32,32,0.9)' },
  },
  confirmUnblockQuestion: {
    component: features.inviting.component('ConfirmUnblockQuestion'),
    configs: { hasClose: false },
  },
  icebreakerGating: {
    component: features.inviting.component('IcebreakerGating'),
    configs: { ...sheet, hasClose: false, animateIn: 'none' },
  },
  sendInvitation: {
    component: features.inviting.component('SendInvitationModal'),
    configs: { isFull: true, hasClose: false, hideBackDrop: true, readyInsetTop: true },
  },
  nonPremiumReactModal: {
    component: features.inviting.component('NonPremiumReactModal'),
    configs: { ...sheet, hasClose: false },
  },

  // Filters
  criteriaFilterField: {
    component: features.filters.component('CriteriaFilterFieldModal'),
    configs: { ...sidePage, skipExitAnimate: true },
  },
  advanceFilterPaymentRequire: {
    component: features.filters.component('AdvanceFilterPaymentRequireModal'),
    configs: { animateIn: 'none' },
  },
  criteriaFilterExplain: { component: features.filters.component('CriteriaFilterExplainModal') },
  chooseCountryFilter: {
    component: features.filters.component('ChooseCountryFilterModal'),
    configs: sidePage,
  },
  saveFilterForm: {
    component: features.filters.component('SaveFilterFormModal'),
    configs: { ...sheet, hasClose: false, readyInsetBot: true },
  },
  deleteSaveFilter: {
    component: features.filters.component('DeleteSaveFilterModal'),
    configs: { ...sheet, hasClose: false },
  },
};
