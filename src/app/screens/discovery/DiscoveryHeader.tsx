import { use } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { showBuyBoostModal, type ApplicationState } from '@dmrdev/valtry';
import { AnimatedRocket, DefaultHeader, Row } from '@/app/components';
import { useDictionary } from '@/app/hooks';
import { MainContext } from '@/app/modals';
import { NotificationButton } from '@/app/components/headers/NotificationButton';
import { SPACING } from '@/app/theme';

export function DiscoveryHeader() {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const { isShowForcePhoto, onCheckPhotoUser } = use(MainContext);
  const { boost, boostRemain, boostNumberRemain } = useSelector(
    (state: ApplicationState) => state.monprofil.monprofil,
  );
  const isBoosted = Boolean(boost) && Number(boostRemain) > 0;

  const offerBoost = () => (isShowForcePhoto ? onCheckPhotoUser() : dispatch(showBuyBoostModal()));

  return (
    <DefaultHeader
      left={null}
      leftTitle
      right={
        <Row style={{ gap: SPACING.SPACE_24 }}>
          <AnimatedRocket
            // Boosts that are left start from their card.
            disabled={isBoosted || Boolean(boostNumberRemain)}
            isBoost={isBoosted}
            showBoost={offerBoost}
          />
          <NotificationButton />
        </Row>
      }
      title={getDico('discovery')}
      titleStyle={{ marginLeft: 0 }}
    />
  );
}
