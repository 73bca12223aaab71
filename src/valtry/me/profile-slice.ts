/*
 * Holds the signed-in member's profile and photos and changes them as actions arrive. The two load
 * separately, each with its own fetching flag, so one can be shown while the other is still under
 * way. Handlers return just the fields that change, and a changed profile is built as a new
 * Utilisateur, so the one held before stays as it was.
 */
import { done } from '../core/state/shapes';
import { slice } from '../core/state/slice';
import { Utilisateur, type Picture, type ProfilInfo } from '../members/records';
import * as actions from './actions';

interface MyProfileState {
  isFetching: boolean;
  isFetchingMedias: boolean;
  monprofil: Utilisateur;
  photos: Picture[];
  /** Until then an empty list doesn't say that the member has none. */
  arePhotosKnown: boolean;
  /** Of the last failed reading, of the profile or of the photos. */
  error: string;
}

export const initialMonProfilPageState: MyProfileState = {
  isFetching: false,
  isFetchingMedias: false,
  monprofil: new Utilisateur(),
  photos: [],
  arePhotosKnown: false,
  error: '',
};

/**
 * Without changes the same answers come back. Otherwise the changes win: { body: 1, smoke: 2 }
 * with { body: 9 } gives { body: 9, smoke: 2 }.
 */
const withChanges = (answers?: ProfilInfo, changes?: Partial<ProfilInfo>) =>
  changes ? ({ ...answers, ...changes } as ProfilInfo) : answers;

/**
 * An action may carry the id as a string, so "7" becomes 7 before the strict comparison. A missing
 * id becomes NaN, which equals nothing, and the whole list stays.
 */
const others = (photos: Picture[], id?: number | string) =>
  photos.filter((photo) => photo.id !== Number(id));

/** The signed-in member's own profile and photos. */
export const monprofil = slice(initialMonProfilPageState)
  .on(actions.getMyProfileAttempt, { isFetching: true })
  .on(actions.getMyProfileSuccess, ({ myProfile }) => ({ ...done, monprofil: myProfile }))
  .on(actions.getMyProfileError, ({ error }) => ({ error, isFetching: false }))
  .on(actions.getMyPicturesAttempt, { isFetchingMedias: true })
  .on(actions.getMyPicturesSuccess, ({ pictures }) => ({
    photos: pictures,
    arePhotosKnown: true,
    isFetchingMedias: false,
    error: '',
  }))
  .on(actions.getMyPicturesError, ({ error }) => ({ error, isFetchingMedias: false }))
  .on(actions.deletePictureSuccess, ({ data }, { photos }) => ({ photos: others(photos, data) }))
  .on(actions.setDefaultPictureSuccess, ({ id }, { photos }) => ({
    photos: [...photos.filter((photo) => photo.id === Number(id)), ...others(photos, id)],
  }))
  .on(actions.updateMyProfilSuccess, ({ myProfile }, { monprofil: held }) => {
    // Without a profile in the action the request still ends, and the held profile stays.
    if (!myProfile) return { ...done, monprofil: held };
    // The answer to an update lacks what only a reading of the whole profile brings.
    const { email, emailOk, summary, displayUpdateFirstname } = held;
    // Spread last below, so these four come from the held profile even where the answer has a
    // value for them.
    const kept = { email, emailOk, summary, displayUpdateFirstname };
    return { ...done, monprofil: new Utilisateur({ ...myProfile, ...kept }) };
  })
  .on(actions.updateProfileInfo, ({ params }, { monprofil: held }) => ({
    ...done,
    monprofil: new Utilisateur({
      ...held,
      myProfilInfo: withChanges(held.myProfilInfo, params.myProfilInfo),
      yourProfilInfo: withChanges(held.yourProfilInfo, params.yourProfilInfo),
    }),
  }))
  .on(actions.updatePhoneNumber, ({ phoneNumber }, { monprofil: held }) => ({
    monprofil: new Utilisateur({ ...held, phoneNumber }),
  }))
  .reset(actions.resetMyProfile);
