/*
 * Asks where a photo should come from, closes the sheet and runs the picker. A picked photo opens
 * the `preview` dialog, a failure is shown as an error, and a cancelled pick ends without a word.
 */
import { useDispatch } from 'react-redux';

import { displayError } from '@dmrdev/valtry';
import { BottomOptionsModal } from '@/app/components/modals/dialogs/BottomOptionsModal';
import { useWhileAway } from '@/app/components/modals/windows';
import { getAppname } from '@/app/constants/brand';
import { pickPhoto, type PhotoSource } from '@/app/helpers/pick-photo';
import { useDictionary } from '@/app/hooks/use-dictionary';
import { canLeave } from '@/app/navigation/open-windows';

import { useChat } from '../chat-context';
import { getAnswers, type DialogProps } from '../dialogs/use-chat-modals';

/**
 * Keys are the outcomes of pickPhoto other than `picked` and `cancelled`; a further outcome needs
 * its text here.
 */
const ERRORS = {
  refused: 'camera_access_not_granted',
  'wrong-type': 'pick_ephemeral_invalid_image_file_type',
  failed: 'error_try_again',
};

/** Camera or library; the photo that comes of it goes on to the preview. */
export function PhotoSourceSheet(dialog: DialogProps) {
  const dispatch = useDispatch();
  const { getDico } = useDictionary();
  const { openDialog } = useChat();
  const { closeAnd } = getAnswers(dialog);
  const whileAway = useWhileAway();

  // Called while rendering, this only builds the handler; nothing is picked before the press.
  const picking = (source: PhotoSource) =>
    closeAnd(() =>
      whileAway(async () => {
        // The picker opens only once this has resolved, and whileAway spans the wait, the pick and
        // what follows.
        await canLeave();
        const result = await pickPhoto(source);
        if (result.outcome === 'picked') openDialog({ name: 'preview', picture: result.picture });
        else if (result.outcome !== 'cancelled')
          dispatch(displayError(getDico(ERRORS[result.outcome], { app_name: getAppname() })));
      }),
    );

  return (
    <BottomOptionsModal
      {...dialog}
      getDico={getDico}
      options={[
        { label: getDico('take_picture'), onAction: picking('camera') },
        { label: getDico('choose_in_library'), onAction: picking('library') },
      ]}
    />
  );
}
