import { storage } from '@/platform/storage';

/** Prices may depend on the country of the member's account with the app store. */
export const readStoreCountry = async () =>
  (await storage.getItem('countryCodeGoogleAccount')) ?? '';
