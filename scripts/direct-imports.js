/**
 * The app takes what it needs from the library's index. As built, that would read every file of the
 * library at the start: in a finished app each import leads to the very file instead.
 */
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const path = require('node:path');

const { parseSync } = require('@babel/core');

const NAME = '@dmrdev/valtry';
const LIBRARY = path.join(module.path, '..', 'src', 'valtry');

const findFile = (place) =>
  ['.ts', '.tsx', '/index.ts'].map((ending) => place + ending).find(existsSync);

/** `const { get: getAll } = rows` declares names, too. */
const getNames = ({ name, properties = [] }) =>
  name ? [name] : properties.flatMap(({ value }) => getNames(value));

const getDeclared = ({ id, declarations = [] }) =>
  id ? [id.name] : declarations.flatMap((one) => getNames(one.id));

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

/** The file that holds a name, and what it is called there; undefined for a type. */
function trace(file, name) {
  if (!known.has(file)) known.set(file, readExports(file));
  const { own, passed, whole } = known.get(file);
  if (own.has(name)) return { file, name };
  const follow = (source, original) => {
    const next = source.startsWith('.') && findFile(path.join(path.dirname(file), source));
    return next ? trace(next, original) : undefined;
  };
  if (passed.has(name)) return follow(...passed.get(name));
  for (const source of whole) {
    const found = follow(source, name);
    if (found) return found;
  }
  return undefined;
}

module.exports = ({ types: t }) => ({
  visitor: {
    Program: {
      enter(program) {
        /** The same import, its names taken from where they are; types stay, and are left out later. */
        const lead = (node) => {
          if (node.type !== 'ImportDeclaration' || node.source.value !== NAME) return [node];
          const moved = new Map();
          for (const specifier of node.specifiers) {
            const found = trace(path.join(LIBRARY, 'index.ts'), specifier.imported.name);
            if (!found) continue;
            const source = `${NAME}/${path.relative(LIBRARY, found.file).replace(/\.tsx?$/, '')}`;
            const own = t.importSpecifier(specifier.local, t.identifier(found.name));
            moved.set(specifier, t.importDeclaration([own], t.stringLiteral(source)));
          }
          const specifiers = node.specifiers.filter((one) => !moved.has(one));
          return [...moved.values(), ...(specifiers.length ? [{ ...node, specifiers }] : [])];
        };
        program.node.body = program.node.body.flatMap(lead);
        program.scope.crawl();
      },
    },
  },
});

/** What the imports above depend on: another text, and every file has to be built anew. */
module.exports.describeExports = () =>
  readdirSync(LIBRARY, { recursive: true })
    .filter((name) => /\.tsx?$/.test(name) && !/\.test\.|testing/.test(name))
    .flatMap((name) => [name, ...(read(name).match(/^export [^;=(]*/gm) ?? [])])
    .concat(readFileSync(module.filename, 'utf8'))
    .join('\n');

const read = (name) => readFileSync(path.join(LIBRARY, name), 'utf8');
