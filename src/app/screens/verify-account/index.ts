export { OAuthVerificationPopup } from './OAuthVerificationPopup';
