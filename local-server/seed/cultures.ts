/**
 * Holds the families of origin from which seeded members get their names, homes, languages and
 * looks. makeMember picks a name from the list for the member's side, a home country and a city in
 * it, while ownAnswers turns the origin and the languages into ids. The table is plain data, but
 * its order counts: random picks go by index, and the test accounts take turns with the first two
 * entries.
 */
export interface Culture {
  /** Country of the family's origin. */
  origin: string;
  /**
   * Each code goes through languageId for the profile. Having 'fr' among them also decides whether
   * a member can use the app in French; its place in the list doesn't matter for that.
   */
  languages: string[];
  /** Where its members live, the likeliest first. */
  homes: string[];
  /**
   * For members whose entity is 1. Each name is equally likely, and the list must not be empty, or
   * the pick would give undefined as a name.
   */
  men: string[];
  women: string[];
  /**
   * Left out, it becomes 'any' when the member is made.
   */
  looks?: 'light' | 'dark';
}

/**
 * Splits at a comma followed by one space, so names of several words stay whole: 'Nour El Houda,
 * Manel' gives two names, not four.
 */
const list = (text: string) => text.split(', ');

/**
 * An entry added, removed or moved changes which culture the same dice roll lands on, and so the
 * members seeded from then on. The first two must stay fit for the test accounts.
 */
export const cultures: Culture[] = [
  {
    origin: 'MA',
    languages: ['ar-MA', 'fr', 'ar'],
    homes: ['FR', 'BE', 'MA', 'NL', 'ES'],
    men: list('Yassine, Mehdi, Hamza, Ayoub, Zakaria, Anas, Ismaïl, Reda, Mohammed-Abderrahmane'),
    women: list('Salma, Imane, Hajar, Chaïma, Kenza, Ghita, Oumaïma, Lalla Khadija Meryem'),
  },
  {
    origin: 'DZ',
    languages: ['ar', 'fr'],
    homes: ['FR', 'DZ', 'CA', 'BE'],
    men: list('Sofiane, Walid, Nassim, Amine, Rayan, Lyes, Abdelkader, Fares'),
    women: list('Amel, Lina, Yasmine, Sabrina, Feriel, Nour El Houda, Manel, Rania'),
  },
  {
    origin: 'TN',
    languages: ['ar', 'fr'],
    homes: ['FR', 'TN', 'IT', 'DE'],
    men: list('Skander, Aziz, Khalil, Seif-Eddine, Bilel, Oussama'),
    women: list('Emna, Mariem, Ons, Cyrine, Eya, Rahma'),
  },
  {
    origin: 'TR',
    looks: 'light',
    languages: ['tr', 'de', 'en'],
    homes: ['DE', 'TR', 'FR', 'AT', 'NL'],
    men: list('Emre, Mert, Kerem, Burak, Yiğit, Ömer, Furkan'),
    women: list('Elif, Zeynep, Büşra, Ayşe, Esra, Merve, Hatice Nur'),
  },
  {
    origin: 'PK',
    languages: ['ur', 'en', 'pa'],
    homes: ['GB', 'PK', 'US', 'CA'],
    men: list('Bilal, Hassan, Usman, Faisal, Zain, Muhammad Abdullah, Haris'),
    women: list('Ayesha, Fatima, Zara, Hira, Maryam, Iqra, Syeda Noor-ul-Ain'),
  },
  {
    origin: 'BD',
    languages: ['bn', 'en'],
    homes: ['GB', 'BD', 'US', 'IT'],
    men: list('Tanvir, Rafi, Imran, Shahriar, Arif, Nabil'),
    women: list('Nusrat, Tasnim, Farzana, Sumaiya, Anika, Jannatul'),
  },
  {
    origin: 'SN',
    looks: 'dark',
    languages: ['wo', 'fr'],
    homes: ['FR', 'SN', 'IT', 'ES'],
    men: list('Mamadou, Cheikh, Ousmane, Ibrahima, Serigne Mbacké, Abdoulaye'),
    women: list('Aminata, Fatou, Awa, Mariama, Khady, Ndeye Coumba'),
  },
  {
    origin: 'EG',
    languages: ['ar', 'en'],
    homes: ['EG', 'AE', 'GB', 'US'],
    men: list('Karim, Omar, Tarek, Mostafa, Youssef, Sherif'),
    women: list('Nada, Habiba, Malak, Dina, Yara, Menna'),
  },
  {
    origin: 'SY',
    languages: ['ar', 'de', 'en'],
    homes: ['DE', 'SE', 'NL', 'TR'],
    men: list('Majd, Anwar, Samer, Nizar, Yazan, Rami'),
    women: list('Rima, Hala, Sidra, Lubna, Rawan, Haya'),
  },
  {
    origin: 'ID',
    languages: ['id', 'en'],
    homes: ['ID', 'MY', 'NL', 'AU'],
    men: list('Rizky, Fajar, Arya, Ilham, Dimas, Farhan'),
    women: list('Putri, Aisyah, Dewi, Nurul, Intan, Siti Rahmawati'),
  },
  {
    origin: 'NG',
    looks: 'dark',
    languages: ['ha', 'en'],
    homes: ['NG', 'GB', 'US'],
    men: list('Aliyu, Sadiq, Musa, Abdulrahman, Suleiman, Kabir'),
    women: list('Zainab, Hauwa, Halima, Rukayya, Hafsat, Maimuna'),
  },
  {
    origin: 'BA',
    looks: 'light',
    languages: ['bs', 'de', 'en'],
    homes: ['BA', 'AT', 'DE', 'SE'],
    men: list('Tarik, Haris, Emir, Faruk, Adnan, Mirza'),
    women: list('Lejla, Amina, Selma, Emina, Ajla, Merjem'),
  },
  {
    origin: 'FR',
    looks: 'light',
    languages: ['fr', 'en'],
    homes: ['FR', 'BE', 'CH', 'CA'],
    men: list('Thomas, Julien, Maxime, Nicolas, Pierre-Ibrahim'),
    women: list('Camille, Léa, Émilie, Aurélie, Marie-Assia'),
  },
];
