/*
 * Checks that the two ways of changing a loaded profile merge into it instead of replacing it.
 * Both tests start from one state that the reducer itself built from a loaded profile.
 */
import { Utilisateur, type ProfilInfo } from '../members/records';
import * as actions from './actions';
import { monprofil } from './profile-slice';

const answers = (fields: object) => fields as ProfilInfo;
const held = monprofil(
  undefined,
  actions.getMyProfileSuccess(
    new Utilisateur({
      uuid: 1,
      email: 'a@b.c',
      summary: 'Salam',
      myProfilInfo: answers({ body: 1, smoke: 2 }),
      yourProfilInfo: answers({ body: 3 }),
    }),
  ),
);

it('keeps what the answer to an update lacks', () => {
  const myProfile = new Utilisateur({ uuid: 1, city: 'Lyon' });
  expect(monprofil(held, actions.updateMyProfilSuccess(myProfile)).monprofil).toMatchObject({
    city: 'Lyon',
    email: 'a@b.c',
    summary: 'Salam',
  });
});

it('corrects single answers', () => {
  const change = actions.updateProfileInfo({ myProfilInfo: answers({ body: 9 }) });
  const { monprofil: profile } = monprofil(held, change);
  expect(profile).toMatchObject({
    myProfilInfo: { body: 9, smoke: 2 },
    yourProfilInfo: { body: 3 },
  });
  expect(profile).toBeInstanceOf(Utilisateur);
  // `held` is shared by the tests, so a reducer that changed it in place would carry one test's
  // change into another.
  expect(held.monprofil.myProfilInfo).toEqual({ body: 1, smoke: 2 });
});
