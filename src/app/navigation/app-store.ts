import { isSelvane } from '@/app/constants/brand';
import {
  appLink,
  REFERRAL_LINK_SELV,
  REFERRAL_LINK_VDA,
  selvaneAppLink,
} from '@/app/constants/links';
import { links } from '@/platform/links';

/** A brand's page in the store's own app, or on the web where there is no such app. */
export async function openStore({ ofSelvane = isSelvane } = {}) {
  if (await links.open(ofSelvane ? selvaneAppLink : appLink)) return;
  await links.open(ofSelvane ? REFERRAL_LINK_SELV : REFERRAL_LINK_VDA);
}
