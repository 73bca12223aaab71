/** The questionnaire of a profile: which answers exist, and the dictionary keys of their texts. */
export * from './faith';
export * from './family';
export * from './leisure';
export * from './person';
export * from './report-abuse';
export type { Attribute, Entity, Side } from './table';
