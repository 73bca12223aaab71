export { CGUPage, DataPrivacyPage, LegalNotice, PrivacyPage } from './pages';
export { TermOfUsePauseSubscription } from './TermOfUsePauseSubscription';
