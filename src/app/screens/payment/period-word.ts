/** The dictionary key of the word after a pass's length. Only months are sold by several. */
export const getPeriodWord = (count?: number, periodicity?: string) =>
  periodicity === 'month' && (count ?? 0) > 1 ? 'months' : periodicity;
