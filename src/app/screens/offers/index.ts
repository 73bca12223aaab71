export { Subscription } from './paywall/Subscription';
export { ChoosePlanSubscription } from './plans/ChoosePlanSubscription';
