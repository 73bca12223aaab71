import { StyleSheet, View } from 'react-native';

import { useDictionary } from '@/app/hooks/use-dictionary';
import { SPACING, STYLES } from '@/app/theme';

import { BtnDefault, BtnGreen } from '../button-shells';
import { BtnText, BtnTextWhite, PrimaryText } from '../text';

interface FailureProps {
  onRetry: () => void;
  onBack?: () => void;
}

/** Stands where something could not be shown. */
export function Failure({ onRetry, onBack }: FailureProps) {
  const { getDico } = useDictionary();
  return (
    <View style={styles.page} testID="failure">
      <PrimaryText role="alert" style={styles.text} textAlign="center">
        {getDico('error_try_again')}
      </PrimaryText>
      <BtnGreen onPress={onRetry} testID="failure-retry">
        <BtnTextWhite>{getDico('refresh_maintenance')}</BtnTextWhite>
      </BtnGreen>
      {onBack && (
        <BtnDefault onPress={onBack} testID="failure-back">
          <BtnText>{getDico('back')}</BtnText>
        </BtnDefault>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: SPACING.SPACE_12,
    paddingHorizontal: SPACING.SPACE_32,
    paddingVertical: 56,
    borderRadius: SPACING.SPACE_16,
    backgroundColor: STYLES.WHITE,
  },
  text: { marginBottom: SPACING.SPACE_12 },
});
