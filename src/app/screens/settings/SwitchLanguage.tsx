/*
 * Lets the member choose the language of the app in a modal page. A tap on a language only marks
 * it; validate sends it to the server and, once it is recorded there, applies it to the app's
 * configuration, renews the token and restarts the app after a pause. A refusal leaves the dialog
 * open with an error message.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';

import { displayError, displaySuccess, renewToken } from '@dmrdev/valtry';
import { VindaraClient } from '@dmrdev/valtry/vindara/client';
import { TwoButtonSubmit } from '@/app/components/buttons/TwoButtonSubmit';
import { IconInBox } from '@/app/components/containers';
import { ChoiceGroup } from '@/app/components/fields/choices/ChoiceGroup';
import { ItemLanguageApp } from '@/app/components/fields/countries/ItemLanguageApp';
import { Panel, PanelText } from '@/app/components/frames/Panel';
import { useReloadApp } from '@/app/hooks/app-state';
import { useConfigApp } from '@/app/hooks/use-config-app';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import { IconLanguageMyProfile } from '@/app/icons/settings';
import { useLanguageOptions } from '@/app/screens/welcome/use-language';
import { SPACING, STYLES } from '@/app/theme';

import { Page, PageModal, type DialogProps } from './Page';

/** Time to read the message. */
const RESTART_AFTER = 4000;

export function SwitchLanguage({ visible, onDismiss }: DialogProps) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const { onChangeLanguageConfig } = useConfigApp();
  const { reloadApp } = useReloadApp();
  const options = useLanguageOptions();
  const locale = useLocale();
  // Undefined until a language is tapped. The list marks pending ?? locale, so the current
  // language is the one marked at first.
  const [pending, setPending] = useState<string>();
  const [isLoading, setIsLoading] = useState(false);

  async function validate() {
    // With no choice, or with the current language chosen again, no request is sent and the dialog
    // stays as it is.
    if (!pending || pending === locale) return;
    setIsLoading(true);
    const reply = await VindaraClient.getInstance().recordLanguage(pending);
    if (reply.recorded) {
      // Uses the language that the server says it recorded, not the one that was tapped. The
      // configuration is awaited, so the token is renewed and the success message shown after the
      // change of language.
      await onChangeLanguageConfig(reply.recorded);
      dispatch(renewToken());
      onDismiss();
      dispatch(displaySuccess(reply.success?.message ?? ''));
      // The restart comes last and late, as it would otherwise cut off the message dispatched just
      // before.
      reloadApp(RESTART_AFTER);
    } else {
      // Takes the first text that is not empty: with message '' and a first error of 'Not
      // available' it shows 'Not available', and with neither it falls back to the general key.
      dispatch(displayError(reply.message || reply.errors?.[0]?.message || 'error_try_again'));
    }
    // Dropping the choice makes the list mark the current locale again, which after a refusal is
    // still the old language.
    setPending(undefined);
    setIsLoading(false);
  }

  return (
    <PageModal onDismiss={onDismiss} testID="modal-language" visible={visible}>
      <Page onBack={onDismiss}>
        <Panel
          picture={
            <IconInBox>
              <IconLanguageMyProfile height={24} isSettingPage width={24} />
            </IconInBox>
          }
          title={getDico('select_you_language')}
        >
          <ChoiceGroup style={styles.list}>
            {options.map((option, i) => (
              <ItemLanguageApp
                key={option.id}
                checked={option.id === (pending ?? locale)}
                data={option}
                dataLength={options.length}
                index={i}
                onPress={({ id }) => setPending(id)}
              />
            ))}
          </ChoiceGroup>
          <PanelText size={14}>{getDico('more_languages_will_be_available_over_time')}</PanelText>
        </Panel>
        <TwoButtonSubmit
          loading={isLoading}
          onPressLeftButton={onDismiss}
          onPressRightButton={validate}
          testIDRight="btn-validate-language"
          wrapSomeButtonsCustom={styles.bar}
        />
      </Page>
    </PageModal>
  );
}

const styles = StyleSheet.create({
  list: { borderWidth: 1, borderRadius: SPACING.SPACE_16, borderColor: STYLES.SAPPHIRE_500 },
  bar: { paddingBottom: SPACING.SPACE_16 },
});
