/** Whether a restart brings the newest version. */
export const restartUpdates = true;

export const useRestart = () => false;

/** Starts the whole app anew, at once. */
export const restartApp = () => location.reload();
