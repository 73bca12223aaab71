/*
 * Opens the sign-up's photo part with a single large box, which opens a sheet to pick a photo
 * from. A picked photo goes to the preview, together with a list that holds just that photo and
 * that later becomes the parameters of UploadPhotos. Cancelling the sheet leads to
 * BlurPhotoDescription instead. The step's own button stays disabled, so the only ways on run
 * through the sheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/app/components/Link';
import { PlusDisc } from '@/app/components/photos/PlusDisc';
import { UploadOptionsModal } from '@/app/components/photos/UploadOptionsModal';
import { PrimaryText } from '@/app/components/text';
import { heightPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useLater } from '@/app/hooks/use-later';
import type { ScreenProps } from '@/app/navigation/routes';
import { SPACING, STYLES } from '@/app/theme';
import { Touchable } from '@/platform/touchable';

import { SignUpStep } from '../SignUpStep';
import { useNoWayBack } from '../steps';

/** Asks for the first photo. Whoever hesitates is told of the confidential mode. */
export function AddPhoto({ navigation }: ScreenProps<'AddPhoto'>) {
  const { getDico } = useDictionary();
  // Whether the sheet is open. The box sets it, and both closing and cancelling the sheet clear
  // it.
  const [isChoosing, setIsChoosing] = useState(false);
  const later = useLater();
  useNoWayBack();

  // Runs for the sheet's cancel button, while a plain dismissal only closes the sheet and leaves
  // the member here.
  function hesitate() {
    setIsChoosing(false);
    // The sheet is told to close first and the next screen follows 100 ms later, so that the two
    // changes don't fall together.
    later(() => navigation.navigate('BlurPhotoDescription'), 100);
  }

  // The list passed to the preview has no showBlurParam, so UploadPhotos won't offer the
  // confidential switch to those who come this way. Those who come through BlurPhotoDescription do
  // get it.
  return (
    <SignUpStep
      buttons={[
        {
          type: 'secondary',
          title: 'i_continue',
          disabled: true,
          textColor: STYLES.NEUTRAL_BLUE_300,
        },
      ]}
      enableScrollViewBody
      hasBack={false}
      subTitle={
        <View style={styles.subtitle}>
          <PrimaryText size={14}>{getDico('photos_are_required')}</PrimaryText>
          <Link
            color={STYLES.GREEN_500}
            font={STYLES.FONT_WORKSANS_SB}
            onPress={() => navigation.navigate('UploadPhotoRules')}
            testID="see-rules"
            text={getDico('see_the_rules')}
            textDecorationLine="underline"
          />
        </View>
      }
      styleWrapTitle={styles.titles}
      title="i_add_my_best_photo"
    >
      <Touchable onPress={() => setIsChoosing(true)} style={styles.box} testID="add-photo">
        <PlusDisc height={48} width={48} />
        <PrimaryText fontFamily={STYLES.FONT_WORKSANS_M} size={20}>
          {getDico('add')}
        </PrimaryText>
      </Touchable>
      <UploadOptionsModal
        closeUploadOption={() => setIsChoosing(false)}
        isUploadOptionShow={isChoosing}
        onClickCancel={hesitate}
        previewPhoto={(photo) =>
          navigation.navigate('PreviewPhoto', { photo, paramPhotos: { data: [photo] } })
        }
      />
    </SignUpStep>
  );
}

/**
 * The box has a fixed size, 200 by 250, and centres the disc and the word in itself.
 */
const styles = StyleSheet.create({
  titles: { marginBottom: heightPercentageToDP(5) },
  subtitle: { alignItems: 'center', gap: SPACING.SPACE_4, marginTop: SPACING.SPACE_8 },
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.SPACE_12,
    width: 200,
    height: 250,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 16,
    borderColor: STYLES.GREEN_300,
    backgroundColor: STYLES.GREEN_050,
  },
});
