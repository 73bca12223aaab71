/*
 * Builds the header of the search screen: second chance and filters on the left, logo or incognito
 * badge in the middle, boost and bell on the right. What it shows follows from the route's
 * canBack, the member's incognito setting and the screen's width. It also answers a deep link to
 * the filters, which reaches it through the store. While a photo is being insisted on, the filters
 * stay shut and a press on their button calls the photo check instead.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { clearDeeplinkPushNotification, type ApplicationState } from '@dmrdev/valtry';
import { Row } from '@/app/components/containers';
import { SETTLING_TIME } from '@/app/components/frames/Settling';
import { DefaultHeader } from '@/app/components/headers/DefaultHeader';
import { useDebounce } from '@/app/hooks/timing';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useOnValue } from '@/app/hooks/use-on-change';
import { Logo } from '@/app/icons/brand';
import { IconTune } from '@/app/icons/navigation';
import { MainContext } from '@/app/modals/main/MainContext';
import type { ScreenProps } from '@/app/navigation/routes';
import { BoostAndBell } from '@/app/screens/discovery/BoostAndBell';
import { SPACING } from '@/app/theme';
import { useScreenSize } from '@/platform/screen';
import { Touchable } from '@/platform/touchable';

import { Incognito } from './Incognito';
import { SecondChanceButton } from './SecondChanceButton';

/** Leaves room for two buttons on either side. */
const NARROW_LOGO = { width: 108, height: 18 };

export function SearchProfileHeader(screen: ScreenProps<'Search'>) {
  const { navigation, route } = screen;
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const isNarrow = useScreenSize().width < 360;
  const { isShowForcePhoto, onCheckPhotoUser } = use(MainContext);
  const isIncognito = useSelector(
    ({ monprofil }: ApplicationState) => monprofil.monprofil.incognitoEnable,
  );

  // The filters move to the arrow's place when it goes: not under a second tap.
  const canBack = Boolean(route.params?.canBack);
  // The arrow comes at once, through the right-hand side, but goes only when the debounced value
  // has followed. In between it is still drawn, though disabled, since SecondChanceButton looks at
  // canBack itself.
  const hasArrow = useDebounce(canBack, SETTLING_TIME) || canBack;

  const isLinkedToFilters = useSelector(
    ({ deepLinkState }: ApplicationState) => deepLinkState.data === 'searchScreen',
  );
  // The link is cleared before anything opens, so that it is used up even when the photo check
  // keeps the filters shut. Clearing turns the value false, and the guard lets that second run end
  // without effect.
  useOnValue(isLinkedToFilters, () => {
    if (!isLinkedToFilters) return;
    dispatch(clearDeeplinkPushNotification());
    if (!isShowForcePhoto) navigation.navigate('SearchFilter');
  });

  return (
    <DefaultHeader
      left={
        <Row style={styles.left}>
          {hasArrow && <SecondChanceButton {...screen} />}
          <Touchable
            accessibilityLabel={getDico('filters')}
            hitSlop={{ top: 20, bottom: 20, left: 12, right: 20 }}
            onPress={
              isShowForcePhoto ? onCheckPhotoUser : () => navigation.navigate('SearchFilter')
            }
            testID="btn-search-header-filter"
          >
            <IconTune />
          </Touchable>
        </Row>
      }
      middle={isIncognito ? <Incognito /> : <Logo {...(isNarrow && NARROW_LOGO)} />}
      right={<BoostAndBell />}
    />
  );
}

/**
 * The hit areas of the two buttons reach 12 points each into this gap; with less than 24 between
 * them they would overlap.
 */
const styles = StyleSheet.create({ left: { zIndex: 1, gap: SPACING.SPACE_24 } });
