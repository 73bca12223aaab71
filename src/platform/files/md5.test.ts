import { createHash } from 'node:crypto';

import { digestMd5 } from './md5';

// 55, 56 and 64 bytes are where the padding needs another block.
test.each([0, 1, 55, 56, 63, 64, 65, 5000])('the digest of %i bytes', (length) => {
  const bytes = Uint8Array.from({ length }, (_, index) => index * 7);
  expect(digestMd5(bytes)).toBe(createHash('md5').update(bytes).digest('hex'));
});
