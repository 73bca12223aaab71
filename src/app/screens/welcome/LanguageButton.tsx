import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Flag } from '@/app/components/fields/countries/Flag';
import { PrimaryText } from '@/app/components/text';
import { useConfigApp } from '@/app/hooks/use-config-app';
import { useLocale } from '@/app/hooks/use-dictionary';
import { useWasOpened } from '@/app/hooks/use-was-opened';
import { IconDownSettingPage } from '@/app/icons/navigation';
import { LIGHT_COLORS, SPACING } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { ChangeLanguageModal } from './ChangeLanguageModal';
import { useLanguageOptions } from './use-language';

export function LanguageButton() {
  const [isOpen, setIsOpen] = useState(false);
  const wasOpened = useWasOpened(isOpen);
  const options = useLanguageOptions();
  const locale = useLocale();
  const { onChangeLanguageConfig } = useConfigApp();
  const current = options.find(({ id }) => id === locale);

  function choose(id: string) {
    setIsOpen(false);
    if (id !== locale) void onChangeLanguageConfig(id);
  }

  return (
    <>
      <Touchable
        accessibilityLabel={current?.name}
        hitSlop={8}
        onPress={() => setIsOpen(true)}
        style={styles.button}
        testID="btn-language-selector"
      >
        <View style={styles.flag}>{current?.flag_url && <Flag url={current.flag_url} />}</View>
        <PrimaryText color={LIGHT_COLORS.NEUTRAL_BLUE_900} size={14}>
          {current?.name}
        </PrimaryText>
        <IconDownSettingPage />
      </Touchable>
      {wasOpened && (
        <ChangeLanguageModal
          languageCurrent={locale}
          onDismiss={() => setIsOpen(false)}
          options={options}
          setDataSelectedLanguage={choose}
          visible={isOpen}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: SPACING.SPACE_8,
    minHeight: 36,
    paddingVertical: SPACING.SPACE_4,
    paddingLeft: SPACING.SPACE_8,
    paddingRight: SPACING.SPACE_12,
    borderRadius: 18,
    backgroundColor: LIGHT_COLORS.GREEN_300,
  },
  flag: { width: 24, height: 24 },
});
