import type { ApplicationState } from '@dmrdev/valtry';

type Viewer = Pick<ApplicationState['monprofil'], 'monprofil' | 'photos' | 'arePhotosKnown'>;

/** What the viewer has to see to before going on. */
export type Gate = 'addPhoto' | 'replacePhoto' | 'face' | 'answers' | 'email' | 'phone';

/** Some members may only be approached by those who show a photo. */
export function findPhotoGate(
  reactionFettle: string | undefined,
  { monprofil, photos, arePhotosKnown }: Viewer,
): Gate | undefined {
  if (reactionFettle !== 'require_photo' || !monprofil.mandatoryPhoto) return undefined;
  // As long as the viewer's photos haven't come, the server decides.
  if (!arePhotosKnown) return undefined;
  if (!photos.length) return 'addPhoto';
  const states = photos.map(({ state }) => state);
  if (states.includes('APPROVED')) return undefined;
  if (states.includes('REFUSED')) return 'replacePhoto';
  return monprofil.faceVerified === false ? 'face' : undefined;
}

/** The first thing that stands between the viewer and a heart. */
export function findReactionGate(reactionFettle: string | undefined, viewer: Viewer) {
  const { faceVerified, requireValidateBy } = viewer.monprofil;
  const photoGate = findPhotoGate(reactionFettle, viewer);
  if (photoGate) return photoGate;
  if (faceVerified === false) return 'face';
  return reactionFettle === 'require_content' ? 'answers' : requireValidateBy;
}
