import { createImageFaceDetector } from 'react-native-vision-camera-face-detector';

import type { FaceBox } from './types';

/** The faces on a photo. Fails when it can't tell, so that no face is taken for absent. */
export const findFaces = async (uri: string): Promise<FaceBox[]> =>
  createImageFaceDetector({ performanceMode: 'accurate' })
    .detectFaces(uri)
    .map(({ bounds }) => bounds);
