import { useDispatch, useSelector } from 'react-redux';

import {
  hideBuyBackModal,
  hideBuyBoostModal,
  hideBuyIncognitoModeModal,
  hideBuySuperInvitationModal,
  type ApplicationState,
} from '@dmrdev/valtry';

import { PrimaryText } from '@/app/components/text';
import { BottomModal } from '@/app/components/modals/shells/BottomModal';

const PRODUCTS = [
  { name: 'BuyBackModal', slice: 'buyBackModal', hide: hideBuyBackModal },
  {
    name: 'BuySuperInvitationModal',
    slice: 'buySuperInvitationModal',
    hide: hideBuySuperInvitationModal,
  },
  {
    name: 'BuyIncognitoModeModal',
    slice: 'buyIncognitoModeModal',
    hide: hideBuyIncognitoModeModal,
  },
  { name: 'BoostModal', slice: 'buyBoostModal', hide: hideBuyBoostModal },
] as const;

/** The offers of single products, opened from anywhere. One that isn't built yet shows its name. */
export const ProductModalHost = () =>
  PRODUCTS.map((product) => <ProductModal key={product.name} {...product} />);

function ProductModal({ name, slice, hide }: (typeof PRODUCTS)[number]) {
  const dispatch = useDispatch();
  const visible = useSelector((state: ApplicationState) => state[slice].open);
  return (
    <BottomModal showClose onDismiss={() => dispatch(hide())} visible={visible}>
      <PrimaryText textAlign="center">{name}</PrimaryText>
    </BottomModal>
  );
}
