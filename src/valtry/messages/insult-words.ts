/** What a message is checked against before it is sent. */
export interface InsultWords {
  oneWordObject: Record<string, true>;
  phraseWordArray: string[];
}

export function buildInsultWordFromJson(words: string[]): InsultWords {
  const isPhrase = (word: string) => word.includes(' ');
  return {
    oneWordObject: Object.fromEntries(
      words.filter((word) => !isPhrase(word)).map((word) => [word, true as const]),
    ),
    phraseWordArray: words.filter(isPhrase),
  };
}
