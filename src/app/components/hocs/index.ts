/** Wrappers that give a component more props. */
export { Form } from '@/app/forms';
export { androidGetOtp } from './android-get-otp';
export { loadingOverlay, loadingSpecial } from './loading';
export { mapProps } from './map-props';
export { trackingSignup } from './tracking-signup';
export { withDictionary } from './with-dictionary';
