import { useDispatch } from 'react-redux';

import { ClientConfiguration, renewToken, startXmpp, stopXmpp } from '@dmrdev/valtry';
import { Glyph, type GlyphName } from '@/app/components/Glyph';
import { useReloadApp } from '@/app/hooks/app-state';
import { STYLES } from '@/app/theme';

import { MenuItem } from './MenuItem';

/** For those who test the app; members never see them. */
export function DeveloperRows() {
  const dispatch = useDispatch();
  const { reloadApp } = useReloadApp();
  const { mode = 'prod' } = ClientConfiguration.getInstance().getConfigs();
  if (mode === 'prod') return null;
  const rows: [string, GlyphName, string, () => unknown][] = [
    ['reset token', 'account-sync', STYLES.CRIMSON_300, () => dispatch(renewToken())],
    ['restart', 'restart-alert', STYLES.GOLD_500, () => reloadApp(1000)],
    ['stop xmpp', 'lan-disconnect', STYLES.CRIMSON_500, () => stopXmpp()],
    ['start xmpp', 'lan-connect', STYLES.SUCCESS_500, () => startXmpp()],
  ];
  return rows.map(([label, glyph, color, onPress]) => (
    <MenuItem
      key={label}
      icon={<Glyph color={color} name={glyph} size={16} />}
      label={label}
      onPress={onPress}
    />
  ));
}
