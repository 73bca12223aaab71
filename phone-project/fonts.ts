import { copyFileSync, mkdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

import { withDangerousMod, type ConfigPlugin } from 'expo/config-plugins';

/**
 * Android looks for these beside a family's own file when a text in it is italic or bold, and takes
 * a font of its own where one is missing.
 */
const VARIANTS = {
  'WorkSans-Light_italic': 'WorkSans-LightItalic',
  'WorkSans-Regular_italic': 'WorkSans-Italic',
  'WorkSans-Medium_italic': 'WorkSans-MediumItalic',
  'WorkSans-SemiBold_italic': 'WorkSans-SemiBoldItalic',
  'WorkSans-Regular_bold': 'WorkSans-Bold',
  'WorkSans-Medium_bold': 'WorkSans-Bold',
  'WorkSans-SemiBold_bold': 'WorkSans-Bold',
};

const load = createRequire(__filename);
// The bundler makes an asset of such a file. Here it is its path.
load.extensions['.ttf'] = (module, path) => {
  module.exports = path;
};

/** As assets they cost a start nothing: Android reads each when a text first needs it. */
export const withFonts: ConfigPlugin<unknown> = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/assets/fonts');
      const files: Record<string, string> = load('../src/platform/fonts/files').FONT_FILES;
      mkdirSync(folder, { recursive: true });
      for (const name of Object.keys(files)) copyFileSync(files[name], join(folder, `${name}.ttf`));
      for (const [name, family] of Object.entries(VARIANTS))
        copyFileSync(files[family], join(folder, `${name}.ttf`));
      return mod;
    },
  ]);
