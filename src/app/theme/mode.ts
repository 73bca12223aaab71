import { syncStorage } from '@/platform/sync-storage';

const KEY = 'themeMode';

export type ThemeMode = 'light' | 'dark' | 'system';

export const getThemeMode = () => syncStorage.getItem(KEY) || 'system';

/** Counts from the next start on: styles are built once, when their modules load. */
export const setThemeMode = (mode: ThemeMode) => syncStorage.setItem(KEY, mode);
