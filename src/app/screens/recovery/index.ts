export { ChangeNewPassword } from './ChangeNewPassword';
export { ChangeNewPasswordSuccess } from './ChangeNewPasswordSuccess';
export { CheckSmsCodeForgotPasswordPage } from './CheckSmsCodeForgotPassword';
export { ForgotPassword } from './ForgotPassword';
