import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';

import { displayError, getBlurredImageUri, type ApplicationState } from '@dmrdev/valtry';
import { TopRoundBottomOptionsModal } from '@/app/components/modals/shells/TopRoundBottomOptionsModal';
import { useAfterWindow } from '@/app/components/modals/windows';
import { PhotoGrid, SLOT_COUNT } from '@/app/components/photos/PhotoGrid';
import { useSourceOptions } from '@/app/components/photos/UploadOptionsModal';
import { LoadingMaterialIndicator } from '@/app/components/waiting/LoadingMaterialIndicator';
import { heightPercentageToDP } from '@/app/helpers/screen';
import { useDictionary } from '@/app/hooks/use-dictionary';
import type { PickedPicture } from '@/app/hooks/use-image-picker';
import { IconMainPhoto, IconRefresh, IconTrash } from '@/app/icons/photos';
import { STYLES } from '@/app/theme';

import { AlertDeletePhoto } from './notices';
import { addressOf, hasOneVisible, isNew, type Place, type Tile } from './tiles';
import type { MyPhotos } from './use-my-photos';

interface ChoosePhotoAvatarProps {
  photos: MyPhotos;
  numberList: number;
  onPicked: (picture: PickedPicture, place: Place) => void;
}

const isPending = (tile?: Tile) => Boolean(tile && !isNew(tile) && tile.state === 'DEFAULT');

/** The grid, and the sheet that a tap on one of its tiles opens. */
export function ChoosePhotoAvatar({ photos, numberList, onPicked }: ChoosePhotoAvatarProps) {
  const { getDico } = useDictionary();
  const dispatch = useDispatch();
  const afterWindow = useAfterWindow();
  const isPixelated = useSelector(
    (state: ApplicationState) => state.monprofil.monprofil.photoPrivatePixelBlur,
  );
  const blurVersion = useSelector((state: ApplicationState) => state.sharedInfo.blurVersion);
  // A closing sheet keeps its rows.
  const [{ place, asksForSource }, setChoice] = useState<{ place: Place; asksForSource: boolean }>({
    place: { slot: 0 },
    asksForSource: true,
  });
  const [shown, setShown] = useState<'sheet' | 'alert'>();
  const { tiles, picked, isBlur, isPrivate, isChanging, isUploading } = photos;
  const isBusy = isChanging || isUploading;
  const close = () => setShown(undefined);

  function select(slot: number) {
    if (isBusy) return;
    const held = tiles[slot];
    if (isPending(held)) return void dispatch(displayError('photo_under_moderation'));
    setChoice({ place: { slot, held }, asksForSource: !held });
    setShown('sheet');
  }
  /** The sheet can still be pressed while it slides away. */
  const closing = (action: (tile: Tile) => void) => () => {
    if (shown === 'sheet' && place.held) action(place.held);
    close();
  };
  function remove(tile: Tile) {
    if (!isNew(tile) && hasOneVisible(tiles)) afterWindow(() => setShown('alert'));
    else photos.remove(tile);
  }

  const sources = useSourceOptions((picture) => {
    if (!picked.some(({ hash }) => hash === picture.hash)) onPicked(picture, place);
  }, close);
  const actions = [
    {
      label: getDico('put_in_main_photo'),
      iconComponent: <IconMainPhoto />,
      onAction: closing(photos.makeMain),
    },
    {
      label: getDico('change_photo_upload'),
      iconComponent: <IconRefresh />,
      onAction: () => setChoice({ place, asksForSource: true }),
    },
    { label: getDico('delete'), iconComponent: <IconTrash />, onAction: closing(remove) },
  ];

  return (
    <View aria-busy={isBusy}>
      <PhotoGrid
        count={numberList}
        isBlur={isBlur}
        onPress={select}
        photos={tiles.map((tile) => ({
          uri: addressOf(tile),
          thumb_blurred:
            isNew(tile) || isPending(tile)
              ? ''
              : getBlurredImageUri(tile.thumb_blurred, isPixelated, blurVersion),
        }))}
        tileStyle={numberList === SLOT_COUNT && styles.tile}
        useServerBlur={isPixelated || (isPrivate && !picked.length)}
      />
      {isBusy && (
        <View style={styles.cover}>
          {isChanging && <LoadingMaterialIndicator color={STYLES.GREEN_500} size={32} />}
        </View>
      )}
      <TopRoundBottomOptionsModal
        btnCancelTextStyle={[styles.option, styles.cancel]}
        isFlexStartItemHasIcon
        itemTextStyle={styles.option}
        onDismiss={close}
        options={asksForSource ? sources : actions.slice(place.slot ? 0 : 1)}
        visible={shown === 'sheet'}
      />
      <AlertDeletePhoto onDismiss={close} visible={shown === 'alert'} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { aspectRatio: 'auto', height: heightPercentageToDP(11.5) },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  option: { fontFamily: STYLES.FONT_WORKSANS_SB },
  cancel: { color: STYLES.GREEN_500 },
});
