import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { listLanguages, report, type EnvironmentProfile } from '@dmrdev/valtry';
import { Back } from '@/app/components/Back';
import { ContainerColor } from '@/app/components/ContainerColor';
import { RadioGroupField } from '@/app/components/fields/choices/RadioGroupField';
import { Switcher } from '@/app/components/fields/choices/Switcher';
import { InputTextUnderline } from '@/app/components/fields/InputTextUnderline';
import { PickerField } from '@/app/components/fields/pickers/PickerBordered';
import { KeyboardAware } from '@/app/components/frames/KeyboardAware';
import { PrimaryText } from '@/app/components/text';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { getConfigs } from '@/app/constants/environment';
import { Field } from '@/app/forms/Field';
import { Form } from '@/app/forms/Form';
import { IconCheckMyProfile } from '@/app/icons/navigation';
import type { ScreenProps } from '@/app/navigation/routes';
import { LIGHT_COLORS, SPACING, STYLES } from '@/app/theme';
import { restartApp } from '@/platform/restart';
import { Touchable } from '@/platform/touchable';

import {
  initialFormValues,
  readStoredProfile,
  saveEnvironment,
  SWITCHES,
  TEXT_FIELDS,
  validate,
  type SecretValues,
} from './form';
import type { FormProps } from '@/app/forms/types';

const MODES = [
  { id: 'dev', name: 'Dev' },
  { id: 'stage', name: 'Staging' },
  { id: 'preprod', name: 'Preprod' },
  { id: 'prod', name: 'Prod' },
];
const LANGUAGES = [{ id: '', name: 'Default User Preference' }, ...listLanguages];

const { WHITE, GREEN_500, NEUTRAL_BLUE_900 } = LIGHT_COLORS;

const TextField = ({ name, label }: { name: string; label: string }) => (
  <Field
    accessibilityLabel={label}
    component={InputTextUnderline}
    label={label}
    name={name}
    testID={`secret-${name}`}
    textInputProps={{ autoCapitalize: 'none', autoCorrect: false }}
  />
);

/** For developers, and so in English only: which servers this device talks to. */
function SecretScreen(props: ScreenProps<'Secret'> & FormProps<SecretValues>) {
  const { navigation, values, change, initialize, handleSubmit } = props;
  const [loading, setLoading] = useState(false);

  const fill = (profile: EnvironmentProfile) => initialFormValues(profile).then(initialize);
  // What can't be read leaves the form empty; choosing a mode fills it.
  const open = useEffectEvent(
    () => void readStoredProfile().then(fill).catch(report('reading the environment')),
  );
  useEffect(() => open(), []);

  function onSubmit(valid: Partial<SecretValues>) {
    setLoading(true);
    saveEnvironment(valid as SecretValues).then(restartApp, () => setLoading(false));
  }

  return (
    <ContainerColor customColor={[GREEN_500, NEUTRAL_BLUE_900]}>
      <SafeAreaView style={styles.screen}>
        <View style={styles.bar}>
          <Back color={WHITE} onPress={() => navigation.goBack()} style={styles.back} />
          <PrimaryText
            accessibilityRole="header"
            aria-level={1}
            color={WHITE}
            fontFamily={STYLES.FONT_WORKSANS_SB}
            size={18}
          >
            Secret Setup App
          </PrimaryText>
        </View>
        <KeyboardAware isKeyboardAware>
          <View style={styles.fields}>
            <Field
              component={RadioGroupField}
              customOnChange={(mode) => void fill(getConfigs(mode))}
              data={MODES}
              name="mode"
              testID="radio-group-mode"
            />
            {Object.entries(TEXT_FIELDS).map(([name, label]) => (
              <TextField key={name} label={label} name={name} />
            ))}
            <View>
              <PrimaryText size={14}>Language</PrimaryText>
              <Field
                component={PickerField}
                data={LANGUAGES}
                name="language"
                placeholder="Language"
                testID="secret-language"
              />
            </View>
            <TextField label="Batch install ID" name="batch_install_id" />
            {SWITCHES.map(({ name, label }) => (
              <Switcher
                key={name}
                containerStyle={styles.switch}
                label={label}
                onChange={(isOn) => change(name, isOn)}
                value={values[name]}
              />
            ))}
          </View>
        </KeyboardAware>
        <Touchable
          accessibilityLabel="Validate"
          disabled={loading}
          onPress={handleSubmit(onSubmit)}
          style={styles.bar}
          testID="btn-secret-validate"
        >
          {loading ? (
            <LoadingMaterialIndicator color={WHITE} size={45} />
          ) : (
            <>
              <IconCheckMyProfile color={WHITE} />
              <PrimaryText
                color={WHITE}
                fontFamily={STYLES.FONT_WORKSANS_SB}
                testID="txt-secret-validate"
              >
                Validate
              </PrimaryText>
            </>
          )}
        </Touchable>
      </SafeAreaView>
    </ContainerColor>
  );
}

export const Secret = Form<SecretValues, ScreenProps<'Secret'>>({ form: 'SecretForm', validate })(
  SecretScreen,
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_8,
    height: 68,
  },
  back: { position: 'absolute', left: SPACING.SPACE_16 },
  fields: {
    gap: SPACING.SPACE_16,
    marginHorizontal: SPACING.SPACE_12,
    padding: SPACING.SPACE_16,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.WHITE,
  },
  switch: { padding: 0 },
});
