/*
 * Renders the lab page from the current state of the world: the test accounts, the switches for
 * everybody and for one member, the outside services and the reports. The server fills in what is
 * known at loading time; the script then works through ids and `data-` attributes, sends each
 * change and refreshes the member's switches and the records. Renaming such an attribute or id
 * therefore means changing the script as well.
 */
import { TEST_CODE } from '../areas/registration';
import { PAYMENT_SECTION } from '../payments/lab-section';
import { isPlayed } from '../seed/accounts';
import { FIRST_NEW_MEMBER, type Member } from '../world/member';
import { switchesByMoment } from '../world/switches';
import type { World } from '../world/world';
import { memberActions } from './actions';
import { escapeHtml, htmlPage } from './html';
import { SCRIPT } from './script';

export function labPage(world: World): string {
  const played = [...world.members.values()].filter(isPlayed);
  // The empty `output` is where the script puts its short messages, such as the outcome of a
  // request.
  const sections = [
    '<h1>Lab</h1><output></output>',
    accounts(played),
    everybody(world),
    oneMember(played),
    outsideServices(world),
    PAYMENT_SECTION,
    reports(world),
  ];
  return htmlPage('Lab', sections.join('\n'), SCRIPT);
}

/**
 * The attribute and the label go into the page unescaped, so pass only fixed texts or keys from
 * the code, with the quotes included: `data-switch="name"`.
 */
const checkbox = (attribute: string, label: string, isChecked = false) =>
  `<label><input type="checkbox" ${attribute} ${isChecked ? 'checked' : ''}>${label}</label>`;

function accounts(members: Member[]) {
  const rows = members.map(({ uuid, name, entity, premium, email, phone, password }) => {
    const who = `${entity === 1 ? 'man' : 'woman'}, ${premium ? 'with' : 'without'} a pass`;
    // Somebody may have signed up with a password that they use elsewhere.
    const shown = uuid > FIRST_NEW_MEMBER ? 'their own' : password;
    const cells = [name, who, email, phone, shown, String(uuid)];
    // Cells are escaped because names and addresses can come from people who signed up. HTML lets
    // a `td` go without its end tag.
    return `<tr>${cells.map((cell) => `<td>${escapeHtml(cell)}`).join('')}</tr>`;
  });
  return `<p><a href="/" target="_blank">Open the app</a> and sign in as one of these, or sign up and
      reload this page. A code by SMS or e-mail is always ${TEST_CODE}.</p>
    <div class="wide"><table><tr><th>Name<th>Who<th>E-mail<th>Phone<th>Password<th>Number</tr>${rows.join('')}</table></div>
    <p>All other members accept your invitations and answer your messages after a few seconds; a
      man needs a pass to open a chat, and a new member the face check to invite or write. To be one of them, sign in with the same password as
      member2001@example.com, member2002@example.com and so on. Everything is forgotten when the server stops.</p>
    <p><button id="clear">Clear the app’s data in this browser</button></p>`;
}

/**
 * Each `data-server` value is the name of a field that `/lab/server` accepts, and the script sends
 * it as it stands. Number inputs are sent as numbers, the others as true or false. The values
 * shown are those at loading time; the script does not refresh them.
 */
const everybody = ({ maintenance, refusesVpn, refusesFaces, network }: World) => `
  <h2>For everybody</h2>
  ${checkbox('data-server="maintenance"', 'Maintenance: the app says so at its next request, within half a minute', maintenance)}
  ${checkbox('data-server="refusesVpn"', 'Whoever begins to sign up is turned away, as if they came through a VPN', refusesVpn)}
  ${checkbox('data-server="refusesFaces"', 'Every face check from now on is refused', refusesFaces)}
  <label><span>Every request from now on waits
    <input type="number" data-server="delayMs" value="${network.delayMs}" min="0" step="100"> milliseconds</span></label>
  <label><span>Of all requests from now on
    <input type="number" data-server="failing" value="${network.failing}" min="0" max="1" step="0.1"> get lost (0 none, 1 all)</span></label>`;

function oneMember(members: Member[]) {
  // The value of the chosen option becomes part of the path in each request about a member, so it
  // has to be the uuid and not the name.
  const options = members.map(
    ({ uuid, name }) => `<option value="${uuid}">${escapeHtml(name)}</option>`,
  );
  // The boxes start out unchecked whatever the member's state is, since the choice of member is
  // made in the browser. The script asks for the switches that are on and ticks those boxes, at
  // loading, on each change of member and every three seconds.
  const groups = Object.entries(switchesByMoment).map(([moment, switches]) => {
    const boxes = Object.entries(switches).map(([name, label]) =>
      checkbox(`data-switch="${name}"`, label),
    );
    return `<h3>${moment}</h3>${boxes.join('')}`;
  });
  // The key goes into the path of the request, and the label is only for reading.
  const buttons = Object.entries(memberActions).map(
    ([name, { label }]) => `<button data-action="${name}">${label}</button>`,
  );
  return `<h2>For <select id="member" aria-label="Member">${options.join('')}</select></h2>
    ${groups.join('')}
    <h3>At once: keep the app open beside this page</h3>
    <div class="columns">${buttons.join('')}</div>
    <p><a id="link" target="_blank">Follow the link of an e-mail</a>: it signs this member in, if nobody is, and opens the notifications.</p>`;
}

/**
 * The box is ticked unless consent was refused, so the initial `not_required` counts as consent
 * here. Ticking or clearing it stores `given` or `refused`.
 */
const outsideServices = ({ services }: World) => `
  <h2>Outside services</h2>
  <p><button id="inApp">Show a message inside the app</button> at once, to whoever is signed in.
    <label>Its first button leads to <input id="code" value="review/yes"></label></p>
  <p><button id="publish">Publish</button> a remote parameter, which the open app takes at once.
    <label>The parameter <input id="parameter" placeholder="name=value"></label></p>
  ${checkbox('id="consent"', 'Members consent to measuring, from the app’s next start on', services.consent.status !== 'refused')}`;

/**
 * Tickets are written into the page by the server, oldest first, so a new one appears after a
 * reload. The list of records stays empty here and is filled by the script, newest first and at
 * most 100 of them.
 */
function reports({ services }: World) {
  // A record is whatever JSON was reported, so it is escaped after it has been turned into text.
  const tickets = services.records
    .filter(({ service }) => service === 'ticket')
    .map(({ record }) => escapeHtml(JSON.stringify(record, null, 2)));
  return `<h2>What members wrote to customer service</h2>
    <pre id="tickets">${tickets.join('\n\n') || 'Nothing yet.'}</pre>
    <h2>What the app measured and reported</h2><pre id="records"></pre>`;
}
