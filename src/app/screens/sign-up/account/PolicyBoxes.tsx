import { StyleSheet, View } from 'react-native';

import { CheckboxField } from '@/app/components/fields/choices/CheckboxField';
import { PrimaryText } from '@/app/components/text';
import { getAppname, isSelvane } from '@/app/constants/brand';
import { CONSTANTS } from '@/app/constants/links';
import { Field } from '@/app/forms/Field';
import { inSentence } from '@/app/helpers/labels';
import { insertLanguageInUrl } from '@/app/helpers/text';
import { useDictionary, useLocale } from '@/app/hooks/use-dictionary';
import { openLinkInappbrowser } from '@/app/navigation/in-app-browser';
import { SPACING } from '@/app/theme';

/** The terms and the privacy charter, which have to be accepted. */
export function PolicyBoxes() {
  const { getDico } = useDictionary();
  return (
    <View style={styles.boxes}>
      <Agreement
        link={getDico('cgu')}
        name="signUpAcceptPolicy"
        testID="checkbox-policy"
        text={getDico('major_and_agree_to')}
        url={isSelvane ? CONSTANTS.LINK_CGU_SELVANE : CONSTANTS.LINK_CGU}
      />
      <Agreement
        link={inSentence(getDico('private_charter'))}
        name="signUpAcceptUse"
        testID="checkbox-use"
        text={`${getDico('convention_description', { app_name: getAppname() })} `}
        url={isSelvane ? CONSTANTS.LINK_PRIVACY_SELVANE : CONSTANTS.LINK_PRIVACY}
      />
    </View>
  );
}

function Agreement({
  name,
  text,
  link,
  url,
  testID,
}: Record<'name' | 'text' | 'link' | 'url' | 'testID', string>) {
  const locale = useLocale();
  return (
    <Field
      accessibilityLabel={text + link}
      component={CheckboxField}
      isDark
      isDisplayCheckBoxError
      labelAsElement={
        <PrimaryText lineHeight={18} size={13}>
          {text}
          <PrimaryText
            accessibilityRole="link"
            onPress={() => openLinkInappbrowser(isSelvane ? insertLanguageInUrl(url, locale) : url)}
            size={13}
            textDecorationLine="underline"
          >
            {link}
          </PrimaryText>
        </PrimaryText>
      }
      name={name}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ boxes: { gap: SPACING.SPACE_16 } });
