/*
 * Mounts one window for each product in a table and opens it by its flag in the store. A window
 * renders nothing before its first opening, which is what delays the fetch of the products' code.
 */
import { useDispatch, useSelector } from 'react-redux';

import {
  hideBuyBackModal,
  hideBuyBoostModal,
  hideBuyIncognitoModeModal,
  hideBuySuperInvitationModal,
  type ApplicationState,
} from '@dmrdev/valtry';

import { useWasOpened } from '@/app/hooks/use-was-opened';

import { features } from '../features';
import { WindowBoundary } from './WindowBoundary';

/**
 * Calling this fetches nothing; rendering the result does. The four sheets share one feature, so a
 * single fetch serves them all.
 */
const sheet = (name: Parameters<typeof features.products.component>[0]) =>
  features.products.component(name, null);

/**
 * `slice` is the key in the state, the React key and the boundary's place. `as const` keeps it a
 * literal, which lets `state[slice].open` be typed.
 */
const PRODUCTS = [
  { slice: 'buyBackModal', Sheet: sheet('BuyBackModal'), hide: hideBuyBackModal },
  {
    slice: 'buySuperInvitationModal',
    Sheet: sheet('BuySuperInvitationModal'),
    hide: hideBuySuperInvitationModal,
  },
  {
    slice: 'buyIncognitoModeModal',
    Sheet: sheet('BuyIncognitoModeModal'),
    hide: hideBuyIncognitoModeModal,
  },
  { slice: 'buyBoostModal', Sheet: sheet('BoostModal'), hide: hideBuyBoostModal },
] as const;

/** The offers of single products, opened from anywhere. Their code comes with the first one. */
export const ProductModalHost = () =>
  PRODUCTS.map((product) => <ProductModal key={product.slice} {...product} />);

function ProductModal({ slice, Sheet, hide }: (typeof PRODUCTS)[number]) {
  const dispatch = useDispatch();
  const visible = useSelector((state: ApplicationState) => state[slice].open);
  if (!useWasOpened(visible)) return null;
  // Sheet and boundary share this pair, so a failure sheet closes the same flag.
  const window = { visible, onDismiss: () => void dispatch(hide()) };
  return (
    <WindowBoundary {...window} place={slice}>
      <Sheet {...window} />
    </WindowBoundary>
  );
}
