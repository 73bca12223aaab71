import { STYLES } from '../theme';

import type { Translate } from './dictionary';
import { validPasswd } from './validators';

export function checkPasword(translate: Translate, password: string) {
  const score = validPasswd(password);
  if (score >= 67) return { color: STYLES.SUCCESS_500, progressbar: translate('strong') };
  if (score >= 33) return { color: STYLES.GOLD_500, progressbar: translate('medium') };
  return { color: STYLES.CRIMSON_500, progressbar: translate('weak') };
}
