export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

const STYLE = `
  :root { color-scheme: light dark; --line: color-mix(in srgb, currentColor 15%, transparent); }
  body { font: 15px/1.5 system-ui, sans-serif; max-width: 960px; margin: 0 auto; padding: 24px 16px; }
  h1 { font-size: 24px; } h2 { font-size: 17px; margin: 32px 0 8px; }
  table { border-collapse: collapse; width: 100%; }
  th, td { text-align: left; padding: 6px 10px 6px 0; border-bottom: 1px solid var(--line); }
  label { display: flex; gap: 8px; align-items: baseline; padding: 3px 0; }
  button { font: inherit; padding: 6px 14px; border: 1px solid var(--line); border-radius: 8px;
    background: none; color: inherit; cursor: pointer; text-align: left; }
  button:hover { background: var(--line); }
  .choices, .columns { display: grid; gap: 8px; }
  .columns { grid-template-columns: repeat(auto-fill, minmax(300px, 1fr)); }
  pre { font-size: 12px; white-space: pre-wrap; overflow-wrap: anywhere; }
  input, select { font: inherit; }`;

export const htmlPage = (title: string, body: string, script: string) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>${STYLE}</style>
<body>${body}<script type="module">${script}</script></body></html>`;
