export interface Device {
  /** Decides the brand. */
  applicationId: string;
  applicationName: string;
  /** The version that members see, such as "1.4.0". */
  version: string;
  build: string;
  brand: string;
  model: string;
  deviceId: string;
  name: string;
  osVersion: string;
  /** Android's API level; elsewhere the version of the system. */
  apiLevel: string;
  /** The same at each start until the app is removed. */
  getUniqueId(): Promise<string>;
  /** In a browser, the first visit. */
  getInstallTime(): Promise<Date>;
  getUserAgent(): Promise<string>;
  /** What the store knows of the link that led to the installation; often nothing. */
  getInstallReferrer(): Promise<string>;
}

/** The two kinds of client that the servers know. */
export type DeviceOS = 'android' | 'ios';
