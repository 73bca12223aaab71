/*
 * Turns an environment profile and a few device settings into the flat values of a form, checks
 * them, and writes them back to storage. readStoredProfile picks the profile that
 * initialFormValues spreads over the fields, validate returns a message per field, and
 * saveEnvironment puts the values back into the nested shape under envSet, with the language and
 * the switches under keys of their own. TEXT_FIELDS and SWITCHES give the names that the types,
 * the checks and the storage loops build on.
 */
import type { EnvironmentMode, EnvironmentProfile } from '@dmrdev/valtry';
import {
  checkFieldInObjectConfig,
  getConfigs,
  readChosenEnvironment,
} from '@/app/constants/environment';
import type { FormErrors } from '@/app/forms/types';
import { engagement } from '@/platform/engagement';
import { storage } from '@/platform/storage';

/**
 * A key added here becomes a required field in validate, which exempts apiv4 alone.
 */
export const TEXT_FIELDS = {
  apiv2: 'Api v2 url',
  apiv3: 'Api v3 url',
  apiv3k8s: 'Api v3k8s url',
  apiv4: 'Api v4 url',
  mobile_payment: 'Mobile payment url',
  prosody_domain: 'Prosody domain',
  prosody_port: 'Prosody port',
  prosody_protocol: 'Prosody protocol',
};

export const SWITCHES = [
  { name: 'allowScreenshot', key: 'allowScreenshot', label: 'Allow screenshot' },
  { name: 'allowVPN', key: 'allowVPN', label: 'Allow VPN' },
  { name: 'reduxLogger', key: 'reduxLoggerEnabled', label: 'Redux logger' },
] as const;

type TextName = keyof typeof TEXT_FIELDS;

export type SecretValues = Record<TextName | 'language' | 'batch_install_id', string> &
  Partial<Record<(typeof SWITCHES)[number]['name'], boolean>> & { mode: EnvironmentMode };

export async function readStoredProfile() {
  const chosen = await readChosenEnvironment();
  return chosen ? checkFieldInObjectConfig(chosen) : getConfigs();
}

export async function initialFormValues(profile: EnvironmentProfile): Promise<SecretValues> {
  const { mode, api, Configs } = profile;
  // A switch is on just when its key holds the string 'true', so an absent key reads as off.
  const switches = await Promise.all(
    SWITCHES.map(async ({ name, key }) => [name, (await storage.getItem(key)) === 'true'] as const),
  );
  return {
    mode,
    apiv2: api.v2,
    apiv3: api.v3,
    apiv3k8s: api.v3k8s,
    apiv4: api.v4,
    mobile_payment: api.mobilePayment,
    prosody_domain: Configs.xmppDomain,
    prosody_port: String(Configs.xmppPort ?? ''),
    prosody_protocol: Configs.xmppProtocol,
    language: Configs.language ?? '',
    batch_install_id: await engagement.getInstallationId(),
    ...Object.fromEntries(switches),
  };
}

export function validate(values: Partial<SecretValues>): FormErrors {
  // An empty text becomes 0 and a missing one NaN, so neither passes as a port.
  const port = Number(values.prosody_port);
  const isPort = Number.isInteger(port) && port > 0 && port < 65_536;
  const missing = (['mode', ...Object.keys(TEXT_FIELDS)] as (TextName | 'mode')[]).filter(
    (name) => name !== 'apiv4' && !values[name]?.trim(),
  );
  // The missing fields are spread last, so an empty port says 'Field is required' while '70000'
  // keeps the range message.
  return {
    prosody_port: isPort ? '' : 'Must be a number from 1 to 65535',
    ...Object.fromEntries(missing.map((name) => [name, 'Field is required'])),
  };
}

/** Counts from the next start on. */
export async function saveEnvironment(values: SecretValues) {
  const text = (name: TextName | 'language') => values[name]?.trim() ?? '';
  const envSet = {
    api: {
      v2: text('apiv2'),
      v3: text('apiv3'),
      v3k8s: text('apiv3k8s'),
      mobilePayment: text('mobile_payment'),
      v4: text('apiv4'),
    },
    mode: values.mode,
    Configs: {
      xmppDomain: text('prosody_domain'),
      xmppPort: Number(values.prosody_port),
      xmppProtocol: text('prosody_protocol'),
      language: text('language'),
    },
  };
  await storage.setItem('envSet', JSON.stringify(envSet));
  if (values.language) await storage.setItem('language', values.language);
  // Switching off removes the key, which initialFormValues reads as false.
  for (const { name, key } of SWITCHES)
    await (values[name] ? storage.setItem(key, 'true') : storage.removeItem(key));
}
