import { getRandomBytes } from 'expo-crypto';

const KEY_BYTES = 32;

/** A key that nobody can guess, as 44 characters of Base64. */
export const createSecretKey = () => btoa(String.fromCharCode(...getRandomBytes(KEY_BYTES)));
