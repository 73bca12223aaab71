import type { Area } from '../areas/area';
import { TEST_CODE } from '../areas/registration';
import type { Line } from '../chat/line';
import { open } from '../http/server';
import { Refusal } from '../http/refusal';
import { PAYMENT_SECTION } from '../payments/lab-section';
import { testAccounts } from '../seed/accounts';
import type { Member } from '../world/member';
import { memberSwitches, type MemberSwitch } from '../world/switches';
import type { World } from '../world/world';
import { memberActions, type MemberAction } from './actions';
import { captchaRoutes } from './captcha';
import { escapeHtml, htmlPage } from './html';
import { identityRoutes } from './identities';
import { serviceRoutes } from './services';

type OfMember = { Params: { uuid: string; name: string } };

/** The page from which one person brings up every screen, and the same switches for tests. */
export const labArea: Area = (app, world) => {
  serviceRoutes(app, world);
  identityRoutes(app, world);
  captchaRoutes(app, world);

  app.get('/lab', open, (_request, reply) => reply.type('text/html').send(page(world)));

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
    world.maintenance = body.maintenance ?? world.maintenance;
    world.refusesVpn = body.refusesVpn ?? world.refusesVpn;
    world.refusesFaces = body.refusesFaces ?? world.refusesFaces;
    world.network.delayMs = body.delayMs ?? world.network.delayMs;
    world.network.failing = body.failing ?? world.network.failing;
    return {};
  });

  const find = (uuid: string): Member => {
    const member = world.member(uuid) ?? world.memberByLogin(uuid);
    if (!member) throw new Refusal(404, 'No such member');
    return member;
  };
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
      if (!Object.hasOwn(memberSwitches, params.name)) throw new Refusal(404, 'No such switch');
      world.turn(find(params.uuid).uuid, params.name as MemberSwitch, body.on ?? true);
      return {};
    },
  );
  app.post<OfMember & { Body: Partial<Line> }>('/lab/members/:uuid/line', open, (request) => {
    world.post.setLine(find(request.params.uuid).uuid, request.body);
    return {};
  });
  app.post<OfMember>('/lab/members/:uuid/actions/:name', open, ({ params }) => {
    if (!Object.hasOwn(memberActions, params.name)) throw new Refusal(404, 'No such action');
    memberActions[params.name as MemberAction].run(world, find(params.uuid));
    return {};
  });
};

