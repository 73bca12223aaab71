import type { Dispatch } from 'redux';

import type { KeyValueStore } from '@/platform/storage';

import { SharedEmitter, type DeviceEvents } from './emitter';

export type EnvironmentMode = 'local' | 'dev' | 'stage' | 'preprod' | 'prod';

/** One base address for each path family of the REST API. */
export interface ApiBaseUrls {
  v2: string;
  v3: string;
  v3k8s: string;
  v4: string;
  mobilePayment: string;
}

export interface ClientSettings {
  xmppDomain: string;
  xmppPort: number;
  xmppProtocol: string;
  uniqueId: string;
  language: string;
  appversion?: string;
  deviceOS?: string;
  appname?: string;
  mode?: EnvironmentMode;
}

export interface EnvironmentProfile {
  api: ApiBaseUrls;
  Configs: ClientSettings;
  mode: EnvironmentMode;
}

interface Loaded {
  storage: KeyValueStore;
  proxy: ApiBaseUrls;
  configs: ClientSettings;
  dispatch: Dispatch;
  emitter: SharedEmitter;
}

/** What the library needs from the app, handed over once at start-up. */
export class ClientConfiguration {
  private static instance?: ClientConfiguration;
  private loaded?: Loaded;

  static getInstance(): ClientConfiguration {
    return (ClientConfiguration.instance ??= new ClientConfiguration());
  }

  /** Only the first call counts: what was built on the first configuration keeps it. */
  load(
    storage: KeyValueStore,
    proxy: ApiBaseUrls,
    configs: ClientSettings,
    dispatch: Dispatch,
    deviceEvents: DeviceEvents,
  ) {
    this.loaded ??= {
      storage,
      proxy,
      configs,
      dispatch,
      emitter: new SharedEmitter(deviceEvents),
    };
  }

  private get current(): Loaded {
    if (!this.loaded) throw new Error('The client configuration is read before it is loaded');
    return this.loaded;
  }

  getStorage = () => this.current.storage;
  getProxy = () => this.current.proxy;
  getConfigs = () => this.current.configs;
  getDispatch = () => this.current.dispatch;
  getStoreEmitter = () => this.loaded?.emitter;

  getToken = () => this.getStorage().getItem('token');
  getPuk = () => this.getStorage().getItem('puk');

  setConfigs(changes: Partial<ClientSettings>) {
    this.current.configs = { ...this.current.configs, ...changes };
  }
}

/** The device's name at the chat server; call signals are addressed to it. */
export const getResource = ({ deviceOS, uniqueId }: ClientSettings) => `${deviceOS}-${uniqueId}-v2`;
