const FRESH_SECONDS = 10;

/** Whether a member's record has only just come, so that asking again would bring the same. */
export const isFresh = (member?: { lastFetchedTime?: number }, seconds = FRESH_SECONDS) =>
  Date.now() / 1000 - (member?.lastFetchedTime ?? 0) < seconds;
