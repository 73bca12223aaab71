import { report, type EnvironmentProfile } from '@dmrdev/valtry';
import { links } from '@/platform/links';
import { settings } from '@/platform/settings';
import { storage, type StoredKey } from '@/platform/storage';

const SETUP_LINK = 'vindara://open/e2e-setup';

/** What a test may prepare in an installed app before it starts. */
interface Setup {
  envSet?: EnvironmentProfile;
  language?: string;
  reduxLoggerEnabled?: boolean;
  allowScreenshot?: boolean;
  allowVPN?: boolean;
  /** Null removes an entry. */
  asyncStorageSet?: Partial<Record<StoredKey, string | null>>;
}

const FLAGS = ['reduxLoggerEnabled', 'allowScreenshot', 'allowVPN'] as const;

const readParameter = (link: string, name: string) =>
  new RegExp(`[?&]${name}=([^&]*)`).exec(link)?.[1];

const store = (name: StoredKey, value: string | null) =>
  value === null ? storage.removeItem(name) : storage.setItem(name, String(value));

async function apply({ envSet, language, asyncStorageSet = {}, ...flags }: Setup) {
  if (envSet) await store('envSet', JSON.stringify(envSet));
  for (const name of FLAGS) {
    if (flags[name]) await store(name, 'true');
    else if (flags[name] === false) await store(name, null);
  }
  if (language) await store('language', language);
  await Promise.all(
    Object.entries(asyncStorageSet).map(([name, value]) => store(name as StoredKey, value ?? null)),
  );
}

/** True when the link was applied. A build without a code of its own accepts none. */
export async function processE2ESetupUrl(link: string): Promise<boolean> {
  const code = settings.setupLinkCode;
  if (!code || !link.startsWith(SETUP_LINK) || readParameter(link, 'secret') !== code) return false;
  try {
    await apply(JSON.parse(atob(readParameter(link, 'config') ?? '')));
    return true;
  } catch {
    // Whoever made the link sees that it didn't apply.
    return false;
  }
}

/** Applies the link that started the app, and those that arrive while it runs. */
export async function handleE2ESetup() {
  links.onLink((link) => void processE2ESetupUrl(link));
  const link = await links.getLaunchLink().catch(report('reading the launch link', null));
  if (link) await processE2ESetupUrl(link);
}
