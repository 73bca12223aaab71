/*
 * Draws the rocket for boosts beside the notification button, from the boost fields of the
 * member's own profile. A press on the rocket passes the photo rule before the purchase modal is
 * dispatched.
 */
import { useDispatch, useSelector } from 'react-redux';

import { selectMe, showBuyBoostModal, toNumber } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { NotificationButton } from '@/app/components/headers/NotificationButton';
import { AnimatedRocket } from '@/app/components/waiting/AnimatedRocket';
import { usePhotoRule } from '@/app/modals/main/use-photo-rule';

/** The right end of the headers above other members. */
export function BoostAndBell() {
  const dispatch = useDispatch();
  const withPhoto = usePhotoRule();
  const { boost, boostRemain, boostNumberRemain } = useSelector(selectMe);
  // The boost flag alone isn't enough: with boost 1 and 0 minutes left the rocket counts as not
  // boosted.
  const isBoosted = Boolean(boost) && toNumber(boostRemain) > 0;

  const offerBoost = () => withPhoto(() => dispatch(showBuyBoostModal()));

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
