let voice: HTMLAudioElement | undefined;

/** The element through which a browser plays the partner. */
export const getVoice = () => (voice ??= new Audio());
