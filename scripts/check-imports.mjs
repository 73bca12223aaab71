/**
 * Holds the floors of the house, refuses circles of files, and lets the app's own code name the file
 * that it needs: an index would read its whole folder. Importing a type is free.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import ts from 'typescript';

/** From the roof down: a folder imports only from its own floor and those below. */
const FLOORS = [
  ['app/App.tsx', 'app/start-up/', 'app/dev/'],
  ['app/navigators/'],
  ['app/screens/'],
  ['app/modals/'],
  ['app/components/'],
  ['app/hooks/', 'app/forms/'],
  ['app/navigation/', 'app/service/'],
  ['app/helpers/', 'app/icons/'],
  ['app/constants/', 'app/theme/', 'app/i18n.ts'],
  ['valtry/index.ts', 'valtry/vindara/'],
  ['valtry/incoming/'],
  ['valtry/'],
  ['valtry/realtime/'],
  ['valtry/core/'],
  ['valtry/dictionaries/', 'valtry/helpers/'],
  ['platform/'],
];

const places = FLOORS.flatMap((names, floor) => names.map((name) => ({ name, floor }))).sort(
  (a, b) => b.name.length - a.name.length,
);
const floorOf = (file) => places.find(({ name }) => file.startsWith(`src/${name}`))?.floor;

const isTypeOnly = (clause) =>
  clause?.isTypeOnly ||
  (!clause?.name && (clause?.namedBindings ?? clause)?.elements?.every((name) => name.isTypeOnly));

function resolve(from, name) {
  const path = name.startsWith('.')
    ? posix.join(posix.dirname(from), name)
    : name.replace(/^@dmrdev\//, 'src/').replace(/^@\//, 'src/');
  return ['.ts', '.tsx', '/index.ts', '/index.tsx'].map((end) => path + end).find(existsSync);
}

const parse = (file) =>
  ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest).statements;

function readImports(file) {
  return parse(file)
    .filter((line) => line.moduleSpecifier && !line.isTypeOnly)
    .filter((line) => !isTypeOnly(line.importClause ?? line.exportClause))
    .flatMap((line) => resolve(file, line.moduleSpecifier.text) ?? []);
}

const imports = new Map(
  readdirSync('src', { recursive: true })
    .map((name) => `src/${name.replaceAll('\\', '/')}`)
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|\/testing\//.test(file))
    .map((file) => [file, readImports(file)]),
);

/** An index that only passes on what other files export. */
const listings = new Set(
  [...imports.keys()].filter(
    (file) =>
      /^src\/app\/.*\/index\.ts$/.test(file) && parse(file).every((line) => line.moduleSpecifier),
  ),
);
const mayReadListings = (file) => listings.has(file) || file.startsWith('src/app/dev/');

function* findCircles(graph) {
  const done = new Set();
  function* visit(node, path) {
    if (path.includes(node)) yield [...path.slice(path.indexOf(node)), node].join(' → ');
    if (path.includes(node) || done.has(node)) return;
    for (const next of graph.get(node) ?? []) yield* visit(next, [...path, node]);
    done.add(node);
  }
  for (const node of graph.keys()) yield* visit(node, []);
}

function* findFaults() {
  for (const [file, targets] of imports) {
    if (floorOf(file) === undefined) yield `${file} stands on no floor`;
    for (const target of targets) {
      if (floorOf(target) < floorOf(file)) yield `${file} imports upwards: ${target}`;
      if (listings.has(target) && !mayReadListings(file))
        yield `${file} imports from ${target}: name the file itself`;
    }
  }
  for (const circle of findCircles(imports)) yield `A circle: ${circle}`;
}

const faults = [...findFaults()];
for (const fault of faults) console.error(fault);
process.exitCode = faults.length ? 1 : 0;
