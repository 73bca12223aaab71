export { AskEvolveProfile } from './AskEvolveProfile';
export { ComeBack } from './ComeBack';
export { ProfileEvolve } from './ProfileEvolve';
export { RequirePhotoInfo } from './RequirePhotoInfo';
