export interface ServerAddress {
  url: string;
  port: number;
}

/** A device's store over a map that the test can read. */
export const storageOver = (stored: Map<string, string>) => ({
  getItem: async (key: string) => stored.get(key) ?? null,
  setItem: async (key: string, value: string) => void stored.set(key, value),
  removeItem: async (key: string) => void stored.delete(key),
});

/** The library's addresses and settings for one device that speaks to this server. */
export const settingsFor = ({ url, port }: ServerAddress, uniqueId: string) =>
  [
    {
      v2: `${url}/v2`,
      v3: `${url}/v3`,
      v3k8s: `${url}/v3k8s`,
      v4: `${url}/v4`,
      mobilePayment: `${url}/mobile-payment`,
    },
    {
      xmppDomain: 'localhost',
      xmppPort: port,
      xmppProtocol: 'ws',
      uniqueId,
      language: 'en',
      deviceOS: 'android',
      appversion: '1.0.0',
    },
  ] as const;
