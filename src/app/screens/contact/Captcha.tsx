import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ClientConfiguration } from '@dmrdev/valtry';
import { WEB_URL } from '@/app/constants/links';
import type { FormFieldProps } from '@/app/forms/types';
import { useOnForegroundBackground } from '@/app/hooks/app-state';
import { useLocale } from '@/app/hooks/use-dictionary';
import { useOnChange } from '@/app/hooks/use-on-change';
import { WebPage } from '@/platform/web-page';

import { buildCaptchaPage, readToken } from './captcha-page';

const TOKEN_LIFE = 5 * 60_000;

/** The widget answers only on the sites that its key is made for. */
function getOrigin() {
  const { mode } = ClientConfiguration.getInstance().getConfigs();
  if (mode === 'stage') return WEB_URL.STAGE;
  return mode === 'preprod' ? WEB_URL.PREPROD : WEB_URL.PROD;
}

/** A field whose value is the widget's last token. A token serves once: emptied, it gets another. */
export function Captcha({ input }: FormFieldProps<string>) {
  const locale = useLocale();
  const [loads, setLoads] = useState(0);
  const lastTokenAt = useRef(0);
  const reload = () => setLoads((count) => count + 1);

  useOnForegroundBackground(() => {
    if (Date.now() - lastTokenAt.current >= TOKEN_LIFE) reload();
  });
  useOnChange(input.value, () => {
    if (!input.value) reload();
  });

  function keepToken(message: string) {
    const token = readToken(message);
    if (!token) return;
    lastTokenAt.current = Date.now();
    input.onChange(token);
  }

  return (
    <View style={styles.box} testID="captcha-turnstile">
      <WebPage
        key={loads}
        html={buildCaptchaPage(locale)}
        onMessage={keepToken}
        onReload={reload}
        origin={getOrigin()}
        title="Captcha"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center', width: 300, height: 70 },
});
