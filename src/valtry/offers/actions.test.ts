import { rootReducer } from '../vindara/root-reducer';
import { initialState, runHook, stored, withDevice } from '../testing/run-hook';
import { getOffers, getPromoProduction } from './actions';

withDevice();

const load = async (CONTENT: object, state = initialState()) => {
  const { actions } = await runHook(getOffers().onSuccessHook, { CONTENT });
  return actions.reduce(rootReducer, state).offers;
};

/** Not every offer has a title. */
const offers = { offer: [{ id: 1, total: '20,00 €' }] };
const benefits = { incognito: { premium: 'yes' }, invitation: { basic: '10' }, other: {} };

it('shows a man eight benefits in a fixed order, holes included', async () => {
  stored.set('entity', '1');
  const { benefits: shown } = await load({ offers, benefits });
  expect(shown).toHaveLength(8);
  expect(shown.map((benefit) => benefit?.key)).toEqual([
    'invitation',
    ...Array(5).fill(undefined),
    'incognito',
    undefined,
  ]);
  stored.set('entity', '2');
  expect((await load({ offers, benefits })).benefits.map((benefit) => benefit?.key)).toEqual(
    Object.keys(benefits),
  );
});

it('keeps the offers when a later answer holds none', async () => {
  const state = { ...initialState(), offers: await load({ offers }) };
  expect(await load({ offers: { offer: [] } }, state)).toMatchObject({
    offers: [{ total: '20,00 €' }],
    error: 'No offer found!',
    isFetching: false,
  });
});

it('asks for a product by its id', () => {
  expect(getPromoProduction('boost_1').uriQueries).toEqual({ product_id: 'boost_1' });
});
