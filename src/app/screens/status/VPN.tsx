import { useSelector } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';

import { getAppname } from '../../constants/brand';
import { useDictionary } from '../../hooks/use-dictionary';
import { IconVPN } from '../../icons/illustrations/vpn';
import { NavigationService } from '../../navigation/navigation-service';
import { StatusPage } from './StatusPage';

/** The server refuses connections that hide where they come from. */
export function VPN() {
  const { getDico } = useDictionary();
  const isSignedIn = useSelector(({ auth }: ApplicationState) => Boolean(auth.token && auth.uuid));
  const leave = () =>
    isSignedIn
      ? NavigationService.goBack()
      : NavigationService.navigate('HomeStack', { screen: 'Home', pop: true }, { pop: true });
  return (
    <StatusPage
      closeAction={leave}
      Picture={IconVPN}
      title={getDico('you_are_using_vpn_proxy')}
      paragraphs={[
        `➡️ ${getDico('please_deactive_vpn')}`,
        getDico('blocking_vpns_proxy_allows_fight_against_scammers'),
        `${getDico('site_full_secured', { app_name: getAppname() })} Certificat SSL 256 bits ${getDico('and_url')} https://`,
      ]}
      button={{ label: getDico('I_disable_my_vpn'), onPress: leave }}
      testID="vpn"
    />
  );
}
