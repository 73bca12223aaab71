/**
 * Builds the pages of the local server: a shell with one shared style, and the escaping for texts
 * that go into it. Callers escape before they call `htmlPage`, which inserts its arguments as they
 * come. Both kinds of quotes are escaped too, so a text also fits inside a quoted attribute: `<`
 * becomes `&#60;` and `"` becomes `&#34;`.
 */
export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/**
 * An `output` shows as a floating note only while it has text, so emptying it is enough to hide
 * it.
 */
const STYLE = `
  :root { color-scheme: light dark; --line: color-mix(in srgb, currentColor 15%, transparent); }
  body { font: 15px/1.5 system-ui, sans-serif; max-width: 960px; margin: 0 auto; padding: 24px 16px; }
  h1 { font-size: 24px; } h2 { font-size: 19px; margin: 32px 0 8px; } h3 { font-size: 15px; margin: 20px 0 4px; }
  table { border-collapse: collapse; width: 100%; }
  th, td { text-align: left; padding: 6px 10px 6px 0; border-bottom: 1px solid var(--line); }
  .wide { overflow-x: auto; white-space: nowrap; }
  label { display: flex; gap: 8px; align-items: baseline; padding: 3px 0; }
  button { font: inherit; padding: 6px 14px; border: 1px solid var(--line); border-radius: 8px;
    background: none; color: inherit; cursor: pointer; text-align: left; }
  button:hover { background: var(--line); }
  .choices, .columns { display: grid; gap: 8px; }
  .columns { grid-template-columns: repeat(auto-fill, minmax(280px, 1fr)); }
  pre { font-size: 12px; white-space: pre-wrap; overflow-wrap: anywhere; }
  input, select { font: inherit; } input[type=number] { width: 5em; } input[type=checkbox] { flex: none; }
  output:not(:empty) { position: fixed; inset: auto 16px 16px auto; padding: 8px 16px; border-radius: 8px;
    background: CanvasText; color: Canvas; }`;

/**
 * The script is a module: it runs after the body is parsed and finds its elements.
 */
export const htmlPage = (title: string, body: string, script: string) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>${STYLE}</style>
<body>${body}<script type="module">${script}</script></body></html>`;
