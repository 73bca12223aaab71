/**
 * Screens import from a folder's index. As built, that would read every file of the folder, also
 * those that nobody needs yet: in a finished app each import leads to the very file instead.
 */
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');

const { parseSync } = require('@babel/core');

const SOURCES = path.join(module.path, '..', 'src');
const LIBRARY = '@dmrdev/valtry';

/** The path that an import of our own code names, without an ending; undefined for a package. */
function locate(name, from) {
  if (name.startsWith('.')) return path.join(path.dirname(from), name);
  if (name.startsWith('@/')) return path.join(SOURCES, name.slice(2));
  if (name === LIBRARY || name.startsWith(`${LIBRARY}/`))
    return path.join(SOURCES, 'valtry', name.slice(LIBRARY.length));
  return undefined;
}

const findFile = (place) =>
  ['.ts', '.tsx', '/index.ts'].map((ending) => place + ending).find(existsSync);

const getDeclared = ({ id, declarations = [] }) =>
  id ? [id.name] : declarations.map((one) => one.id.name);

/** What a file exports: its own names, those of other files, and the files it passes on whole. */
function readExports(file) {
  const { program } = parseSync(readFileSync(file, 'utf8'), {
    babelrc: false,
    configFile: false,
    parserOpts: { plugins: ['typescript', ...(file.endsWith('x') ? ['jsx'] : [])] },
  });
  const found = { own: new Set(), passed: new Map(), whole: [] };
  for (const node of program.body) {
    if (node.exportKind === 'type') continue;
    if (node.type === 'ExportAllDeclaration') found.whole.push(node.source.value);
    if (node.type !== 'ExportNamedDeclaration') continue;
    if (node.declaration) getDeclared(node.declaration).forEach((name) => found.own.add(name));
    for (const { exported, local, exportKind } of node.specifiers) {
      if (exportKind === 'type') continue;
      if (node.source) found.passed.set(exported.name, [node.source.value, local.name]);
      else found.own.add(exported.name);
    }
  }
  return found;
}

const known = new Map();

/** The place that holds a name, and what it is called there. */
function trace(place, name) {
  const file = findFile(place);
  // A folder of the platform has one index for phones and another for browsers.
  if (!file || file.startsWith(path.join(SOURCES, 'platform'))) return { place, name };
  if (!known.has(file)) known.set(file, readExports(file));
  const { own, passed, whole } = known.get(file);
  if (own.has(name)) return { place, name };
  if (passed.has(name)) {
    const [source, original] = passed.get(name);
    const next = locate(source, file);
    return next && trace(next, original);
  }
  for (const source of whole) {
    const next = locate(source, file);
    const found = next && findFile(next) && trace(next, name);
    if (found) return found;
  }
  return undefined;
}

module.exports = ({ types: t }) => {
  /** The same import, its names taken from where they are; types stay, and are left out later. */
  function lead(node, from) {
    const place = node.type === 'ImportDeclaration' && locate(node.source.value, from);
    if (!place || node.importKind === 'type' || !findFile(place)?.endsWith('/index.ts'))
      return [node];
    const moved = node.specifiers.flatMap((specifier) => {
      if (specifier.type !== 'ImportSpecifier' || specifier.importKind === 'type') return [];
      const found = trace(place, specifier.imported.name);
      if (!found || found.place === place) return [];
      const relative = path.relative(path.dirname(from), found.place);
      const source = relative.startsWith('.') ? relative : `./${relative}`;
      const own = t.importSpecifier(specifier.local, t.identifier(found.name));
      return [[specifier, t.importDeclaration([own], t.stringLiteral(source))]];
    });
    const specifiers = node.specifiers.filter((one) => !moved.some(([old]) => old === one));
    const rest = specifiers.length || !moved.length ? [{ ...node, specifiers }] : [];
    return [...moved.map(([, added]) => added), ...rest];
  }

  return {
    visitor: {
      Program: {
        enter(program, { filename }) {
          if (!filename?.startsWith(SOURCES)) return;
          program.node.body = program.node.body.flatMap((node) => lead(node, filename));
          program.scope.crawl();
        },
      },
    },
  };
};

/** What the imports above depend on: another text, and every file has to be built anew. */
module.exports.describeExports = () =>
  readdirSync(SOURCES, { recursive: true })
    .filter((name) => /\.tsx?$/.test(name))
    .flatMap((name) => [name, ...(read(name).match(/^export [^;=(]*/gm) ?? [])])
    .join('\n');

const read = (name) => readFileSync(path.join(SOURCES, name), 'utf8');
