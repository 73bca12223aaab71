/*
 * Explains the confidential mode with two example photos, a plain one and a blurred one, and
 * offers the same choice of source as AddPhoto. The photo picked here goes to the preview with
 * showBlurParam set, and that flag travels on in the parameters until UploadPhotos shows the
 * switch for it. Nothing is blurred or sent from here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BtnGreen } from '@/app/components/button-shells';
import { ExamplePhoto } from '@/app/components/photos/ExamplePhoto';
import { useExamples } from '@/app/components/photos/examples';
import { PlusDisc } from '@/app/components/photos/PlusDisc';
import { UploadOptionsModal } from '@/app/components/photos/UploadOptionsModal';
import { BtnTextWhite } from '@/app/components/text';
import { getValueProcessStep } from '@/app/constants/sign-up-steps';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ScreenProps } from '@/app/navigation/routes';
import { LIGHT_COLORS, SPACING } from '@/app/theme';

import { SignUpStep } from '../SignUpStep';

/** Shows that a photo needn't show the face. */
export function BlurPhotoDescription({ navigation }: ScreenProps<'BlurPhotoDescription'>) {
  const { getDico } = useDictionary();
  const { good, blurred } = useExamples();
  // Opened by the green button and cleared by the sheet. No cancel handler of its own is given to
  // the sheet, since this is already the screen that cancelling leads to from AddPhoto.
  const [isChoosing, setIsChoosing] = useState(false);
  // The progress is that of AddPhoto, because this screen is a side path of that step. Only
  // showBlurParam is passed on: isBlurParam is left out, which UploadPhotos reads as false, so the
  // switch starts off.
  return (
    <SignUpStep
      buttonComponent={
        <BtnGreen onPress={() => setIsChoosing(true)} style={styles.button} testID="upload-photo">
          <PlusDisc bgcolor={LIGHT_COLORS.GREEN_500} color={LIGHT_COLORS.WHITE} />
          <BtnTextWhite size={16} style={styles.label} textAlign="center">
            {getDico('i_add_my_photo')}
          </BtnTextWhite>
        </BtnGreen>
      }
      enableScrollViewBody
      progress={getValueProcessStep('AddPhoto')}
      subTitle={getDico('confidential_mode_description')}
      title="confidential_mode"
    >
      <View style={styles.examples}>
        <ExamplePhoto caption="body_3_entity_woman" height={130} source={good} />
        <ExamplePhoto caption="blurred_face" height={130} source={blurred} />
      </View>
      <UploadOptionsModal
        closeUploadOption={() => setIsChoosing(false)}
        isUploadOptionShow={isChoosing}
        previewPhoto={(photo) =>
          navigation.navigate('PreviewPhoto', {
            photo,
            paramPhotos: { data: [photo], showBlurParam: true },
          })
        }
      />
    </SignUpStep>
  );
}

/**
 * The label may shrink, which a React Native text in a row doesn't do by default. Without it a
 * long translation would push past the button's edge instead of wrapping beside the disc.
 */
const styles = StyleSheet.create({
  examples: { alignSelf: 'center', width: 174, gap: SPACING.SPACE_12 },
  button: {
    gap: SPACING.SPACE_8,
    marginHorizontal: SPACING.SPACE_32,
    paddingHorizontal: SPACING.SPACE_12,
  },
  label: { flexShrink: 1 },
});
