export { SwitchComponent } from './SwitchComponent';
export { ITypeAnimation, SwitchPlanSubscription } from './SwitchPlanSubscription';
