import type { EnvironmentProfile } from '@dmrdev/valtry';
import { device, deviceOS } from '@/platform/device';
import { storage } from '@/platform/storage';

import {
  checkFieldInObjectConfig,
  getConfigs,
  randomIdentifier,
  readChosenEnvironment,
} from '@/app/constants/environment';

async function chooseEnvironment(): Promise<EnvironmentProfile> {
  try {
    const chosen = await readChosenEnvironment();
    return chosen ? await checkFieldInObjectConfig(chosen) : getConfigs();
  } catch {
    // Only developers choose one, and see what they have got.
    return getConfigs();
  }
}

/** The configuration of this launch; later changes of what is stored count from the next one. */
export async function buildConfiguration(): Promise<EnvironmentProfile> {
  const [profile, language] = await Promise.all([chooseEnvironment(), storage.getItem('language')]);
  void storage.setItem('platform', deviceOS);
  return {
    ...profile,
    Configs: {
      ...profile.Configs,
      appversion: device.version,
      deviceOS,
      uniqueId: randomIdentifier(),
      language: language || profile.Configs.language,
    },
  };
}
