import { readFileSync, rmSync, writeFileSync } from 'node:fs';

import { withDangerousMod, type ConfigPlugin } from 'expo/config-plugins';

const ASKS_PHOTO = 'itemProvider.canLoadObject(ofClass: PHLivePhoto.self)';
const WANTS_LIVE = 'options.mediaTypes.contains(.livePhotos)';
const MENDED = `${WANTS_LIVE} && ${ASKS_PHOTO}`;

/**
 * iOS 27.1 ends an app that asks a chosen photo whether it is a live one. Expo 57 asks before it looks
 * whether such are wanted at all. The package holds nothing precompiled: this file is what gets built.
 */
export const withPhotoPicker: ConfigPlugin<unknown> = (config) =>
  withDangerousMod(config, [
    'ios',
    (mod) => {
      const file = require.resolve('expo-image-picker/ios/MediaHandler.swift');
      const source = readFileSync(file, 'utf8');
      const mended = source.replace(`${ASKS_PHOTO} && ${WANTS_LIVE}`, MENDED);
      if (!mended.includes(MENDED))
        throw new Error(`${file} has changed. Does it still ask whether a photo is a live one?`);
      // A new file: other checkouts may share this one over a link.
      rmSync(file);
      writeFileSync(file, mended);
      return mod;
    },
  ]);
