/** What the library asks of its device: plain Node has no settings of a build, and needs none here. */
export const settings = {};
export const serverAddress = 'http://localhost';
export const getTimeZone = () => 'Europe/Paris';
export const getPreferredLocales = () => [{ language: 'en', region: 'GB' }];
export const files = {};

const kept = new Map<string, string>();
export const syncStorage = {
  getItem: (name: string) => kept.get(name) ?? null,
  setItem: (name: string, value: string) => void kept.set(name, value),
  removeItem: (name: string) => void kept.delete(name),
  listNames: () => [...kept.keys()],
};

export const hasSecureStore = false;
