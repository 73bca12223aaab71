/** The "30%" of "Save 30%". */
export const findPercentage = (wording = '') =>
  wording.split(' ').find((word) => word.includes('%'));
