import { CONSTANTS } from '@/app/constants/links';
import { isSelvane } from '@/app/constants/brand';

const { LINK_CGU, LINK_CGU_SELVANE, LINK_PRIVACY, LINK_PRIVACY_SELVANE } = CONSTANTS;

export const linkCgu = isSelvane ? LINK_CGU_SELVANE : LINK_CGU;
export const linkPrivacy = isSelvane ? LINK_PRIVACY_SELVANE : LINK_PRIVACY;

export const isTermsPage = (address: string) =>
  address === LINK_CGU || address === LINK_CGU_SELVANE;
export const isPrivacyPage = (address: string) =>
  address === LINK_PRIVACY || address === LINK_PRIVACY_SELVANE;

/** The addresses stand at the odd places; the mark that ends a sentence is none of theirs. */
export const splitAtAddresses = (text: string) => text.split(/(https?:\/\/[\w.:/-]*[\w/])/);

export const getHostName = (uri: string) => /:\/\/(?:www\d?\.)?([^/:]*)/i.exec(uri)?.[1] ?? '';
