import { formatLocal } from '../../helpers/time';

/** The local time, as the records write it. */
export const localNow = () => formatLocal(new Date());
