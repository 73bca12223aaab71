import { useQuery } from '@tanstack/react-query';
import { useStore } from 'react-redux';

import { priceOffer, type ApplicationState } from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';

import { readStoreCountry } from '@/app/screens/payment/store-country';

/** Not through `getPromo`: whatever that finds is followed by a screen of its own. */
async function lookUp(id: string, { offers, eliteOffers }: ApplicationState['offers']) {
  const usual = [...offers, ...eliteOffers].find((offer) => String(offer.id) === id);
  if (usual) return { offer: priceOffer(usual), isUsed: false };
  const country = await readStoreCountry();
  const found = await VindaraClient.getInstance().findPromotion(btoa(id), country);
  const offer = found.offer && priceOffer(found.offer);
  if (offer?.price === undefined) throw new Error('The offer has no price');
  return { offer, isUsed: found.isUsed };
}

/** The offer of this id with its prices, as they are now. */
export function usePromotedOffer(id: unknown) {
  const store = useStore<ApplicationState>();
  return useQuery({
    queryKey: ['promotedOffer', id],
    queryFn: () => lookUp(String(id), store.getState().offers),
    enabled: Boolean(id),
    gcTime: 0,
    retry: false,
  });
}
