import { use } from 'react';
import { useDispatch } from 'react-redux';

import { displayError } from '@dmrdev/valtry';
import { GlobalContext } from '@/app/hooks/global-context';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { useImagePicker, type PickedPicture } from '@/app/hooks/use-image-picker';
import { IconCameraV2, IconPictureV2 } from '@/app/icons/photos';
import { STYLES } from '@/app/theme';

import { TopRoundBottomOptionsModal } from '../modals/shells/TopRoundBottomOptionsModal';
import { useWhileAway } from '../modals/windows';

interface UploadOptionsModalProps {
  isUploadOptionShow: boolean;
  closeUploadOption: () => void;
  previewPhoto: (photo: PickedPicture) => void;
  /** In place of closing, for the cancel button alone. */
  onClickCancel?: () => void;
}

/** The rows of a sheet that take a photo with the camera or from the library. */
export function useSourceOptions(
  onSuccess: (photo: PickedPicture) => void,
  closeModal: () => void,
) {
  const { getDico } = useDictionary();
  const { setStateStatusSomeServices } = use(GlobalContext);
  const { openCamera, openLibrary } = useImagePicker();
  const dispatch = useDispatch();
  const whileAway = useWhileAway();
  const opening = (open: typeof openCamera) => () => {
    setStateStatusSomeServices(true);
    whileAway(() =>
      open({
        onSuccess,
        closeModal,
        // The picker says nothing of a file that it can't read.
        onError: (code) => code.endsWith('_error') && dispatch(displayError('error_invalid_photo')),
      }),
    );
  };
  return [
    {
      label: getDico('take_picture'),
      iconComponent: <IconCameraV2 />,
      onAction: opening(openCamera),
    },
    {
      label: getDico('choose_in_library'),
      iconComponent: <IconPictureV2 />,
      onAction: opening(openLibrary),
    },
  ];
}

export function UploadOptionsModal({
  isUploadOptionShow,
  closeUploadOption,
  previewPhoto,
  onClickCancel,
}: UploadOptionsModalProps) {
  const options = useSourceOptions(previewPhoto, closeUploadOption);
  return (
    <TopRoundBottomOptionsModal
      isFlexStartItemHasIcon
      itemTextStyle={{ fontFamily: STYLES.FONT_WORKSANS_SB }}
      onClickCancel={onClickCancel}
      onDismiss={closeUploadOption}
      options={options}
      visible={isUploadOptionShow}
    />
  );
}
