import Constants from 'expo-constants';

import type { BuildSettings } from '../../../build-settings';

/** What this build was made with; see `build-settings.ts`. */
export const settings = Constants.expoConfig?.extra?.settings as BuildSettings;
