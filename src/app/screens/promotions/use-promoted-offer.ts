import { useQuery } from '@tanstack/react-query';
import { useStore } from 'react-redux';

import { Offer, priceOffer, type ApplicationState } from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';

import { readStoreCountry } from '@/app/screens/payment/store-country';

/** Not through `getPromo`: whatever that finds is followed by a screen of its own. */
async function lookUp(id: string, { offers, eliteOffers }: ApplicationState['offers']) {
  const usual = [...offers, ...eliteOffers].find((offer) => String(offer.id) === id);
  if (usual) return { offer: priceOffer(usual), isUsed: false };
  const reply = await VindaraClient.getInstance().requestServer({
    type: 'promotion',
    uriQueries: { code: btoa(id), store_country: await readStoreCountry() },
  });
  const [found] = reply?.CONTENT?.offers?.offer ?? [];
  const offer = found ? priceOffer(new Offer(found)) : undefined;
  if (offer?.price === undefined) throw new Error('The offer has no price');
  return { offer, isUsed: Boolean(reply?.CONTENT.promo_used) };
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
