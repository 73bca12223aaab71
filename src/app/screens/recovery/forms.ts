/** The forms' names in the state tree; a new password drops them all. */
export const FORMS = {
  target: 'ForgotPasswordForm',
  code: 'checkSmsCodeForgotPass',
  password: 'ChangeNewPasswordForm',
};
