export { Login } from './Login';
export { asyncLogout, cleanLocalStorageBeforeLoginSignup } from './log-out';
export * from './remember-device';
export * from './social/buttons';
