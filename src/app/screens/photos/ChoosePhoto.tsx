import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TwoButtonSubmit } from '@/app/components/buttons/TwoButtonSubmit';
import { CardButton } from '@/app/components/modals/layouts/CardButton';
import { ConfidentialCard } from '@/app/components/photos/ConfidentialCard';
import { ExamplePhoto } from '@/app/components/photos/ExamplePhoto';
import { useExamples } from '@/app/components/photos/examples';
import { SLOT_COUNT } from '@/app/components/photos/PhotoGrid';
import { PrimaryText } from '@/app/components/text';
import { widthPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { PickedPicture } from '@/app/hooks/use-image-picker';
import { SPACING } from '@/app/theme';

import { ChoosePhotoAvatar } from './ChoosePhotoAvatar';
import { Page } from './Page';
import type { Place } from './tiles';
import type { MyPhotos } from './use-my-photos';

interface ChoosePhotoProps {
  photos: MyPhotos;
  /** The member came because something needs a photo. */
  isForced: boolean;
  onPicked: (picture: PickedPicture, place: Place) => void;
  onSubmit: () => void;
  onCancel: () => void;
}

const USUAL = {
  title: 'add_pictures',
  advice: 'to_maximize_your_chances_add_at_least_photos_to_your_profile',
  number: 4,
  slots: SLOT_COUNT,
};
const FORCED = {
  title: 'you_need_to_add_a_photo',
  advice: 'profiles_with_photo_have_x_times_more_chance_to_make_a_quality_encounter',
  number: 10,
  slots: 3,
};

export function ChoosePhoto({ photos, isForced, onPicked, onSubmit, onCancel }: ChoosePhotoProps) {
  const { getDico } = useDictionary();
  const { bottom } = useSafeAreaInsets();
  const { tiles, isBlur, setIsBlur, isUploading, isChanging } = photos;
  const { title, advice, number, slots } = isForced ? FORCED : USUAL;
  return (
    <>
      <Page advice={getDico(advice, { number })} title={getDico(title)}>
        {tiles.length > SLOT_COUNT && (
          <PrimaryText size={14} style={styles.note} textAlign="center">
            {getDico('only_display_x_photos', { count: SLOT_COUNT })}
          </PrimaryText>
        )}
        <ChoosePhotoAvatar numberList={slots} onPicked={onPicked} photos={photos} />
        {isForced && <Warnings />}
        <ConfidentialCard
          isOn={isBlur}
          onChange={(isOn) => isUploading || setIsBlur(isOn)}
          testID="switch-private-photo"
        />
      </Page>
      {isForced ? (
        <View style={[styles.bar, { marginBottom: bottom }]}>
          <CardButton
            isLoading={isUploading}
            onPress={onSubmit}
            testID="btn-submit-photo"
            text="i_continue"
          />
        </View>
      ) : (
        <TwoButtonSubmit
          disabled={isChanging || isUploading}
          hidden={!tiles.length}
          loading={isUploading}
          onPressLeftButton={onCancel}
          onPressRightButton={onSubmit}
          testIDRight="btn-submit-photo"
        />
      )}
    </>
  );
}

function Warnings() {
  const { undressed, sunglasses } = useExamples();
  const look = { height: EXAMPLE, style: styles.example, verdict: 'no' } as const;
  return (
    <View style={styles.examples}>
      <ExamplePhoto {...look} caption="no_sunglasses" source={sunglasses} />
      <ExamplePhoto {...look} caption="no_nudes" source={undressed} />
    </View>
  );
}

const EXAMPLE = widthPercentageToDP(39.47);

const styles = StyleSheet.create({
  note: { marginBottom: SPACING.SPACE_16 },
  examples: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: SPACING.SPACE_16,
    marginTop: 21,
  },
  example: { width: EXAMPLE },
  bar: { paddingVertical: SPACING.SPACE_16, paddingHorizontal: SPACING.SPACE_24 },
});
