import { BtnDefault, BtnText, PrimaryText } from '@/app/components';
import { useDictionary } from '@/app/hooks';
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
