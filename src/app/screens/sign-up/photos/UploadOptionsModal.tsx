import { useDispatch } from 'react-redux';

import { displayError } from '@dmrdev/valtry';
import { TopRoundBottomOptionsModal } from '@/app/components';
import { useDictionary } from '@/app/hooks';
import { useImagePicker, type PickedPicture } from '@/app/hooks/use-image-picker';
import { IconCameraV2, IconPictureV2 } from '@/app/icons/photos';
import { STYLES } from '@/app/theme';

interface UploadOptionsModalProps {
  isUploadOptionShow: boolean;
  closeUploadOption: () => void;
  previewPhoto: (photo: PickedPicture) => void;
  /** In place of closing, for the cancel button alone. */
  onClickCancel?: () => void;
}

/** The sheet that takes a photo with the camera or from the library. */
export function UploadOptionsModal({
  isUploadOptionShow,
  closeUploadOption,
  previewPhoto,
  onClickCancel,
}: UploadOptionsModalProps) {
  const { getDico } = useDictionary();
  const { openCamera, openLibrary } = useImagePicker();
  const dispatch = useDispatch();
  const handlers = {
    onSuccess: previewPhoto,
    closeModal: closeUploadOption,
    // The picker says nothing of a file that it can't read.
    onError: (code: string) =>
      code.endsWith('_error') && dispatch(displayError('error_invalid_photo')),
  };
  return (
    <TopRoundBottomOptionsModal
      isFlexStartItemHasIcon
      itemTextStyle={{ fontFamily: STYLES.FONT_WORKSANS_SB }}
      onClickCancel={onClickCancel}
      onDismiss={closeUploadOption}
      options={[
        {
          label: getDico('take_picture'),
          iconComponent: <IconCameraV2 />,
          onAction: () => openCamera(handlers),
        },
        {
          label: getDico('choose_in_library'),
          iconComponent: <IconPictureV2 />,
          onAction: () => openLibrary(handlers),
        },
      ]}
      visible={isUploadOptionShow}
    />
  );
}
