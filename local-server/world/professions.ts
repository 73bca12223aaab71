/*
 * Keeps one list of professions per language in memory, and lets members' own proposals join it
 * while the process runs. Ids are unique across both lists, so a profession can be found by id
 * without knowing its language.
 */
import { inLanguage, type Words } from './texts';

interface Profession {
  id: number;
  name: string;
}

/**
 * Ids follow the order of the names: with 101 first, "Cook" as the seventh gets 107. A name put in
 * the middle would renumber those after it.
 */
const listed = (firstId: number, names: string): Profession[] =>
  names.split(', ').map((name, index) => ({ id: firstId + index, name }));

const professions: Words<Profession[]> = {
  en: listed(
    101,
    'Accountant, Architect, Baker, Biologist, Carpenter, Civil engineer, Cook, Data analyst, ' +
      'Dentist, Designer, Doctor, Driver, Electrician, Entrepreneur, Farmer, Hairdresser, Imam, ' +
      'Journalist, Lawyer, Librarian, Logistics manager, Mechanic, Midwife, Nurse, Optician, ' +
      'Pharmacist, Photographer, Physiotherapist, Plumber, Police officer, Project manager, ' +
      'Researcher, Salesperson, Secretary, Social worker, Software engineer, Student, Tailor, ' +
      'Teacher, Translator, Truck driver, Veterinarian',
  ),
  // Of those words only that suit a man and a woman.
  fr: listed(
    201,
    'Analyste de données, Architecte, Archiviste, Artiste, Bibliothécaire, Biologiste, ' +
      'Chef de cuisine, Chef de projet, Chimiste, Comptable, Dentiste, Designer, Économiste, ' +
      'Ergothérapeute, Fleuriste, Fonctionnaire, Graphiste, Guide touristique, Ingénieur, ' +
      'Ingénieur civil, Interprète, Journaliste, Juriste, Kinésithérapeute, Libraire, Médecin, ' +
      'Notaire, Orthophoniste, Pédiatre, Photographe, Pilote, Professeur, Professeur des écoles, ' +
      'Psychologue, Responsable logistique, Secrétaire, Sociologue, Styliste, Urbaniste, ' +
      'Vétérinaire, Webdesigner',
  ),
};
let lastId = 300;

/**
 * Hands out the list itself, not a copy; `addProfession` relies on this when it pushes to it.
 */
export const professionsIn = (language: string) => inLanguage(professions, language);

export const findProfession = (id: number): Profession =>
  [...professions.en, ...professions.fr].find((profession) => profession.id === id) ?? {
    id,
    name: '',
  };

/**
 * Case is ignored, so "baker" returns the listed "Baker" with 103 and adds nothing. A new name
 * gets the next id, from 301 on, and joins only the list of its language.
 */
export function addProfession(name: string, language: string): Profession {
  const spoken = professionsIn(language);
  const known = spoken.find((one) => one.name.toLowerCase() === name.toLowerCase());
  if (known) return known;
  const added = { id: ++lastId, name };
  spoken.push(added);
  return added;
}

/** After so many names that are no professions, a member may propose no more. */
export const MOST_REFUSALS = 3;

export const readsAsProfession = (name: string) => /^[\p{L}\p{M} ]{3,50}$/u.test(name);
