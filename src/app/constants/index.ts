// What this folder offers, on one page. Code of the app names the file itself: an index reads them all.
export * from './brand';
export * from './criteria-keys';
export * from './links';
export * from './service-keys';
export * from './sign-up-steps';
export * from './tables';
