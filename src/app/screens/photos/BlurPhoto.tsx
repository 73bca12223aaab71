import { StackActions, useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';

import type { ApplicationState } from '@dmrdev/valtry';
import { MissingProfile } from '@/app/components/failure/MissingProfile';
import { Settling } from '@/app/components/frames/Settling';
import { useWindow } from '@/app/components/modals/windows';
import { useBackKey } from '@/app/hooks/use-back-key';
import type { PickedPicture } from '@/app/hooks/use-image-picker';
import { useIsMounted } from '@/app/hooks/use-is-mounted';
import { useNotificationOpened } from '@/app/hooks/use-notification-opened';
import { NavigationService } from '@/app/navigation/navigation-service';
import { onOwnScreen } from '@/app/navigation/own-screen';
import type { ScreenProps } from '@/app/navigation/routes';
import { loadMissing } from '@/app/service/load-missing';
import { STYLES } from '@/app/theme';

import { ChoosePhoto } from './ChoosePhoto';
import { ConditionBlur } from './ConditionBlur';
import { FullscreenPhoto } from './FullscreenPhoto';
import { CongratulateModal } from './notices';
import { PhotosHeader } from './PhotosHeader';
import { addressOf, isNew, type Place } from './tiles';
import { useEndings } from './use-endings';
import { useMyPhotos } from './use-my-photos';

type Step =
  { name: 'grid' | 'conditions' } | { name: 'preview'; picture: PickedPicture; place: Place };

/** The member's photos and their confidential mode. */
export function BlurPhoto({ navigation, route }: ScreenProps<'BlurPhoto'>) {
  const store = useStore<ApplicationState>();
  const photos = useMyPhotos();
  const areKnown = useSelector(({ monprofil }: ApplicationState) => monprofil.arePhotosKnown);
  const [step, setStep] = useState<Step>({ name: 'grid' });
  const { tiles, isBlur, isPrivate, hasChanges } = photos;
  const isForced = Boolean(route.params?.checkUploadPhoto);

  const showGrid = () => setStep({ name: 'grid' });
  const leave = () => onOwnScreen({ navigation, route }, StackActions.pop());

  const { isEnding, isCongratulated, finish } = useEndings(photos, leave);
  const isUploading = photos.isUploading || isEnding;
  const isMounted = useIsMounted();
  async function save() {
    const outcome = await photos.save();
    if (!isMounted()) return;
    if (outcome === 'taken') finish();
    else if (outcome && tiles.every(isNew)) showGrid();
  }

  function submit() {
    if (isBlur && !isPrivate && tiles.length) setStep({ name: 'conditions' });
    else void save();
  }
  function goBack() {
    if (step.name !== 'grid') showGrid();
    else if (hasChanges && !isUploading) submit();
    else leave();
  }

  useBackKey(step.name === 'grid' ? leave : showGrid);
  // The other steps lie over the grid: a browser's Back closes them, too.
  const isOverGrid = useIsFocused() && step.name !== 'grid';
  useWindow({ isSystem: false, isThere: isOverGrid, isLeaving: false }, { back: showGrid });
  useNotificationOpened(leave);
  useEffect(() => loadMissing(store), [store]);
  useEffect(() => NavigationService.setRouteKeyActiveScreen(route.key), [route.key]);

  if (step.name === 'preview')
    return (
      <FullscreenPhoto
        onDrop={showGrid}
        onKeep={() => {
          photos.put(step.picture, step.place);
          showGrid();
        }}
        uri={step.picture.uri}
      />
    );
  return (
    <Settling key={step.name}>
      <View style={styles.page} testID="screen-photos">
        <PhotosHeader isBare={isForced && step.name === 'grid'} onBack={goBack} />
        {!areKnown ? (
          // An empty grid would say that the member has no photos.
          <MissingProfile />
        ) : step.name === 'grid' ? (
          <ChoosePhoto
            isForced={isForced}
            onCancel={leave}
            onPicked={(picture, place) => setStep({ name: 'preview', picture, place })}
            onSubmit={submit}
            photos={{ ...photos, isUploading }}
          />
        ) : (
          <ConditionBlur
            isLoading={isUploading}
            onCancel={showGrid}
            onConfirm={save}
            uri={tiles[0] && addressOf(tiles[0])}
          />
        )}
        <CongratulateModal onDismiss={leave} visible={isCongratulated} />
      </View>
    </Settling>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: STYLES.WHITE } });
