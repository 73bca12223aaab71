export { VindaraClient } from '../core/client';
