/**
 * Hands on the text of each SMS that brings a code. Fails where SMS can't be read.
 * Returns the function that ends the listening.
 */
export type ListenToSms = (listener: (text: string) => void) => Promise<() => void>;
