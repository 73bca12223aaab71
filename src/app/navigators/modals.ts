import type { ModalList } from '@/app/modals';

import { features } from './features';

/** The modals that screens open by name, with the options in which each differs from the usual. */
export const ListModal: ModalList = {
  // Account
  confirmLogout: {
    component: features.logout.component('ConfirmLogout'),
    configs: { animateIn: 'none' },
  },

  // Contact

  // My profile

  // Inviting

  // Filters
};
