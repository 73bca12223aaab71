/*
 * Supplies the texts that fill the test world, as plain data in English and French. Each export
 * holds one list per language, and the lists run in parallel: the same index gives the same text
 * in the other language. When you add, remove or move an entry, do it in both languages, or a
 * position will mean different things depending on the language.
 */
import type { Words } from '../world/texts';

/**
 * Words comes from the world's texts; here its value for each language is a list of strings
 * instead of a single one.
 */
export type Told = Words<string[]>;

/** Of the test accounts, in their order. */
export const summaries: Told = {
  en: [
    'I laugh easily, cook too much and call my mother every day. Looking for someone kind who knows what they want.',
    'Calm by nature, curious by trade. I would love to build a warm home, insha’Allah, and travel a little every year.',
    'Family comes first. I work hard in the week and spend my Sundays by the sea or with a good book.',
    'A serious heart with a sense of humour. I believe in patience, honest talks and strong tea.',
  ],
  fr: [
    'Je ris facilement, je cuisine trop et j’appelle ma mère tous les jours. Je cherche quelqu’un de doux qui sait ce qu’il veut.',
    'De nature calme, curieux de tout. J’aimerais fonder un foyer chaleureux, inch’Allah, et voyager un peu chaque année.',
    'La famille avant tout. Je travaille dur la semaine et passe mes dimanches au bord de la mer ou avec un bon livre.',
    'Un cœur sérieux avec le sens de l’humour. Je crois à la patience, aux vraies conversations et au thé à la menthe.',
  ],
};

/**
 * The third entry is empty in both languages and holds its place: an invitation may come without
 * words, and dropping the entry would shift the greeting after it from index 3 to 2.
 */
export const invitationWords: Told = {
  en: [
    'Salam, your profile made me smile. Would you like to talk?',
    'Assalamu alaykum! We both love the mountains, it seems.',
    '',
    'Hello, I would be glad to get to know you.',
  ],
  fr: [
    'Salam, votre profil m’a fait sourire. Aimeriez-vous discuter ?',
    'Assalamou alaykoum ! Nous aimons tous deux la montagne, on dirait.',
    '',
    'Bonjour, je serais heureux de faire votre connaissance.',
  ],
};

/**
 * One conversation of 16 lines whose two speakers take turns: even indexes belong to the one who
 * greets first, odd ones to the one who teaches. Insert or remove lines in pairs, otherwise
 * somebody answers their own question from there on. Index 8, for example, asks what a classroom
 * needs, and index 9 replies with windows and shelves.
 */
export const chats: Told = {
  en: [
    'Assalamu alaykum, how are you?',
    'Wa alaykum assalam, I am well, alhamdulillah. And you?',
    'Very well! I saw that you like hiking. Where do you go?',
    'Mostly the hills north of the city. The view in the evening is worth every step.',
    'That sounds lovely. I have been wanting to start again.',
    'Then start small, the lake path takes an hour.',
    'Deal 😊 What do you do during the week?',
    'I teach. Loud mornings, quiet afternoons with a pile of exercise books. What about you?',
    'I work in a small architecture office. We are drawing a school at the moment, so perhaps I should ask you what a classroom needs.',
    'Windows! And more shelves than you think.',
    'Noted. My boss thanks you.',
    'What matters most to you in a marriage?',
    'Patience, I think. And being able to laugh when the rice burns.',
    'I burn it every time.',
    'Then we would laugh a lot, insha’Allah.',
    'My parents would like to know more about you, by the way.',
  ],
  fr: [
    'Assalamou alaykoum, comment allez-vous ?',
    'Wa alaykoum assalam, très bien, hamdoulillah. Et vous ?',
    'Très bien ! J’ai vu que vous aimiez la randonnée. Où allez-vous ?',
    'Surtout sur les collines au nord de la ville. La vue du soir vaut chaque pas.',
    'Ça donne envie. J’aimerais m’y remettre.',
    'Commencez doucement, le tour du lac prend une heure.',
    'Marché conclu 😊 Que faites-vous la semaine ?',
    'J’enseigne. Matins bruyants, après-midi calmes avec une pile de cahiers. Et vous ?',
    'Je travaille dans un petit cabinet d’architecture. Nous dessinons une école, alors je devrais peut-être vous demander ce qu’il faut dans une classe.',
    'Des fenêtres ! Et plus d’étagères qu’on ne croit.',
    'C’est noté. Mon chef vous remercie.',
    'Qu’est-ce qui compte le plus pour vous dans un mariage ?',
    'La patience, je crois. Et savoir rire quand le riz brûle.',
    'Je le brûle à chaque fois.',
    'Alors nous ririons beaucoup, inch’Allah.',
    'Mes parents aimeraient en savoir plus sur vous, d’ailleurs.',
  ],
};
