/**
 * Tidies what is being typed. A text that is rewritten has its cursor at the end, where the next
 * sign would then land: a correction further in stays as it was typed.
 */
export function tidyTyping(before: string, typed: string, tidy: (text: string) => string) {
  const isAtEnd = typed.startsWith(before) || typed.at(-1) !== before.at(-1);
  return isAtEnd ? tidy(typed) : typed;
}
