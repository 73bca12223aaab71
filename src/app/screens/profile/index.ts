export { Profile } from './Profile';
export { SendSuperInvitation } from './super-invitation/SendSuperInvitation';
