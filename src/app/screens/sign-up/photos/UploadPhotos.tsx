/*
 * Lets the member fill, reorder and empty the photo slots, then uploads the whole list at once.
 * The route's parameters are the one copy of the list: changes made here go through setParams, and
 * a new photo comes back from PreviewPhoto as a new set of parameters. The tapped slot is
 * remembered while a sheet or the preview works on it. Once the upload has succeeded, the member
 * moves on to WelcomeScreen and the stored result is cleared.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import {
  clearUploadPictures,
  getMyPictures,
  uploadPictures,
  type ApplicationState,
} from '@dmrdev/valtry';
import { TopRoundBottomOptionsModal } from '@/app/components/modals/shells/TopRoundBottomOptionsModal';
import { useAfterWindow } from '@/app/components/modals/windows';
import { ConfidentialCard } from '@/app/components/photos/ConfidentialCard';
import { PhotoGrid } from '@/app/components/photos/PhotoGrid';
import { UploadOptionsModal } from '@/app/components/photos/UploadOptionsModal';
import { TextWithLinks } from '@/app/components/rich-text/TextWithLinks';
import { PrimaryText } from '@/app/components/text';
import { getValueProcessStep } from '@/app/constants/sign-up-steps';
import { deleteImagePickerTempFiles } from '@/app/helpers/picture-copies';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { PickedPicture } from '@/app/hooks/use-image-picker';
import { useRequestDone } from '@/app/hooks/use-request-done';
import { IconMainPhoto, IconRefresh, IconTrash } from '@/app/icons/photos';
import type { ScreenProps } from '@/app/navigation/routes';
import { SPACING, STYLES } from '@/app/theme';

import { SignUpStep } from '../SignUpStep';
import { continueButton, useNoWayBack } from '../steps';
import { putFirst, putIn, takeOut, toPhotoSlotMap, type ParamPhotos } from './slots';

const ADVISED_PHOTOS = 4;

/** Gathers the photos and sends them together. They lie in its parameters, where the preview adds to them. */
export function UploadPhotos({ navigation, route }: ScreenProps<'UploadPhotos'>) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const afterWindow = useAfterWindow();
  const uuid = useSelector((state: ApplicationState) => state.sharedInfo.uuid);
  const isSending = useSelector((state: ApplicationState) => state.uploadProfilPicture.isFetching);
  // Outlives the sheet that was opened for it: the source sheet, the options and the preview's
  // list all read it after the tap.
  const [slot, setSlot] = useState(0);
  // One value for both sheets, so they can't be open together; undefined means that neither is.
  const [sheet, setSheet] = useState<'source' | 'options'>();
  const { paramPhotos } = route.params;
  const { data: photos, showBlurParam, isBlurParam = false } = paramPhotos;
  useNoWayBack();

  const closeSheet = () => setSheet(undefined);
  // setParams merges only the top level, so paramPhotos must be given whole: the spread keeps the
  // fields that a change doesn't name. During an upload the sheet still closes but the list stays
  // as it was sent.
  function change(changes: Partial<ParamPhotos>) {
    closeSheet();
    if (!isSending) navigation.setParams({ paramPhotos: { ...paramPhotos, ...changes } });
  }
  // The list has no gaps, so a tap on any empty slot asks for a source. With two photos and slot 5
  // tapped, putIn places the new one at index 2.
  function select(tapped: number) {
    if (isSending) return;
    setSlot(tapped);
    setSheet(photos[tapped] ? 'options' : 'source');
  }
  // Opening the second sheet at once would be batched with the closing, and React would never
  // render a moment without a sheet. The slot is kept, so the new photo takes the old one's place.
  function replace() {
    closeSheet();
    afterWindow(() => setSheet('source'));
  }
  // A photo whose hash is already in the list is dropped, even when it would replace itself.
  // Otherwise the preview gets the list as it would become, and this screen's own list changes
  // only on acceptance.
  function preview(photo: PickedPicture) {
    if (photos.some(({ hash }) => hash === photo.hash)) return;
    navigation.navigate('PreviewPhoto', {
      photo,
      paramPhotos: { ...paramPhotos, data: putIn(photos, slot, photo) },
    });
  }
  // Three photos are sent under the keys -1, 1 and 2. With none, there is nothing to upload and
  // the confidential mode is explained instead.
  function send() {
    if (photos.length) dispatch(uploadPictures(toPhotoSlotMap(photos), isBlurParam ? '1' : '0'));
    else navigation.navigate('BlurPhotoDescription');
  }

  // A result without data changes nothing here, so the photos remain for another try. The picker's
  // temporary files are deleted only after a success.
  useRequestDone('uploadProfilPicture', ({ data }) => {
    if (!data) return;
    navigation.navigate('WelcomeScreen');
    dispatch(clearUploadPictures());
    if (uuid) dispatch(getMyPictures(uuid));
    void deleteImagePickerTempFiles();
  });

  // The main photo option must stay first: for slot 0, which already is the main photo, the sheet
  // leaves it out with slice(1).
  const options = [
    {
      label: getDico('put_main_photo'),
      iconComponent: <IconMainPhoto />,
      // With [A, B, C] and slot 2 this gives [C, A, B]; the others keep their order.
      onAction: () => change({ data: putFirst(photos, slot) }),
    },
    { label: getDico('edit_photo'), iconComponent: <IconRefresh />, onAction: replace },
    {
      label: getDico('delete_picture'),
      iconComponent: <IconTrash />,
      // The later photos move up, so deleting the one in slot 0 makes the next the main photo.
      onAction: () => change({ data: takeOut(photos, slot) }),
    },
  ];

  // Going back is redirected to AddPhoto only while the list is empty.
  return (
    <SignUpStep
      buttons={[
        continueButton(send, {
          title: photos.length ? 'i_continue' : 'continue',
          loading: isSending,
        }),
      ]}
      enableScrollViewBody
      onBack={photos.length ? undefined : () => navigation.popTo('AddPhoto')}
      progress={getValueProcessStep('AddPhoto')}
      subTitle={
        <View style={styles.advice}>
          <PrimaryText lineHeight={20} size={14} textAlign="center">
            {getDico('to_maximize_your_chances_add_at_least_photos_to_your_profile', {
              number: ADVISED_PHOTOS,
            })}
          </PrimaryText>
          <TextWithLinks
            linkProps={{ color: STYLES.GREEN_500, fontFamily: STYLES.FONT_WORKSANS_SB }}
            onPressLinks={[() => navigation.navigate('UploadPhotoRules')]}
            size={14}
            text={getDico('discover_the_rules_here')}
            textAlign="center"
          />
        </View>
      }
      title="i_add_other_photos"
    >
      <View style={styles.grid}>
        <PhotoGrid isBlur={isBlurParam} onPress={select} photos={photos} />
      </View>
      {showBlurParam && (
        <ConfidentialCard isOn={isBlurParam} onChange={(isOn) => change({ isBlurParam: isOn })} />
      )}
      <UploadOptionsModal
        closeUploadOption={closeSheet}
        isUploadOptionShow={sheet === 'source'}
        previewPhoto={preview}
      />
      <TopRoundBottomOptionsModal
        isFlexStartItemHasIcon
        itemTextStyle={styles.option}
        onDismiss={closeSheet}
        options={slot ? options : options.slice(1)}
        visible={sheet === 'options'}
      />
    </SignUpStep>
  );
}

const styles = StyleSheet.create({
  option: { fontSize: 14 },
  advice: { gap: SPACING.SPACE_4, marginTop: SPACING.SPACE_8 },
  grid: { marginHorizontal: -SPACING.SPACE_12 },
});
