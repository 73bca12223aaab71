import { BtnDefault } from '@/app/components/button-shells';
import { BtnText, PrimaryText } from '@/app/components/text';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { STYLES } from '@/app/theme';

import { Card } from '../Card';

export function TryAgain({ onPress }: { onPress: () => void }) {
  const { getDico } = useDictionary();
  return (
    <Card testID="perfect-match-failed">
      <PrimaryText color={STYLES.NEUTRAL_BLUE_700} lineHeight={22}>
        {getDico('error_invalid_response_object')}
      </PrimaryText>
      <BtnDefault onPress={onPress} testID="perfect-match-retry">
        <BtnText>{getDico('refresh_maintenance')}</BtnText>
      </BtnDefault>
    </Card>
  );
}
