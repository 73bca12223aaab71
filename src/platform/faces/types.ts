import type { Ref } from 'react';

/** In the pixels of the picture or of the camera's frame (not mirrored). */
export interface FaceBox {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface LiveFace {
  bounds: FaceBox;
  frame: { width: number; height: number };
  /** From 0 to 1; absent or 0 where the device can't tell. */
  leftEyeOpenProbability?: number;
  rightEyeOpenProbability?: number;
}

export interface FaceCameraHandle {
  /** Gives the address of a still photo. */
  takePhoto(): Promise<string>;
}

export interface FaceCameraProps {
  ref: Ref<FaceCameraHandle>;
  /** Called for the frames that were looked at, eight times a second at most. */
  onFaces: (faces: LiveFace[]) => void;
  /** There is no front camera, or it can't be used. */
  onUnavailable: () => void;
}

/** Between two frames that are looked at, in milliseconds. */
export const FRAME_INTERVAL = 125;
