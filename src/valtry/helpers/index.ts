/** The library's small functions, as callers outside know them. */
export * from './check-pass';
export * from './criteria';
export * from './random';
export * from './received';
export * from './round';
export * from './sides';
export * from './text';
export * from './time';
export * from './units';
export * from './validators';
