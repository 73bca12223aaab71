export * from './brand';
export * from './criteria-keys';
export * from './links';
export * from './service-keys';
export * from './sign-up-steps';
export * from './tables';
