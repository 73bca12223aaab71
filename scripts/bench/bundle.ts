import { tmpdir } from 'node:os';
import path from 'node:path';

import { build } from 'esbuild';

/** Bundled as an app is, without what only helps developers. Gives the file, for the caller to remove. */
export async function bundle(entry: string): Promise<string> {
  const outfile = path.join(tmpdir(), `bench-${process.pid}-${path.parse(entry).name}.js`);
  await build({
    entryPoints: [path.join(__dirname, entry)],
    tsconfig: path.join(__dirname, 'tsconfig.json'),
    define: { 'process.env.NODE_ENV': '"production"' },
    bundle: true,
    minify: true,
    platform: 'node',
    outfile,
  });
  return outfile;
}
