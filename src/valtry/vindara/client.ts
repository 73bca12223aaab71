import { ClientConfiguration } from '../core/config';
import { buildServerEndpointUri, requestServer } from '../core/request-server';
import { getXmppClient, setXmppClient } from '../realtime/current-connection';
import { facade } from './facade';

const client = {
  ...facade,
  buildServerEndpointUri,
  requestServer,
  getConfiguration: () => ClientConfiguration.getInstance(),
  getXmppClient,
  setXmppClient,
};

/** A screen's door to the server: every request whose answer the store needn't hold, and the chat. */
export const VindaraClient = { getInstance: () => client };
