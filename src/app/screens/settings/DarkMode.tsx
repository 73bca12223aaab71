/*
 * Lets the member pick the light, dark or system theme. A tap on a row changes local state and
 * nothing else; the mode is stored when the close button is pressed. The app is then reloaded if
 * the mode differs from the stored one, and otherwise the screen just goes back.
 */
import { useState } from 'react';

import { ActionButton } from '@/app/components/buttons/ActionButton';
import { IconInCircleBox } from '@/app/components/containers';
import { RadioRow } from '@/app/components/fields/choices/RadioRow';
import { Panel, PanelCard } from '@/app/components/frames/Panel';
import { useReloadApp } from '@/app/hooks/app-state';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { IconDarkMode } from '@/app/icons/settings';
import type { ScreenProps } from '@/app/navigation/routes';
import { getThemeMode, setThemeMode, type ThemeMode } from '@/app/theme/mode';

import { Page } from './Page';

/**
 * Each entry holds the mode, the label key and, for 'system' alone, the key of a second line.
 */
const CHOICES: [ThemeMode, label: string, secondLine?: string][] = [
  ['light', 'dark_mode_light'],
  ['dark', 'dark_mode_dark'],
  ['system', 'dark_mode_system', 'dark_mode_system_subtitle'],
];

export function DarkMode({ navigation }: ScreenProps<'DarkMode'>) {
  const { getDico } = useDictionary();
  const { reloadApp } = useReloadApp();
  // A draft that starts from the stored mode. Leaving by the header arrow does not run close, so
  // the draft is dropped.
  const [selected, select] = useState(getThemeMode() as ThemeMode);

  function close() {
    // Has to be read before setThemeMode replaces the stored mode. With 'light' stored and 'dark'
    // selected it is true and the app reloads; with 'light' selected again it is false.
    const isChanged = selected !== getThemeMode();
    setThemeMode(selected);
    if (isChanged) reloadApp();
    else navigation.goBack();
  }

  return (
    <Page testID="screen-dark-mode" title={getDico('apparence')}>
      <Panel
        actions={<ActionButton label="close" onPress={close} testID="btn-close-appearance" />}
        picture={
          <IconInCircleBox size={88}>
            <IconDarkMode />
          </IconInCircleBox>
        }
        text={getDico('dark_mode_subtitle')}
      >
        <PanelCard accessibilityLabel={getDico('apparence')} accessibilityRole="radiogroup">
          {CHOICES.map(([mode, label, secondLine]) => (
            <RadioRow
              key={mode}
              isChosen={mode === selected}
              label={getDico(label)}
              onPress={() => select(mode)}
              secondLine={getDico(secondLine)}
              testID={`theme-${mode}`}
            />
          ))}
        </PanelCard>
      </Panel>
    </Page>
  );
}
