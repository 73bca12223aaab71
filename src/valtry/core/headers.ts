import { getTimeZone } from '@/platform/locale';

import type { ClientConfiguration } from './config';

interface HeaderOptions {
  config: ClientConfiguration;
  contentType?: string;
  /** Send the member's session along. */
  withToken?: boolean;
  cacheMode?: 'no-store';
}

/** The headers of every request; one without a value is sent empty. */
export async function buildHeader({
  config,
  contentType = 'application/json',
  withToken,
  cacheMode,
}: HeaderOptions): Promise<Record<string, string>> {
  return {
    'Content-Type': contentType,
    'x-orvane-puk': (withToken && (await config.getPuk())) || '',
    'x-orvane-token': (withToken && (await config.getToken())) || '',
    'x-client-timezone': getTimeZone(),
    'x-client-lang': config.getConfigs().language || 'en',
    'Cache-Control': cacheMode ?? '',
  };
}
