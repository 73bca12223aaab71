import { setLanguage } from '../i18n';
import { displayXmppMessage } from './dictionary';
import { inSentence, withLeadIn } from './labels';

test.each([
  ['en', ['Reading the Quran', 'DIY', "I don't smoke"], "reading the Quran, DIY, I don't smoke"],
  ['de', ['Ohne Kinder', 'Fußball', 'Ehrgeizig'], 'ohne Kinder, Fußball, ehrgeizig'],
  ['tr', ['İki çocuk', 'Irk', "Kur'an okumak"], "iki çocuk, ırk, Kur'an okumak"],
  ['fr', ['Équitation', '', 'Lire le Coran'], 'équitation, lire le Coran'],
])('labels inside a sentence in %s', (language, labels, expected) => {
  expect(inSentence(labels, language)).toBe(expected);
});

test.each([
  ['fr', 'description_edit_32_my_profile', 'Licence', "Niveau d'études\u00a0: licence"],
  ['fi', 'description_edit_32_my_profile', 'Lukio', 'Koulutustaso: lukio'],
  ['en', 'i_wear', 'Hijab', 'I wear hijab'],
  ['tr', 'i_wear', 'Türban', 'Örtünme şeklim: türban'],
  ['en', 'i_wear', '', ''],
])('in %s "%s" leads in "%s"', async (language, key, label, expected) => {
  await setLanguage(language);
  expect(withLeadIn(key, label, displayXmppMessage)).toBe(expected);
});
