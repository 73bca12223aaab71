/*
 * Serves photos, flags and a few films under the addresses that the app asks for. A photo's
 * address decides which version may be had: the short one offers blurred files, and the one with a
 * key offers clear files. File names are looked up in fixed tables, widths are rounded to a few
 * sizes, and the pictures module does the drawing.
 */
import path from 'node:path';

import type { FastifyReply } from 'fastify';

import type { Area } from '../areas/area';
import { Refusal } from '../http/refusal';
import { clearKey, findPhoto } from '../world/photos';
import { anyCountryPicture, flagPicture, photoPicture } from './pictures';

interface Sized {
  Querystring: { width?: string };
}

const FILM_FOLDER = path.join(__dirname, '../media');
const FILMS = [
  ['/videos/m/intro.mp4', 'welcome.mp4'],
  ...[1, 2, 3].map((n) => [`/tutorials/filter-tutorial-${n}.mp4`, `filter-tutorial-${n}.mp4`]),
];

/**
 * Keyed by the file name in the address; any other name yields no version and ends in a 404.
 */
const BLURRED = new Map([
  ['blurred.png', { face: false, blurred: true }],
  ['blurred-face.png', { face: true, blurred: true }],
]);
const CLEAR = new Map([
  ['whole.png', { face: false, blurred: false }],
  ['face.png', { face: true, blurred: false }],
]);

export const pictureArea: Area = (app, world) => {
  // Browsers and shared caches may keep a picture for a day, 86400 seconds.
  const send = (reply: FastifyReply, picture: Buffer) =>
    reply.type('image/png').header('cache-control', 'public, max-age=86400').send(picture);

  const sendPhoto = async (
    reply: FastifyReply,
    id: string,
    version: { face: boolean; blurred: boolean } | undefined,
    width?: string,
  ) => {
    const found = findPhoto(world, Number(id));
    // An unknown photo, an unknown file name and a wrong key all get the same reply.
    if (!found || !version) throw new Refusal(404, 'error_invalid_photo');
    // An undefined width lets `photoPicture` use its own default, 600 for a face and 900 for the
    // whole.
    const picture = await photoPicture(found.owner, found.photo, {
      ...version,
      width: sizeFrom(width),
    });
    return send(reply, picture);
  };

  type Asked = Sized & { Params: { id: string; key?: string; file: string } };
  app.get<Asked>('/media/photos/:id/:file', ({ params: { id, file }, query }, reply) =>
    sendPhoto(reply, id, BLURRED.get(file), query.width),
  );
  // The key must be the one that `clearKey` gives for this very photo; otherwise the version stays
  // undefined and `sendPhoto` refuses.
  app.get<Asked>('/media/photos/:id/:key/:file', ({ params: { id, key, file }, query }, reply) =>
    sendPhoto(reply, id, key === clearKey(Number(id)) ? CLEAR.get(file) : undefined, query.width),
  );

  // Files that the app expects beside the portraits, under the addresses that it knows.
  for (const [address, file] of FILMS) {
    app.get(address, (_request, reply) =>
      reply.header('cache-control', 'public, max-age=86400').sendFile(file, FILM_FOLDER),
    );
  }
  app.get('/flags/NO_MATTER.png', async (_request, reply) =>
    send(reply, await anyCountryPicture()),
  );

  const sendFlag = async (
    reply: FastifyReply,
    country: string,
    isRound: boolean,
    width?: string,
  ) => {
    // The code becomes part of a file path, so nothing but two small letters gets through. "fr"
    // then reads FR.svg.
    if (!/^[a-z]{2}$/.test(country)) throw new Refusal(404, 'error_invalid_photo');
    return send(reply, await flagPicture(country.toUpperCase(), isRound, sizeFrom(width)));
  };
  type Flag = Sized & { Params: { country: string } };
  app.get<Flag>('/media/flags/:country.png', (request, reply) =>
    sendFlag(reply, request.params.country, false, request.query.width),
  );
  app.get<Flag>('/media/flags/:country/round.png', (request, reply) =>
    sendFlag(reply, request.params.country, true, request.query.width),
  );
};

/** Few sizes, so that each is drawn once. */
function sizeFrom(width?: string): number | undefined {
  // A missing width, 0 or text that is no number leaves the choice to the picture's default.
  const wished = Number(width);
  if (!wished) return undefined;
  // Rounds up to the next size: 100 becomes 128, and anything above 1024 becomes 1200.
  return [48, 96, 128, 192, 256, 384, 512, 768, 1024].find((size) => size >= wished) ?? 1200;
}
