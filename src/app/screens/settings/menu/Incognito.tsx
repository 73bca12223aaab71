import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import {
  selectMe,
  showBuyIncognitoModeModal,
  updateMyProfil,
  type ApplicationState,
} from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { SwitchComponent } from '@/app/components/switches/SwitchComponent';
import { Span } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useIncognitoValidity } from '@/app/hooks/use-incognito-validity';
import { MainContext } from '@/app/modals/main/MainContext';
import { SPACING, STYLES } from '@/app/theme';

import { MenuDetail } from './MenuItem';

export function Incognito() {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const { isShowForcePhoto, onCheckPhotoUser } = use(MainContext);
  const me = useSelector(selectMe);
  const isUpdating = useSelector((state: ApplicationState) => state.updatedProfil.isFetching);
  const label = getDico('description_1_incognito_mode');
  const validity = useIncognitoValidity();

  function change(isOn: boolean) {
    if (!me.uuid) return;
    if (isShowForcePhoto) onCheckPhotoUser();
    else if (!me.canEditIncognito) dispatch(showBuyIncognitoModeModal());
    else dispatch(updateMyProfil(me.uuid, { account: { incognito_enable: isOn ? 1 : 0 } }));
  }

  return (
    <MenuDetail>
      <Row style={styles.row}>
        <Span style={styles.label}>{label}</Span>
        {isUpdating ? (
          <LoadingMaterialIndicator color={STYLES.GREEN_400} />
        ) : (
          <SwitchComponent
            accessibilityLabel={label}
            backgroundActive={STYLES.GREEN_400}
            backgroundInactive={STYLES.NEUTRAL_BLUE_300}
            barHeight={26}
            changeValueImmediately={false}
            circleBorderActiveColor={STYLES.GREEN_400}
            circleBorderInactiveColor={STYLES.NEUTRAL_BLUE_300}
            circleBorderWidth={2}
            circleSize={26}
            onValueChange={change}
            renderActiveText={false}
            renderInActiveText={false}
            testID="switch-incognito"
            value={Boolean(me.incognitoEnable)}
          />
        )}
      </Row>
      {me.canEditIncognito && me.incognitoExpiredDate ? (
        <Span color={STYLES.NEUTRAL_BLUE_700} size={12}>
          {validity}
        </Span>
      ) : null}
    </MenuDetail>
  );
}

const styles = StyleSheet.create({ row: { gap: SPACING.SPACE_16 }, label: { flex: 1 } });
