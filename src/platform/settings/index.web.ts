import { manifest } from './manifest';

/** What this build was made with; see `build-settings.ts`. */
export const { settings } = manifest.extra;
