export { FaceCamera } from './FaceCamera';
export { findFaces } from './find';
export type { FaceBox, FaceCameraHandle, LiveFace } from './types';
