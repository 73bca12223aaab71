import { transformSync } from '@babel/core';

import * as library from '@dmrdev/valtry';
import * as page from '@/platform/page';

test('as built, no import reads the whole library', () => {
  // The library only passes these on, and no screen asks it for them.
  const names = Object.keys(library).filter((name) => !(name in page));
  expect(names).not.toHaveLength(0);
  const code = `import { ${names.join(', ')} } from '@dmrdev/valtry';`;
  const plugins = [require.resolve('./direct-imports')];
  const built = transformSync(code, { babelrc: false, configFile: false, plugins })?.code;
  expect(built?.match(/.* from '@dmrdev\/valtry'/)).toBeNull();
});
