/*
 * Writes a member's text about themself from three sentences: one on character, one on pastimes,
 * one on hopes. The uuid alone chooses them, so no dice are used and a member keeps the same text
 * however the other draws change. The side of the member isn't known here, so each sentence has to
 * suit a man as well as a woman. The sentences are joined by spaces and therefore bring their own
 * full stops.
 */
import { inLanguage } from '../world/texts';
import type { Told } from './words';

/**
 * Thirteen sentences in either language, in the same order, so that a uuid gives the same meaning
 * in both. Uuid 2001 leaves 12 when divided by 13 and gets the last one; 2002 leaves 0 and gets
 * the first. A fourteenth would share the factor 7 with the hopes, and whole texts would then
 * repeat after 154 members instead of 1001.
 */
const natures: Told = {
  en: [
    'Calm by nature, curious about everything.',
    'I laugh easily and forgive quickly.',
    'The eldest of five, so patience came early.',
    'A little shy at first, hard to silence afterwards.',
    'I moved here for my studies and stayed for the people.',
    'Early riser, list maker, incurable optimist.',
    'Family comes first, and mine is a loud one.',
    'My friends come to me for advice and stay for dinner.',
    'Faith keeps my feet on the ground.',
    'I work hard and try not to take myself too seriously.',
    'Better at listening than at describing myself.',
    'I grew up between two countries and miss whichever I am not in.',
    'A serious heart with a sense of humour.',
  ],
  fr: [
    'De nature calme, je m’intéresse à tout.',
    'Je ris facilement et je pardonne vite.',
    'Avec quatre petits frères et sœurs, j’ai appris la patience tôt.',
    'Un peu timide au début, intarissable ensuite.',
    'Mes études m’ont fait venir ici, les gens m’ont fait rester.',
    'Lève-tôt, adepte des listes, optimiste incurable.',
    'La famille avant tout, et la mienne fait du bruit.',
    'Mes amis viennent pour un conseil et restent pour le dîner.',
    'La foi me garde les pieds sur terre.',
    'Je travaille dur sans trop me prendre au sérieux.',
    'Je sais mieux écouter que me décrire.',
    'J’ai grandi entre deux pays, et il m’en manque toujours un.',
    'Un cœur sérieux avec le sens de l’humour.',
  ],
};

/**
 * Eleven sentences. Together with the seven hopes they repeat every 77 uuids, and only the natures
 * keep those texts apart. Add or remove a sentence in both languages at once, as the remainder is
 * taken from the length of the list in use.
 */
const pastimes: Told = {
  en: [
    'At weekends you will find me on a trail, usually a little lost.',
    'I bake bread and give most of it to the neighbours.',
    'I can spend hours in a bookshop and come home with a postcard.',
    'On Saturdays I help children with their homework at the mosque.',
    'I am learning calligraphy, slowly and with inky fingers.',
    'My balcony has become a small tomato farm.',
    'I swim three mornings a week, whatever the weather.',
    'Give me a train ticket and a camera and I am happy.',
    'I collect my grandmother’s recipes before they are forgotten.',
    'I cycle everywhere and know every tea room on the way.',
    'My evenings belong to board games, history books and long calls with my mother.',
  ],
  fr: [
    'Le week-end, je suis sur un sentier, rarement le bon.',
    'Je fais mon pain et j’en donne la moitié aux voisins.',
    'Je peux passer des heures en librairie et en sortir avec une carte postale.',
    'Le samedi, j’aide des enfants à faire leurs devoirs à la mosquée.',
    'J’apprends la calligraphie, lentement et de l’encre plein les doigts.',
    'Mon balcon est devenu un petit champ de tomates.',
    'Je nage trois matins par semaine, par tous les temps.',
    'Un billet de train et un appareil photo suffisent à mon bonheur.',
    'Je note les recettes de ma grand-mère avant qu’on les oublie.',
    'Je fais tout à vélo et connais chaque salon de thé du trajet.',
    'Mes soirées : jeux de société, livres d’histoire et longs appels à ma mère.',
  ],
};

/**
 * Seven sentences, so uuids 2002 and 2009 end alike but differ in what comes before. The full
 * cycle is 13 * 11 * 7 = 1001 uuids, enough for the 900 seeded members; check this product when a
 * list changes its length.
 */
const hopes: Told = {
  en: [
    'I hope to build a warm home, insha’Allah.',
    'Looking for someone kind who keeps their word.',
    'I want a marriage that rests on respect and friendship.',
    'I am looking for my partner in this life and the next.',
    'Honest talks matter more to me than grand gestures.',
    'I would like to grow in faith with someone, one day at a time.',
    'If you can laugh when the rice burns, write to me.',
  ],
  fr: [
    'J’espère fonder un foyer chaleureux, inch’Allah.',
    'Je cherche une personne douce qui tient parole.',
    'Je souhaite un mariage fondé sur le respect et l’amitié.',
    'Je cherche ma moitié pour cette vie et pour l’autre.',
    'Une conversation sincère vaut mieux que de grands gestes.',
    'J’aimerais avancer à deux dans la foi, jour après jour.',
    'Si vous savez rire quand le riz brûle, écrivez-moi.',
  ],
};

/** The lengths of the lists share no factor, so a thousand members in a row all differ. */
export const describeSelf = (uuid: number, language: string) =>
  [natures, pastimes, hopes]
    .map((sentences) => inLanguage(sentences, language))
    .map((sentences) => sentences[uuid % sentences.length])
    .join(' ');
