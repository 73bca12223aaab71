import type { BuildSettings } from '../../../build-settings';

interface Manifest {
  name: string;
  version: string;
  extra: { settings: BuildSettings };
}

/** The bundler writes it in here for browsers. The package that reads it, too, would delay a start. */
export const manifest = JSON.parse(process.env.APP_MANIFEST ?? '{}') as Manifest;
