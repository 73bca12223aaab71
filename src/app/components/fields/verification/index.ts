/** The steps of a check by code, and of the new password that may follow it. */
export { CountDownSendMessage } from './CountDownSendMessage';
export { ShowErrorVerify } from './ShowErrorVerify';
export { TemplateChangePassWord } from './TemplateChangePassWord';
export { TemplateCheckCodeSMSPage } from './TemplateCheckCodeSMSPage';
export { TemplateCheckPhone } from './TemplateCheckPhone';
export { TemplateSuccess } from './TemplateSuccess';
export * from './validators';
export { VerificationButton, VerificationCard } from './VerificationStep';
