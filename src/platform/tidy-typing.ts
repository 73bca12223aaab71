/**
 * Whether what is being typed may be rewritten. That puts the cursor at the end, where the next sign
 * would then land: a correction further in stays as it was typed.
 */
export const mayRewrite = (before: string, typed: string) =>
  typed.startsWith(before) ||
  typed.at(-1) !== before.at(-1) ||
  // It was pasted.
  typed.length > before.length + 1;

export const tidyTyping = (before: string, typed: string, tidy: (text: string) => string) =>
  mayRewrite(before, typed) ? tidy(typed) : typed;
