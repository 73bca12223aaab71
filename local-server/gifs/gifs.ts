/*
 * Serves the drawings as a GIF service. The search, trending and id paths answer with descriptions
 * whose addresses lead back to the media path, and there a drawing is rendered on first request
 * and kept in memory for later ones.
 */
import sharp from 'sharp';

import type { Area } from '../areas/area';
import { open } from '../http/server';
import { Refusal } from '../http/refusal';
import { gifs, type Gif } from './drawings';

const SIZE = { width: 200, height: 150 };
const FRAMES = 12;

interface Query {
  Querystring: { q?: string; ids?: string; limit?: string; offset?: string };
}

/** A small service of moving pictures, drawn here. */
export const gifArea: Area = (app) => {
  // Holds promises, not finished buffers, so that requests which come while a picture is still
  // being drawn wait for the same drawing.
  const drawn = new Map<string, Promise<Buffer>>();

  app.get<Query>('/v1/gifs/search', open, (request) => {
    const wanted = (request.query.q ?? '').toLowerCase().split(/\s+/);
    // An empty word is skipped because every text includes it; a blank search thus finds nothing.
    // Parts of words match too: "lov" finds the heart.
    const found = gifs.filter(({ words }) => wanted.some((word) => word && words.includes(word)));
    return reply(request, found);
  });
  app.get<Query>('/v1/gifs/trending', open, (request) => reply(request, gifs));
  app.get<Query>('/v1/gifs', open, (request) => {
    const ids = (request.query.ids ?? '').split(',');
    return reply(
      request,
      gifs.filter(({ id }) => ids.includes(id)),
    );
  });
  app.get<{ Params: { id: string } }>('/v1/gifs/:id', open, (request) => {
    const gif = gifs.find(({ id }) => id === request.params.id);
    if (!gif) throw new Refusal(404, 'error_try_again');
    return { data: describe(request, gif) };
  });

  app.get<{ Params: { id: string; kind: string } }>(
    '/media/gifs/:id/:kind',
    open,
    async ({ params }, answer) => {
      const gif = gifs.find(({ id }) => id === params.id);
      if (!gif) throw new Refusal(404, 'error_try_again');
      // Any other kind gets the moving picture.
      const frames = params.kind === 'still.gif' ? 1 : FRAMES;
      const key = `${gif.id} ${frames}`;
      const picture = drawn.get(key) ?? draw(gif, frames);
      drawn.set(key, picture);
      answer.type('image/gif').header('cache-control', 'public, max-age=86400');
      return answer.send(await picture);
    },
  );
};

interface Asked {
  protocol: string;
  host: string;
  query?: unknown;
}

function reply(request: Asked, found: Gif[]) {
  const { offset, limit } = request.query as Query['Querystring'];
  const start = Number(offset) || 0;
  // A limit that is missing, zero or no number becomes 25. Offset 2 with limit 3 shows the entries
  // at 2, 3 and 4.
  const shown = found.slice(start, start + (Number(limit) || 25));
  return { data: shown.map((gif) => describe(request, gif)) };
}

/**
 * Writes whole addresses itself, since the server puts its host only into answers under the API
 * paths, and `/v1` isn't one of them.
 */
function describe({ protocol, host }: Asked, { id }: Gif) {
  const path = `${protocol}://${host}/media/gifs/${id}`;
  const moving = { url: `${path}/moving.gif`, width: '200', height: '150' };
  return {
    id,
    images: {
      fixed_width: moving,
      fixed_height_small: moving,
      fixed_width_small_still: { ...moving, url: `${path}/still.gif` },
    },
  };
}

async function draw({ background, draw: drawMoment }: Gif, frames: number): Promise<Buffer> {
  // Twelve frames show the moments 0, 1/12 up to 11/12. Moment 1 is left out, as it would repeat
  // the first frame of a turning picture. A still shows moment 0.
  const pictures = Array.from({ length: frames }, (_, frame) =>
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE.width}" height="${SIZE.height}">
        <rect width="100%" height="100%" fill="${background}"/>${drawMoment(frame / frames)}</svg>`,
    ),
  );
  if (frames === 1) return sharp(pictures[0]).gif().toBuffer();
  // Twelve frames of 90 ms make a loop of about 1.1 seconds; `loop: 0` repeats it for ever.
  return sharp(pictures, { join: { animated: true } })
    .gif({ delay: 90, loop: 0 })
    .toBuffer();
}
