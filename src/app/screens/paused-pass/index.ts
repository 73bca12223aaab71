export { RedirectToResumeSubscription } from './RedirectToResumeSubscription';
