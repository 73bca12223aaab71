import { getAppname, isSelvane } from '../../constants/brand';
import { appLink, getReferralLink, selvaneAppLink } from '../../constants/links';
import { isIos } from '../../helpers/screen';
import { useDictionary } from '../../hooks/use-dictionary';
import { IconAppleSignup, IconPlayStore } from '../../icons/verification';
import { LIGHT_COLORS } from '../../theme';
import { links } from '@/platform/links';

import { UpdatePicture } from './pictures';
import { StatusPage } from './StatusPage';

async function openStore() {
  const isOpen = await links.open(isSelvane ? selvaneAppLink : appLink);
  // Without the store's own app, its page on the web.
  if (!isOpen) await links.open(getReferralLink());
}

/** This version is too old for the server. */
export function ForceUpdate() {
  const { getDico } = useDictionary();
  return (
    <StatusPage
      isHelpIcon
      Picture={UpdatePicture}
      title={getDico('please_update_app')}
      paragraphs={[getDico('update_to_continue_use_app', { appName: getAppname() })]}
      button={{
        label: getDico(isIos ? 'open_appstore' : 'open_playstore'),
        icon: isIos ? <IconAppleSignup fill={LIGHT_COLORS.WHITE} /> : <IconPlayStore />,
        onPress: () => void openStore(),
      }}
      testID="force-update"
    />
  );
}
