/*
 * Turns one pick into one handler call, with an overlay over the slow part. `pickPhoto` gives an
 * outcome, a picked file with a size goes on to `buildPicture`, and the overlay is taken down
 * before any handler hears of the result. Refusals come later still, by a timeout.
 */
import { useDispatch } from 'react-redux';

import { displayError, report } from '@dmrdev/valtry';
import { getAppname } from '@/app/constants/brand';
import { pickPhoto, type PhotoSource, type PickerSettings } from '@/app/helpers/pick-photo';
import { buildPicture } from '@/app/helpers/pictures';
import { deviceOS } from '@/platform/device';

import { useGlobalLoading } from './global-context';
import { useDictionary } from './use-dictionary';

export type PickedPicture = NonNullable<Awaited<ReturnType<typeof buildPicture>>>;

/** Each pick ends in one of the first three. */
interface PickHandlers {
  onSuccess(picture: PickedPicture): void;
  onCancel?(): void;
  /**
   * The code is a dictionary key when a message was shown too, or `camera_error` or
   * `library_error`, which come without a message.
   */
  onError?(code: string): void;
  /** The caller's own sheet has done its work. */
  closeModal?(): void;
}

/** A refusal shows once the caller's sheet has gone. */
const REFUSAL_DELAY = 500;
const SLOW_LIBRARY = 800;

/** Takes a photo with the camera or from the library, and checks it. The caller uploads it. */
export function useImagePicker() {
  const dispatch = useDispatch();
  const { getDico } = useDictionary();
  const { setLoadingGlobal } = useGlobalLoading();

  async function pick(source: PhotoSource, handlers: PickHandlers, settings?: PickerSettings) {
    const { onSuccess, onCancel, onError, closeModal } = handlers;
    let isWaiting = false;
    // Called by the timer and again after the pick, so the flag keeps `closeModal` to one call. If
    // the library takes 1200 ms, the overlay comes at 800 and the second call does nothing; at 300
    // ms the timer is cleared and the second call raises it.
    function wait() {
      if (isWaiting) return;
      isWaiting = true;
      setLoadingGlobal(true);
      closeModal?.();
    }
    function fail(code: string) {
      dispatch(displayError(getDico(code, { app_name: getAppname() })));
      onError?.(code);
    }
    const refuse = (code: string) => void setTimeout(() => fail(code), REFUSAL_DELAY);

    const isSlow = source === 'library' && deviceOS !== 'ios';
    const timer = isSlow ? setTimeout(wait, SLOW_LIBRARY) : undefined;
    const result = await pickPhoto(source, settings);
    clearTimeout(timer);
    // A cancelled camera leaves the caller's sheet open; a cancelled library closes it.
    if (source === 'library' || result.outcome !== 'cancelled') wait();

    // A size of 0 or none leaves `chosen` null, so the pick falls through to `error_invalid_photo`
    // below, not to `error_try_again`.
    const chosen = result.outcome === 'picked' && result.picture.fileSize ? result.picture : null;
    const picture = await buildPicture(chosen).catch(report('reading a photo', null));
    setLoadingGlobal(false);

    if (picture) onSuccess(picture);
    else if (chosen) fail('error_try_again');
    else if (result.outcome === 'cancelled') onCancel?.();
    else if (result.outcome === 'failed') onError?.(`${source}_error`);
    else if (result.outcome === 'refused') refuse('camera_access_not_granted');
    else refuse(result.outcome === 'wrong-type' ? 'invalid_file_type' : 'error_invalid_photo');
  }

  return {
    openCamera: (handlers: PickHandlers, settings?: PickerSettings) =>
      pick('camera', handlers, settings),
    openLibrary: (handlers: PickHandlers, settings?: PickerSettings) =>
      pick('library', handlers, settings),
  };
}
