/*
 * Shows one picked photo and, when it is accepted, passes on the list that the sender prepared
 * with the photo already in it.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { getValueProcessStep } from '@/app/constants/sign-up-steps';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { ScreenProps } from '@/app/navigation/routes';

import { SignUpStep } from '../SignUpStep';
import { continueButton } from '../steps';

/** Shows a picked photo whole. Only once it is accepted does it join the others. */
export function PreviewPhoto({ navigation, route: { params } }: ScreenProps<'PreviewPhoto'>) {
  const { getDico } = useDictionary();
  // popTo returns to an UploadPhotos already in the stack instead of laying a second one over it,
  // and opens one if there is none, as for the first photo. Going back leaves the old list
  // untouched.
  const accept = () => navigation.popTo('UploadPhotos', { paramPhotos: params.paramPhotos });
  return (
    <SignUpStep
      buttons={[continueButton(accept, { title: 'i_validate' })]}
      progress={getValueProcessStep('AddPhoto')}
      subTitle={`${getDico('make_sure_your_face_is_clearly_visible_without_sunglasses')}.`}
      title="my_best_photo"
    >
      <Image
        accessibilityLabel={getDico('my_best_photo')}
        contentFit="contain"
        source={params.photo.uri}
        style={styles.photo}
      />
    </SignUpStep>
  );
}

/**
 * The photo takes whatever height the step leaves.
 */
const styles = StyleSheet.create({ photo: { flex: 1, marginBottom: 16 } });