function page(world: World): string {
  const accounts = Object.values(testAccounts).map(({ login, password }) => {
    const { uuid, name, entity, premium, phone } = world.memberByLogin(login) ?? {};
    const role = `${entity === 1 ? 'man' : 'woman'}, ${premium ? 'with a pass' : 'without a pass'}`;
    return { uuid, row: [name, login, phone, password, role, uuid] };
  });
  const rows = accounts.map(
    ({ row }) => `<tr>${row.map((cell) => `<td>${escapeHtml(String(cell))}</td>`).join('')}</tr>`,
  );
  const options = accounts.map(
    ({ uuid, row }) => `<option value="${uuid}">${escapeHtml(String(row[0]))}</option>`,
  );
  const switches = Object.entries(memberSwitches).map(
    ([name, label]) => `<label><input type="checkbox" data-switch="${name}">${label}</label>`,
  );
  const actions = Object.entries(memberActions).map(
    ([name, { label }]) => `<button data-action="${name}">${label}</button>`,
  );
  const tickets = world.services.records
    .filter(({ service }) => service === 'ticket')
    .map(({ record }) => escapeHtml(JSON.stringify(record, null, 2)));
  return htmlPage(
    'Lab',
    `<h1>Lab</h1>
    <p><a href="/" target="_blank">Open the app</a> and sign in with any of these. Codes by SMS and e-mail are always ${TEST_CODE}; every other
      member signs in as member<i>number</i>@example.com with the same password. Those others
      accept your invitations and answer your messages after a few seconds.</p>
    <table><tr><th>Name<th>E-mail<th>Phone<th>Password<th>Who<th>Member number</tr>${rows.join('')}</table>
    <h2>Server</h2>
    <label><input type="checkbox" id="maintenance" ${world.maintenance ? 'checked' : ''}>Maintenance</label>
    <label><input type="checkbox" id="refusesVpn" ${world.refusesVpn ? 'checked' : ''}>Turn visitors away (VPN screen)</label>
    <label><input type="checkbox" id="refusesFaces" ${world.refusesFaces ? 'checked' : ''}>Refuse every face check</label>
    <label>Every request waits <input id="delayMs" type="number" value="${world.network.delayMs}" min="0" step="100"> ms</label>
    <label>Share of requests that get lost <input id="failing" type="number" value="${world.network.failing}" min="0" max="1" step="0.1"></label>
    <h2>For <select id="member">${options.join('')}</select></h2>
    <p>A switch that begins with "Sign-in" acts at the member's next sign-in. For the others, reload the app.</p>
    <div class="columns">${switches.join('')}</div>
    <h2>Let it happen</h2>
    <p>These happen at once to the member chosen above: keep the app open beside this page.</p>
    <div class="columns">${actions.join('')}
      <button id="inApp">Show a message inside the app</button>
      <a href="/lab/members/${accounts[0].uuid}/link" id="link">Follow an e-mail's link, which signs in</a></div>
    <h2>Outside services</h2>
    <label>That message's first button leads to <input id="code" value="review/yes"></label>
    <label>Remote parameter <input id="parameter" placeholder="name=value"> <button id="publish">Publish</button></label>
    <label><input type="checkbox" id="consent" ${world.services.consent.status === 'refused' ? '' : 'checked'}>Members consent to measuring (from the app's next start)</label>
    ${PAYMENT_SECTION}
    <h2>Tickets for customer service</h2><pre id="tickets">${tickets.join('\n\n')}</pre>
    <h2>What the app reported</h2><pre id="records"></pre>`,
    SCRIPT,
  );
}

const SCRIPT = `
  const post = (path, body = {}) => fetch(path, { method: 'POST', body: JSON.stringify(body),
    headers: { 'content-type': 'application/json' } });
  const member = document.getElementById('member');
  for (const id of ['delayMs', 'failing']) document.getElementById(id).onchange = (event) =>
    post('/lab/server', { [id]: Number(event.target.value) });
  for (const id of ['maintenance', 'refusesVpn', 'refusesFaces']) document.getElementById(id).onchange = (event) =>
    post('/lab/server', { [id]: event.target.checked });
  for (const box of document.querySelectorAll('[data-switch]')) box.onchange = () =>
    post('/lab/members/' + member.value + '/switches/' + box.dataset.switch, { on: box.checked });
  const showSwitches = async () => {
    document.getElementById('link').href = '/lab/members/' + member.value + '/link';
    const { switches } = await (await fetch('/lab/members/' + member.value)).json();
    for (const box of document.querySelectorAll('[data-switch]'))
      box.checked = switches.includes(box.dataset.switch);
  };
  member.onchange = showSwitches;
  showSwitches();
  for (const button of document.querySelectorAll('[data-action]')) button.onclick = () =>
    post('/lab/members/' + member.value + '/actions/' + button.dataset.action);
  document.getElementById('inApp').onclick = () => post('/lab/say', { service: 'engagement',
    message: { trackingId: 'lab', title: 'A word from us', body: 'How do you like the app?',
      buttons: [{ text: 'Good', deeplink: document.getElementById('code').value }, { text: 'Later' }] } });
  document.getElementById('publish').onclick = () => {
    const [name, value = ''] = document.getElementById('parameter').value.split('=');
    post('/lab/say', { service: 'remote-config', values: { [name]: value } });
  };
  document.getElementById('consent').onchange = (event) =>
    post('/lab/consent', { isGiven: event.target.checked });
  const show = async () => {
    const records = await (await fetch('/lab/records')).json();
    document.getElementById('records').textContent = records.reverse().slice(0, 100)
      .map(({ at, service, record }) => at.slice(11, 19) + ' ' + service + ' ' + JSON.stringify(record)).join('\\n');
  };
  show();
  setInterval(show, 3000);`;
