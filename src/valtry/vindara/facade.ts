import * as account from '../account/requests';
import * as calls from '../calls/requests';
import * as filters from '../discovery/filter-requests';
import * as discovery from '../discovery/requests';
import * as invitations from '../invitations/requests';
import * as pictures from '../me/picture-requests';
import * as me from '../me/requests';
import * as members from '../members/requests';
import * as ephemeral from '../messages/ephemeral-requests';
import * as gifs from '../messages/gif-requests';
import { loadQuoted } from '../messages/pages';
import * as messages from '../messages/requests';
import * as sending from '../messages/send-requests';
import * as service from '../messages/service-requests';
import * as notifications from '../notifications/requests';
import * as offers from '../offers/requests';
import * as places from '../places/requests';
import * as registration from '../registration/requests';
import * as session from '../session/requests';

/** The areas' requests, by the names under which `VindaraClient` carries them. */
export const facade = {
  ...session,
  ...registration,
  ...me,
  ...pictures,
  ...members,
  ...discovery,
  ...filters,
  ...invitations,
  ...messages,
  loadQuoted,
  ...sending,
  ...service,
  ...ephemeral,
  ...gifs,
  ...calls,
  ...notifications,
  ...offers,
  ...account,
  ...places,
};
