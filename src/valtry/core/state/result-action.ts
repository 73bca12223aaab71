import { GLOBAL_TYPE_PREFIX } from '../request-actions';
import type { RequestKey } from '../request-configs';
import { action } from './action';

/** A result of the request `key` with fields of its own, for slices that treat it in their way. */
export const resultAction = <Fields extends object = object>(key: RequestKey, outcome: string) =>
  action(`${GLOBAL_TYPE_PREFIX}_${key}_${outcome}`, (fields?: Fields) => fields ?? ({} as Fields));
