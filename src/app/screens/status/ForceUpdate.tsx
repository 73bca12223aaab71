import { getAppname } from '../../constants/brand';
import { isIos } from '../../helpers/screen';
import { useDictionary } from '../../hooks/use-dictionary';
import { IconAppleSignup, IconPlayStore } from '../../icons/verification';
import { openStore } from '../../navigation/app-store';
import { LIGHT_COLORS } from '../../theme';
import { restartApp, restartUpdates } from '@/platform/restart';

import { UpdatePicture } from './pictures';
import { StatusPage } from './StatusPage';

const inStore = {
  label: isIos ? 'open_appstore' : 'open_playstore',
  icon: isIos ? <IconAppleSignup fill={LIGHT_COLORS.WHITE} /> : <IconPlayStore />,
  onPress: () => void openStore(),
};

/** This version is too old for the server. */
export function ForceUpdate() {
  const { getDico } = useDictionary();
  const way = restartUpdates ? { label: 'update', onPress: restartApp } : inStore;
  return (
    <StatusPage
      isHelpIcon
      isPictureLarge
      Picture={UpdatePicture}
      title={getDico('please_update_app')}
      paragraphs={[getDico('update_to_continue_use_app', { appName: getAppname() })]}
      button={{ ...way, label: getDico(way.label) }}
      testID="force-update"
    />
  );
}
