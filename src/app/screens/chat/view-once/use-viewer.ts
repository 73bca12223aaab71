import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import {
  closeEphemeralPicture,
  displayError,
  openEphemeralPicture,
  takenPictureScreenshot,
  useReduxStoreEventListener,
  type ApplicationState,
} from '@dmrdev/valtry';
import { INVALID_RESPONSE, isRefusalStatus } from '@dmrdev/valtry/core/http';
import { useUndisturbed } from '@/app/components/modals/windows';
import type { ScreenParams } from '@/app/navigation/params';
import { onScreenshot } from '@/platform/screen-capture';

export type ViewOncePhoto = NonNullable<ScreenParams['EphemeralPicture']>;

/** Fetches a view-once photo, and holds it only for as long as its viewer is there. */
export function useViewer(photo: ViewOncePhoto, onClose: () => void) {
  const dispatch = useDispatch();
  const { threadId, uuid, ephemeral, picId, delay, sendAt } = photo;
  const content = useSelector(({ ephemeralPicture: { data } }: ApplicationState) =>
    data && String(data.ephemeral) === picId ? data.content : undefined,
  );

  useUndisturbed(true);
  const open = useEffectEvent(() =>
    dispatch(openEphemeralPicture(threadId, uuid, ephemeral, picId, delay, sendAt)),
  );
  useEffect(() => {
    open();
    return () => void dispatch(closeEphemeralPicture());
  }, [dispatch]);

  const isClosed = useRef(false);
  function close() {
    if (isClosed.current) return;
    isClosed.current = true;
    dispatch(closeEphemeralPicture());
    onClose();
  }

  function fail(reason = 'photo_cannot_be_viewed_again') {
    dispatch(displayError(reason));
    close();
  }
  // Only the server knows that a photo was seen: one that the line has lost is still there.
  useReduxStoreEventListener('ephemeralPictureFail', ({ errorCode }) =>
    fail(isRefusalStatus(errorCode) ? undefined : INVALID_RESPONSE),
  );

  const isCalled = useSelector(({ currentCall }: ApplicationState) => Boolean(currentCall.data));
  const makeWay = useEffectEvent(close);
  useEffect(() => {
    if (isCalled) makeWay();
  }, [isCalled]);

  useEffect(() => {
    let isReported = false;
    return onScreenshot(() => {
      if (!isReported) dispatch(takenPictureScreenshot(picId));
      isReported = true;
    });
  }, [dispatch, picId]);

  return { content, close, fail };
}
