export * from './BaseHeader';
export * from './DefaultHeader';
export * from './HeaderMyProfile';
