export { Demandes } from './Demandes';
export { RefusedInvitation } from './RefusedInvitation';
