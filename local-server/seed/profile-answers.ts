/*
 * Makes up short answers to the ten profile questions by joining two halves, an opening and a way
 * to go on. With five openings and four endings, a question has twenty possible sentences in each
 * language. Any ending may follow any opening of its question, so a new half has to make sense
 * with all of those on the other side. Endings start in lower case where grammar allows and no
 * half has a full stop, because a comma joins them. The file keeps no state; chance comes from the
 * dice handed in.
 */
import { inLanguage } from '../world/texts';
import type { Dice } from './random';
import type { Told } from './words';

/** By question: what a member may answer, and how the sentence may go on. */
// prettier-ignore
const answers: Record<number, [Told, Told]> = {
  1: [{
    en: ['A breakfast that lasts until noon', 'The market early in the morning', 'A long walk by the water', 'Football in the park', 'A book and a pot of tea'],
    fr: ['Un petit-déjeuner qui dure jusqu’à midi', 'Le marché de bon matin', 'Une longue marche au bord de l’eau', 'Un foot au parc', 'Un livre et une théière'],
  }, {
    en: ['then lunch at my parents’', 'and no alarm clock', 'with the phone left at home', 'then a well-earned nap'],
    fr: ['puis le repas chez mes parents', 'et pas de réveil', 'le téléphone resté à la maison', 'puis une sieste méritée'],
  }],
  2: [{
    en: ['Couscous', 'Lamb biryani', 'Lentil soup', 'Chicken with olives and lemon', 'Lasagne'],
    fr: ['Le couscous', 'Le biryani d’agneau', 'La soupe de lentilles', 'Le poulet aux olives et au citron', 'Les lasagnes'],
  }, {
    en: ['the way my grandmother taught me', 'always for twice as many guests', 'and the recipe stays secret', 'on a good day'],
    fr: ['comme ma grand-mère me l’a appris', 'toujours pour deux fois trop de monde', 'et la recette reste secrète', 'les bons jours'],
  }],
  3: [{
    en: ['My father’s jokes', 'My niece’s questions', 'Bad puns', 'My cat’s opinion of me', 'Our family group chat'],
    fr: ['Les blagues de mon père', 'Les questions de ma nièce', 'Les mauvais jeux de mots', 'Le regard que mon chat porte sur moi', 'Les messages du groupe familial'],
  }, {
    en: ['every single time', 'usually at the wrong moment', 'more than I care to admit', 'even on a Monday'],
    fr: ['à chaque fois', 'souvent au mauvais moment', 'plus que je ne l’avoue', 'même le lundi'],
  }],
  4: [{
    en: ['My grandparents’ village', 'A small harbour on the coast', 'The old town of Fez', 'A bench in the botanical garden', 'The mountains'],
    fr: ['Le village de mes grands-parents', 'Un petit port sur la côte', 'La médina de Fès', 'Un banc du jardin botanique', 'La montagne'],
  }, {
    en: ['where time slows down', 'whenever I need to think', 'at least once a year', 'for the evening light'],
    fr: ['où le temps ralentit', 'quand j’ai besoin de réfléchir', 'au moins une fois par an', 'pour la lumière du soir'],
  }],
  5: [{
    en: ['Honesty', 'Loyalty', 'Gratitude', 'Generosity', 'Patience'],
    fr: ['L’honnêteté', 'La loyauté', 'La gratitude', 'La générosité', 'La patience'],
  }, {
    en: ['also when it costs something', 'in small things first', 'as my parents showed me', 'even when nobody is looking'],
    fr: ['même quand elle coûte', 'dans les petites choses d’abord', 'comme mes parents me l’ont montré', 'même quand personne ne regarde'],
  }],
  6: [{
    en: ['The hour before iftar', 'The first date and sip of water', 'The walk home after tarawih', 'Suhoor in a silent house', 'The last ten nights'],
    fr: ['L’heure avant l’iftar', 'La première datte', 'Le retour à pied après tarawih', 'Le souhour dans la maison silencieuse', 'Les dix dernières nuits'],
  }, {
    en: ['when everything feels lighter', 'with the family close by', 'year after year', 'without any doubt'],
    fr: ['quand tout semble plus léger', 'avec la famille tout près', 'année après année', 'sans hésiter'],
  }],
  7: [{
    en: ['My mother', 'My grandfather', 'My first teacher', 'My big sister', 'An old neighbour'],
    fr: ['Ma mère', 'Mon grand-père', 'Ma première institutrice', 'Ma grande sœur', 'Un vieux voisin'],
  }, {
    en: ['by example rather than by words', 'who never gave up on me', 'one cup of tea at a time', 'without ever knowing it'],
    fr: ['par l’exemple plus que par les mots', 'qui a toujours cru en moi', 'un thé après l’autre', 'sans jamais le savoir'],
  }],
  8: [{
    en: ['In a garden full of children', 'In a small house by the sea', 'Back from Hajj', 'Running a little business together', 'Around a big table'],
    fr: ['Dans un jardin plein d’enfants', 'Dans une petite maison face à la mer', 'De retour du hajj', 'À la tête d’une petite affaire', 'Autour d’une grande table'],
  }, {
    en: ['still making each other laugh', 'insha’Allah', 'with new plans already', 'grateful for the road behind us'],
    fr: ['à rire encore ensemble', 'inch’Allah', 'avec déjà de nouveaux projets', 'heureux du chemin parcouru'],
  }],
  9: [{
    en: ['An open door', 'Trust', 'A quiet corner to pray', 'The smell of bread', 'Kind words'],
    fr: ['Une porte ouverte', 'De la confiance', 'Un coin calme pour prier', 'Une odeur de pain', 'Des mots doux'],
  }, {
    en: ['and room for guests', 'the rest can be bought later', 'and plenty of laughter', 'every single day'],
    fr: ['et de la place pour les invités', 'le reste s’achète plus tard', 'et beaucoup de rires', 'chaque jour'],
  }],
  10: [{
    en: ['Umrah', 'Andalusia', 'Istanbul', 'Samarkand', 'Malaysia'],
    fr: ['La omra', 'L’Andalousie', 'Istanbul', 'Samarcande', 'La Malaisie'],
  }, {
    en: ['as soon as we can', 'with one suitcase and no plan', 'in spring', 'taking all the time it needs'],
    fr: ['dès que possible', 'avec une valise et aucun programme', 'au printemps', 'en prenant tout notre temps'],
  }],
};

/**
 * Rolls twice, first for the opening and then for the ending. For question 2 in English, a roll of
 * 0.5 gives index 2 of five, 'Lentil soup', and a roll of 0.8 gives index 3 of four, 'on a good
 * day', so the answer is 'Lentil soup, on a good day'. Both languages have lists of equal length
 * in the same order, so the same rolls give matching sentences in French. makeMember passes ids
 * from questionIds, and each of them needs an entry in the table: a missing one makes map fail on
 * undefined and stops the seeding.
 */
export const answerTo = (questionId: number, language: string, dice: Dice) =>
  answers[questionId].map((halves) => dice.pick(inLanguage(halves, language))).join(', ');
