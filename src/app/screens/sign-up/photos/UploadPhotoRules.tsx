/*
 * Shows the photo rules over the screen that asked for them; both the back arrow and the main
 * button go back there.
 */
import { StyleSheet } from 'react-native';

import { StepForm } from '@/app/components/frames/StepForm';
import { ListRulePhotos } from '@/app/components/photos/ListRulePhotos';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ScreenProps } from '@/app/navigation/routes';
import { SPACING } from '@/app/theme';

export function UploadPhotoRules({ navigation }: ScreenProps<'UploadPhotoRules'>) {
  const { getDico } = useDictionary();
  // Going back, not on, lets AddPhoto and UploadPhotos share this screen, and keeps the photos
  // that UploadPhotos holds in its parameters.
  const goBack = () => navigation.goBack();
  return (
    <StepForm
      actionBtnText={getDico('i_continue')}
      getDico={getDico}
      goBack={goBack}
      nextAction={goBack}
      subtitle={getDico('rules_to_follow_for_your_photos')}
      title={getDico('your_pictures')}
    >
      <ListRulePhotos contentContainerStyle={styles.rules} />
    </StepForm>
  );
}

const styles = StyleSheet.create({ rules: { marginHorizontal: SPACING.SPACE_16 } });
