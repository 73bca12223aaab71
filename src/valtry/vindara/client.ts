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

/** The app's way to the server: the requests of the table, those of the areas, the chat. */
export const VindaraClient = { getInstance: () => client };
