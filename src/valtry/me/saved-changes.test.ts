/*
 * Compares one profile with changes as they were sent: first with those that it holds in another
 * form, then with those that differ from it or that it lacks.
 */
import { holdsChanges } from './saved-changes';

const profile = {
  USER: { geoid: 5, measurement_system: null, paywall_engaged: 1, encourage_modal_show: '1' },
  PROFIL: {
    me: { summary: 'Old', summary_tmp: 'New', tall: { actual: '170' }, languages: ['7', 3] },
    you: { age: { min: 25, max: 35 }, profession: { id: 9, name: 'Nurse' }, smoke: [4] },
  },
  VISIBILITY: { incognito_enable: false },
};

// Lists are sorted before comparing, so [3, 7] equals ['7', 3]. An empty address equals a field
// that the profile lacks.
test.each([
  { me: { summary: ' New ', tall: 170, languages: [3, 7] } },
  { me: { location: '5', encourage_modal_show: 1 } },
  { you: { age: { min: 25, max: 35 }, profession: 9, smoke: 4 } },
  { account: { chaperon_email: '', incognito_enable: 0, paywall_engaged: true } },
])('the profile holds %j, in its own form', (changes) => {
  expect(holdsChanges(profile, changes)).toBe(true);
});

// "Old" fails because summary_tmp, "New", is preferred to it. Null reads as empty text, which
// isn't "0".
test.each([
  { me: { summary: 'Old' } },
  { me: { measurement_system: 0 } },
  { me: { tall: 170, unknown: 1 } },
  { you: { age: { min: 25, max: 36 } } },
  { you: { smoke: [4, 1] } },
  { account: { chaperon_email: 'wali@example.com' } },
])('the profile doesn’t hold %j', (changes) => {
  expect(holdsChanges(profile, changes)).toBe(false);
});
