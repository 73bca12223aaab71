import { ClientConfiguration } from '../core/config';

type Load = ClientConfiguration['load'];

/** The library as a whole: `load` comes before anything else of it is used. */
export const Vindara = {
  load: (...parts: Parameters<Load>) => ClientConfiguration.getInstance().load(...parts),
};
