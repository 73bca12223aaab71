/** Starts the whole app anew, at once. */
export const restartApp = () => location.reload();
