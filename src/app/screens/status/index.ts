export { ForceUpdate } from './ForceUpdate';
export { Maintenance } from './Maintenance';
export { VPN } from './VPN';
