export { VerificationLiveness } from './face/VerificationLiveness';
export { PhoneVerification } from './phone/PhoneVerification';
