import type { BrowserContext, ConsoleMessage } from '@playwright/test';

/** What no member should ever read: a dictionary key, a placeholder, a missing value. */
const RAW_TEXT =
  /(?<![\w@./=-])(dico\.\w+|[a-z][a-z\d]*(_[a-z\d]+)+)(?![\w@/=]|\.\w)|\{\{\w*\}\}|\bundefined\b|\bNaN\b|\[object Object\]|Invalid Date/;

/** The browser's own remarks on refusals and cut lines, which are the app's daily bread. */
const NETWORK_REMARK = /^(Failed to load resource|WebSocket connection to|WebSocket is already)/;

const isComplaint = (message: ConsoleMessage) =>
  message.type() === 'error'
    ? !NETWORK_REMARK.test(message.text())
    : /^Worker of \S+ failed/.test(message.text());

export class Faults {
  private readonly found = new Set<string>();
  private readonly allowed: RegExp[] = [];

  /** For a journey that brings a fault about on purpose. */
  allow(fault: RegExp) {
    this.allowed.push(fault);
  }

  add(fault: string) {
    this.found.add(fault);
  }

  get unexpected() {
    return [...this.found].filter((fault) => !this.allowed.some((one) => one.test(fault)));
  }

  async watch(context: BrowserContext) {
    context.on('weberror', (error) => this.add(`Uncaught: ${error.error().stack}`));
    context.on('console', (message) => {
      if (isComplaint(message)) this.add(`Console: ${message.text()}`);
    });
    context.on('response', (response) => {
      if (response.status() === 500) this.add(`The server broke at ${response.url()}`);
    });
    await context.exposeFunction('reportRawText', (text: string) => this.add(`Shown: ${text}`));
    await context.addInitScript(watchTexts, RAW_TEXT.source);
    await context.addInitScript(watchOpenings);
  }
}

/** Runs in the page, so that a text is caught even if it shows for a moment only. */
function watchTexts(source: string) {
  if (location.pathname.startsWith('/lab')) return;
  const { reportRawText } = window as unknown as { reportRawText: (text: string) => void };
  const raw = new RegExp(source);
  const attributeFilter = ['aria-label', 'alt', 'placeholder'];

  function read(node: Node) {
    if (['SCRIPT', 'STYLE', 'TEXTAREA'].includes(node.parentNode?.nodeName ?? '')) return;
    const texts =
      node instanceof Element
        ? attributeFilter.map((name) => node.getAttribute(name))
        : [node.nodeValue];
    for (const text of texts) if (text && raw.test(text)) reportRawText(text);
    node.childNodes.forEach(read);
  }

  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes)
      for (const node of type === 'childList' ? addedNodes : [target])
        if (document.body?.contains(node)) read(node);
  }).observe(document, { subtree: true, childList: true, characterData: true, attributeFilter });
}

/** Safari opens a file chooser or a page only in the press itself, Chromium seconds later, too. */
function watchOpenings() {
  let isPressed = false;
  const check = (what: string) => isPressed || console.error(`Safari wouldn't open ${what}`);
  const { open } = window;
  window.open = (...page) => {
    check(String(page[0]));
    return open(...page);
  };
  const follow = ({ isTrusted, target }: Event) => {
    if (isTrusted) {
      isPressed = true;
      setTimeout(() => (isPressed = false));
    } else if (target instanceof HTMLInputElement && target.type === 'file')
      check('a file chooser');
  };
  for (const press of ['click', 'keydown', 'keyup']) window.addEventListener(press, follow, true);
}
