export { SwitchComponent } from './SwitchComponent';
export { SwitchPlanSubscription } from './SwitchPlanSubscription';
