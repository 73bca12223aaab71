import { isString } from '@dmrdev/valtry/helpers/validators';

import { ageInYears, parseDay } from './dates';

type Text = string | null | undefined;

/** 0 counts as an answer; the empty text and false don't. */
export const required = (value: unknown) =>
  value !== '' && value !== false && value !== undefined && value !== null;
export const requireData = required;

/** A test that no missing or empty text passes. */
const matches = (pattern: RegExp) => (text: Text) => !!text && pattern.test(text);

export const isNumeric = (value: unknown) =>
  !!value && /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i.test(String(value));
export const hasWhiteSpace = matches(/\s/);
export const minLength = (text: Text, length: number) => !!text && text.length >= length;
export const substringNullSafe = (text: Text, start: number, end?: number) =>
  text ? text.slice(start, end) : '';

export const isPassWordInValid = matches(/[^\w!?~<@>#$%^&*)(+=.-]/);

/** The dictionary key of what a password must not hold; the same at a login and at a new one. */
export function checkPasswordSigns(password: Text) {
  if (hasWhiteSpace(password)) return 'error_space_password';
  return isPassWordInValid(password) ? 'error_password_not_contain_special_chars' : '';
}

export const isUsernameValid = matches(/^[a-z\d]+$/i);

/** The dictionary key of what is wrong with a first name, if anything. */
export function checkFirstname(name: string) {
  if (!name.trim()) return 'error_firstname_can_not_be_empty';
  return isUsernameValid(name) ? '' : 'pseudo_can_not_include_special_character';
}

const ATOM = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const DOMAIN = String.raw`\[(\d{1,3}\.){3}\d{1,3}]|([a-z\d-]+\.)+[a-z]{2,}`;
export const isEmail = matches(
  new RegExp(String.raw`^(${ATOM}(\.${ATOM})*|".+")@(${DOMAIN})$`, 'i'),
);

/** Null for anything but a text: neither right nor wrong. */
export const isBirthdayFormat = (text: unknown) =>
  isString(text) ? /^\d{4}[/-](0?[1-9]|1[0-2])[/-](0?[1-9]|[12]\d|3[01])$/.test(text) : null;
export const isBirthdayValid = (date: Text) => !!date && parseDay(date).isValid();

// A date that can't be read, or that lies ahead, has no age and fails both bounds.
export const notOlderEnough = (date: Text) => !date || !(ageInYears(date) >= 18);
export const tooOld = (date: Text) => !date || !(ageInYears(date) < 100);

export { isString };
export { validPasswd } from '@dmrdev/valtry/helpers/check-pass';

// No screen uses these at the moment.

export const isNumberOnly = (value: unknown) => /^\d+$/.test(String(value));
export const hasNumbers = (value: unknown) => /\d/.test(String(value));
export const maxLength = (text: Text, length: number) => !!text && text.length <= length;

export const hasSpecialChars = (text: Text, isUnderscoreAllowed = false) =>
  matches(/[-@#!$%^&*()+|~=`{}[\]:";'<>?,./]/)(text) ||
  (!isUnderscoreAllowed && !!text?.includes('_'));

export const frRegex = (text: Text) => !text || /^[a-zàâçéèêëîïôûùüÿñæœ .-]+$/i.test(text);

export const hasVietnameseAccent = matches(
  /[ÀÁÂÃÈÉÊÌÍÒÓÔÕÙÚĂĐĨŨƠàáâãèéêìíòóôõùúăđĩũơƯĂẠẢẤẦẨẪẬẮẰẲẴẶẸẺẼỀỀỂưăạảấầẩẫậắằẳẵặẹẻẽềềểỄỆỈỊỌỎỐỒỔỖỘỚỜỞỠỢỤỦỨỪễếệỉịọỏốồổỗộớờởỡợụủứừỬỮỰỲỴÝỶỸửữựỳỵỷỹ]/,
);

export const hasEmoji = matches(/\p{Extended_Pictographic}/u);
export const isPostcode = matches(/^[A-Za-z\d][A-Za-z\d -]{0,10}[A-Za-z\d]( CEDEX \d+)?$/);
export const isPhoneNumberValid = matches(/^\+*\(?\d{1,4}\)?[-\s./\d]*$/);

/** Whether a forbidden word stands in the text, between blanks or line breaks. */
export const checkWordInObject = (words: Record<string, boolean>, text: Text) =>
  !!text && text.split(/[\n ]/).some((word) => Object.hasOwn(words, word));

export const checkPhraseInText = (phrases: string[] | undefined, text: string) => {
  const plain = text.replace(/\s+/g, ' ');
  return !!phrases?.some((phrase) => plain.includes(phrase));
};
