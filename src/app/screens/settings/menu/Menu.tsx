import { useIsFocused, useNavigation } from '@react-navigation/native';
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { hideMessage, listLanguages, selectDistanceUnit, selectMe, toNumber } from '@dmrdev/valtry';
import { IS_SELVANE_ANDROID, isSelvane } from '@/app/constants/brand';
import { HELP_CENTRE } from '@/app/constants/links';
import { capitalize } from '@/app/helpers/text';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { IconConvertMyProfile } from '@/app/icons/attributes';
import { IconHelp } from '@/app/icons/navigation';
import { IconIncognitoMode } from '@/app/icons/premium';
import * as icons from '@/app/icons/settings';
import { IconEye } from '@/app/icons/verification';
import { MainContext } from '@/app/modals/main/MainContext';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';
import { asyncLogout } from '@/app/service/log-out';
import { ANALYTIC_EVENTS, LogService } from '@/app/service/log-service';
import { SPACING, STYLES } from '@/app/theme';

import { DeveloperRows } from './DeveloperRows';
import { Distances } from './Distances';
import { Incognito } from './Incognito';
import { Measuring } from './Measuring';
import { MenuItem } from './MenuItem';
import { PhoneNumber } from './PhoneNumber';
import { mayHavePass, shortenEmail } from './rules';

export type Dialog = 'pass' | 'password' | 'blocklist' | 'suspend' | 'delete' | 'language';
type Section = 'phone' | 'distance' | 'account' | 'incognito';

const ICON = { width: 16, height: 20, color: STYLES.NEUTRAL_BLUE_900 };
const VARIANT = { ...ICON, isSettingPage: true };

interface MenuProps {
  onOpen: (dialog: Dialog) => void;
  onOpenPass: () => void;
}

export function Menu({ onOpen, onOpenPass }: MenuProps) {
  const { getDico } = useDictionary();
  const locale = useLocale();
  const { navigate } = useNavigation();
  const dispatch = useDispatch();
  const { showModal } = use(MainContext);
  const me = useSelector(selectMe);
  const unit = useSelector(selectDistanceUnit);
  const [opened, setOpened] = useState<Partial<Record<Section, boolean>>>({});
  const language = listLanguages.find(({ id }) => id === locale);
  const isLocked = toNumber(me.vanish) > 0;
  useOnChange(useIsFocused(), () => setOpened({ ...opened, account: false }));

  const section = (name: Section) => ({
    isOpen: Boolean(opened[name]),
    onPress: () => setOpened({ ...opened, [name]: name === 'phone' || !opened[name] }),
  });

  const openLogged = (dialog: Dialog, event: string) => () => {
    void LogService.sendLogAnalyticEvent(event);
    onOpen(dialog);
  };

  function logout() {
    dispatch(hideMessage());
    if (me.connectBy) showModal('confirmLogout');
    else void asyncLogout(dispatch);
  }

  return (
    <View style={styles.card}>
      <MenuItem
        icon={<icons.IconEmailMyAccount {...VARIANT} />}
        isHide={!me.editEmail && !me.signupBy}
        label="email"
        onPress={() => navigate('ChangeEmail')}
        textValue={shortenEmail(me.email)}
      />
      <MenuItem
        {...section('phone')}
        icon={<icons.IconPhoneMyAccount {...ICON} />}
        isHide={!me.editPhone}
        label="phone_number"
      >
        <PhoneNumber />
      </MenuItem>
      <MenuItem
        icon={<icons.IconLockMyProfile {...VARIANT} />}
        isHide={!me.editPassword && !me.signupBy}
        label="password"
        onPress={() => onOpen('password')}
      />
      <MenuItem
        icon={<icons.IconLanguageMyProfile {...VARIANT} />}
        isHide={!isSelvane}
        label="language"
        onPress={() => onOpen('language')}
        tag={language && `${capitalize(language.franceName, 'fr')} ${language.code}`}
      />
      <MenuItem
        icon={<icons.IconDarkMode {...ICON} />}
        label="dark_mode"
        onPress={() => navigate('DarkMode')}
      />
      <MenuItem
        {...section('distance')}
        icon={<icons.IconDistanceMyProfile {...VARIANT} />}
        isHide={!isSelvane}
        label="show_distance_in"
        tag={capitalize(unit)}
      >
        <Distances uuid={me.uuid} />
      </MenuItem>
      <MenuItem
        icon={<icons.IconBlackListMyProfile {...VARIANT} />}
        label="blacklist"
        onPress={() => onOpen('blocklist')}
      />
      <MenuItem
        icon={<IconHelp {...ICON} isFullBackground />}
        label="help"
        onPress={() => openLinkInappbrowser(HELP_CENTRE)}
      />
      <MenuItem
        icon={<icons.IconServiceClientMyProfile {...VARIANT} />}
        label="customer_service"
        onPress={() => showModal('contactServices')}
        testID="btn-service-client"
      />
      <MenuItem
        {...section('account')}
        icon={<icons.IconAccountMyProfile {...VARIANT} />}
        label="my_account"
        testID="btn-mon-compte-section"
      >
        <MenuItem isHide={!mayHavePass(me)} label="my_pass" onPress={onOpenPass} />
        <MenuItem
          disabled={isLocked}
          label="suspend_my_account"
          onPress={openLogged('suspend', ANALYTIC_EVENTS.CLICK_SUSPEND_MY_ACCOUNT_SETTINGS)}
        />
        <MenuItem
          disabled={isLocked}
          label="delete_my_account"
          onPress={openLogged('delete', ANALYTIC_EVENTS.CLICK_DELETE_MY_ACCOUNT_SETTINGS)}
          testID="btn-delete-my-account-settings"
        />
      </MenuItem>
      <DeveloperRows />
      <MenuItem
        {...section('incognito')}
        icon={<IconIncognitoMode {...VARIANT} />}
        label="title_1_incognito_mode"
      >
        <Incognito />
      </MenuItem>
      <MenuItem
        icon={<IconConvertMyProfile {...ICON} />}
        label="description_chaperone_1_user"
        onPress={() => navigate('TutorChaperone')}
        tag={me.chaperonEmail && getDico('description_chaperone_2_user')}
        testID="menu-chaperone"
      />
      <MenuItem
        icon={<icons.IconCguMyProfile {...VARIANT} />}
        label="cgu_menu_title"
        onPress={() => navigate('CGU')}
      />
      <MenuItem
        icon={<icons.IconPrivateMyProfile {...VARIANT} />}
        label="privacy_policy"
        onPress={() => (isSelvane ? navigate('Privacy') : navigate('DataPrivacy'))}
      />
      {IS_SELVANE_ANDROID && <Measuring icon={<IconEye {...ICON} />} />}
      <MenuItem
        icon={<icons.IconLegalNoticeMyProfile {...VARIANT} />}
        label="legal_notice"
        onPress={() => navigate('LegalNotice')}
      />
      <MenuItem
        icon={<icons.IconLogoutMyProfile {...ICON} />}
        label="logout"
        onPress={logout}
        testID="btn-logout"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Its colour shows as a line between the rows.
  card: {
    gap: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: SPACING.SPACE_16,
    borderColor: STYLES.SAPPHIRE_200,
    backgroundColor: STYLES.SAPPHIRE_200,
  },
});
