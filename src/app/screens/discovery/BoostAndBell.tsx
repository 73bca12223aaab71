import { use } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { showBuyBoostModal, type ApplicationState } from '@dmrdev/valtry';
import { AnimatedRocket, Row } from '@/app/components';
import { MainContext } from '@/app/modals';
import { NotificationButton } from '@/app/components/headers/NotificationButton';

/** The right end of the headers above other members. */
export function BoostAndBell() {
  const dispatch = useDispatch();
  const { isShowForcePhoto, onCheckPhotoUser } = use(MainContext);
  const { boost, boostRemain, boostNumberRemain } = useSelector(
    (state: ApplicationState) => state.monprofil.monprofil,
  );
  const isBoosted = Boolean(boost) && Number(boostRemain) > 0;

  const offerBoost = () => (isShowForcePhoto ? onCheckPhotoUser() : dispatch(showBuyBoostModal()));

  return (
    <Row>
      <AnimatedRocket
        // Boosts that are left start from their card.
        disabled={isBoosted || Boolean(boostNumberRemain)}
        isBoost={isBoosted}
        showBoost={offerBoost}
      />
      <NotificationButton />
    </Row>
  );
}
