const KINDS = [/[a-z]/, /[A-Z]/, /\d/, /[^a-z\d]/i];

/**
 * How strong a password is, from 0 to 100: below 33 weak, from 67 strong. Many different signs, and
 * of several kinds, make it strong.
 */
export function checkPass(password: string): number {
  const kinds = KINDS.filter((kind) => kind.test(password)).length;
  return Math.min(100, Math.round((new Set(password).size ** 2 * kinds) / 2));
}

export { checkPass as validPasswd };
