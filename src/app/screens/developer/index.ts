export { Secret } from './Secret';
