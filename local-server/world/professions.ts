interface Profession {
  id: number;
  name: string;
}

const names =
  'Accountant, Architect, Baker, Biologist, Carpenter, Civil engineer, Cook, Data analyst, Dentist, ' +
  'Designer, Doctor, Driver, Electrician, Entrepreneur, Farmer, Hairdresser, Imam, Journalist, ' +
  'Lawyer, Librarian, Logistics manager, Mechanic, Midwife, Nurse, Optician, Pharmacist, ' +
  'Photographer, Physiotherapist, Plumber, Police officer, Project manager, Researcher, ' +
  'Salesperson, Secretary, Social worker, Software engineer, Student, Tailor, Teacher, Translator, ' +
  'Truck driver, Veterinarian';

export const professions: Profession[] = names
  .split(', ')
  .map((name, index) => ({ id: 101 + index, name }));

export const findProfession = (id: number): Profession =>
  professions.find((profession) => profession.id === id) ?? { id, name: '' };

export function addProfession(name: string): Profession {
  const known = professions.find((one) => one.name.toLowerCase() === name.toLowerCase());
  if (known) return known;
  const added = { id: 101 + professions.length, name };
  professions.push(added);
  return added;
}

/** After so many names that are no professions, a member may propose no more. */
export const MOST_REFUSALS = 3;

export const readsAsProfession = (name: string) => /^[\p{L}\p{M} ]{3,50}$/u.test(name);
