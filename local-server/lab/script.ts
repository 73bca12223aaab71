/** What runs in the lab's page. */
export const SCRIPT = `
  const one = (selector) => document.querySelector(selector);
  const all = (selector) => document.querySelectorAll(selector);
  const read = async (path) => (await fetch(path)).json();
  const ofMember = (path = '') => '/lab/members/' + one('#member').value + path;

  let saying;
  function say(text) {
    one('output').textContent = text;
    clearTimeout(saying);
    saying = setTimeout(() => one('output').textContent = '', 3000);
  }
  const post = (path, body = {}) =>
    fetch(path, { method: 'POST', body: JSON.stringify(body), headers: { 'content-type': 'application/json' } })
      .then((reply) => reply.json())
      .then(({ errors }) => say(errors?.[0].message ?? 'Done.'), () => say('The server doesn’t answer.'));

  for (const input of all('[data-server]')) input.onchange = () =>
    post('/lab/server', { [input.dataset.server]: input.type === 'number' ? Number(input.value) : input.checked });
  for (const box of all('[data-switch]')) box.onchange = () =>
    post(ofMember('/switches/' + box.dataset.switch), { on: box.checked });
  for (const button of all('[data-action]')) button.onclick = () =>
    post(ofMember('/actions/' + button.dataset.action));
  one('#clear').onclick = () => {
    localStorage.clear();
    say('Done. Now reload the app.');
  };
  one('#inApp').onclick = () => post('/lab/say', { service: 'engagement',
    message: { trackingId: 'lab', title: 'A word from us', body: 'How do you like the app?',
      buttons: [{ text: 'Good', deeplink: one('#code').value }, { text: 'Later' }] } });
  one('#publish').onclick = () => {
    const [name, value = ''] = one('#parameter').value.split('=');
    post('/lab/say', { service: 'remote-config', values: { [name]: value } });
  };
  one('#consent').onchange = ({ target }) => post('/lab/consent', { isGiven: target.checked });

  // Some switches turn themselves off, and the app turns others.
  async function showSwitches() {
    one('#link').href = ofMember('/link');
    const { switches } = await read(ofMember());
    for (const box of all('[data-switch]')) box.checked = switches.includes(box.dataset.switch);
  }
  async function showRecords() {
    one('#records').textContent = (await read('/lab/records')).reverse().slice(0, 100)
      .map(({ at, service, record }) => at.slice(11, 19) + ' ' + service + ' ' + JSON.stringify(record))
      .join('\\n') || 'Nothing yet.';
  }
  const show = () => Promise.allSettled([showSwitches(), showRecords()]);
  one('#member').onchange = show;
  show();
  setInterval(show, 3000);`;
