/*
 * Gathers the routes of the lab: it registers those of the services, identities and captcha, then
 * adds the lab page and the switches behind it. The handlers change the one shared `world`, so a
 * change made here holds for requests that come later. Members are looked up by the uuid in the
 * path through `find`.
 */
import { namedMember, type Area } from '../areas/area';
import { open } from '../http/server';
import { Refusal } from '../http/refusal';
import { memberSwitches, type MemberSwitch } from '../world/switches';
import { memberActions, type MemberAction } from './actions';
import { captchaRoutes } from './captcha';
import { identityRoutes } from './identities';
import { labPage } from './page';
import { serviceRoutes } from './services';

type OfMember = { Params: { uuid: string; name: string } };

/** The page from which one person brings up every screen, and the same switches for tests. */
export const labArea: Area = (app, world) => {
  serviceRoutes(app, world);
  identityRoutes(app, world);
  captchaRoutes(app, world);

  app.get('/lab', open, (_request, reply) => reply.type('text/html').send(labPage(world)));

  type Service = {
    Body: {
      maintenance?: boolean;
      refusesVpn?: boolean;
      refusesFaces?: boolean;
      delayMs?: number;
      failing?: number;
    };
  };
  app.post<Service>('/lab/server', open, ({ body }) => {
    // Only a field that is missing or null keeps its old value; `false` and 0 are taken over. The
    // page relies on this, since it sends just the one field that changed: `{ delayMs: 0 }` ends
    // the delay and leaves the rest alone.
    world.maintenance = body.maintenance ?? world.maintenance;
    world.refusesVpn = body.refusesVpn ?? world.refusesVpn;
    world.refusesFaces = body.refusesFaces ?? world.refusesFaces;
    world.network.delayMs = body.delayMs ?? world.network.delayMs;
    world.network.failing = body.failing ?? world.network.failing;
    return {};
  });

  const find = (uuid: string) => namedMember(world, uuid);
  app.get<OfMember>('/lab/members/:uuid', open, ({ params }) => ({
    switches: world.switchesOf(find(params.uuid).uuid),
  }));
  app.get<OfMember>('/lab/members/:uuid/link', open, ({ params }, reply) => {
    const { uuid, puk } = find(params.uuid);
    return reply.redirect(`/deeplink/${uuid}/${puk}/list`);
  });
  app.post<OfMember & { Body: { on?: boolean } }>(
    '/lab/members/:uuid/switches/:name',
    open,
    ({ params, body }) => {
      // Checking own keys keeps out inherited names such as `toString`, and makes the cast below
      // hold.
      if (!Object.hasOwn(memberSwitches, params.name)) throw new Refusal(404, 'No such switch');
      // A request without `on` turns the switch on.
      world.turn(find(params.uuid).uuid, params.name as MemberSwitch, body.on ?? true);
      return {};
    },
  );
  app.post<OfMember>('/lab/members/:uuid/actions/:name', open, ({ params }) => {
    if (!Object.hasOwn(memberActions, params.name)) throw new Refusal(404, 'No such action');
    // The page's buttons take their names from the same `memberActions`, so a new entry there
    // needs no route of its own.
    memberActions[params.name as MemberAction].run(world, find(params.uuid));
    return {};
  });
};
