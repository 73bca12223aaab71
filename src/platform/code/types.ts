export type Part = 'first' | 'later';
