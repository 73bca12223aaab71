export { ForceSelvane } from './ForceSelvane';
