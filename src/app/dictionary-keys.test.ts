/*
 * Parses the app's own sources and fails when a dictionary key written in them has no English
 * text. The test walks each syntax tree, `readKeys` decides whether a node is a place for keys,
 * and `readTexts` takes the literal texts out of the expression found there.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import ts from 'typescript';

import { i18n, setLanguage } from './i18n';

/** Functions, and names of properties, that are given keys. */
const LOOK_UP = /getDico$|^display(Error|Success)$/;
/**
 * Matches the end of a name in any case: `subTitle` and `minMaxText` count, `titleScreen` does
 * not.
 */
const HOLD_KEYS = /(title|label|text|caption|description|placeholder)$/i;
/** What else may stand there, such as a brand's name, isn't written so. */
const KEY = /^[a-z\d]+(_[a-z\d]+)+$/;

/** The texts that an expression may come to. */
function readTexts(node?: ts.Node): string[] {
  if (!node) return [];
  if (ts.isStringLiteralLike(node)) return [node.text];
  // Both outcomes count: `isNew ? 'sign_up' : 'log_in'` gives two texts.
  if (ts.isConditionalExpression(node)) return [node.whenTrue, node.whenFalse].flatMap(readTexts);
  if (ts.isBinaryExpression(node)) return [node.left, node.right].flatMap(readTexts);
  if (ts.isJsxExpression(node) || ts.isParenthesizedExpression(node))
    return readTexts(node.expression);
  // Variables and templates with substitutions end here, so keys put together at run time go
  // unchecked.
  return [];
}

function readKeys(node: ts.Node): string[] {
  // The argument of a look-up is taken unfiltered, so a single word such as 'email' is checked
  // here, though `KEY` would drop it from a property.
  if (ts.isCallExpression(node) && LOOK_UP.test(node.expression.getText()))
    return readTexts(node.arguments[0]);
  if (
    (ts.isJsxAttribute(node) || ts.isPropertyAssignment(node)) &&
    HOLD_KEYS.test(node.name.getText())
  )
    return readTexts(node.initializer).filter((text) => KEY.test(text));
  return [];
}

test('every key that the screens name has its text', async () => {
  await setLanguage('en');
  const names = readdirSync(__dirname, { recursive: true, encoding: 'utf8' });
  const written = names
    .filter((name) => /\.tsx?$/.test(name) && !/\.test\.|^(dev|testing)\b/.test(name))
    .flatMap((name) => {
      const code = readFileSync(path.join(__dirname, name), 'utf8');
      const keys: string[] = [];
      const visit = (node: ts.Node) => {
        keys.push(...readKeys(node));
        ts.forEachChild(node, visit);
      };
      // The last argument links nodes to their parents, which `getText` needs to find the source.
      visit(ts.createSourceFile(name, code, ts.ScriptTarget.Latest, true));
      return keys.map((key) => ({ name, key }));
    });
  // Without this, a filter that matched no file would let the test pass.
  expect(written).not.toHaveLength(0);
  expect(written.filter(({ key }) => key && i18n.get(key) === undefined)).toEqual([]);
});
