import { getAppname } from '../../constants/brand';
import { isIos } from '../../helpers/screen';
import { useDictionary } from '../../hooks/use-dictionary';
import { IconAppleSignup, IconPlayStore } from '../../icons/verification';
import { openStore } from '../../navigation/app-store';
import { LIGHT_COLORS } from '../../theme';

import { UpdatePicture } from './pictures';
import { StatusPage } from './StatusPage';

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
