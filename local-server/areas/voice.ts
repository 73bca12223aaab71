/*
 * Keeps an uploaded recording as a file and sends a message that refers to it by `voice_uuid`. To
 * play it, a device first asks for the address of that file and then fetches it there, whole or
 * one byte range at a time.
 */
import { isUpload, type UploadedFile } from '../http/form';
import { Refusal } from '../http/refusal';
import { open } from '../http/server';
import { deliver, keepMessage, quoted } from '../world/messaging';
import { namedMember, type Area } from './area';
import { readJson } from './messages';

interface Voice {
  uuid?: string;
  to?: string;
  voice?: UploadedFile;
  voice_length?: string;
  meters?: string;
  parent_uuid?: string;
}

/** Decibels at which a room counts as silent. */
const SILENCE = -60;

/**
 * Maps -60 to 0, -30 to 50 and 0 to 100. Levels outside that span are clamped, so -90 gives 0 too.
 */
const toPercent = (level: number) =>
  Math.round(100 * Math.min(1, Math.max(0, 1 - level / SILENCE)));

/** Of "01:05", or of a bare number. */
const toSeconds = (length = '') =>
  length.split(':').reduce((sum, part) => sum * 60 + Number(part), 0) || 0;

/** Voice messages: taking them, and playing them from any place. */
export const voiceArea: Area = (app, world) => {
  app.post<{ Body: Voice }>('/v3/voiceMessage', ({ member, body }) => {
    const partner = namedMember(world, body.to);
    if (!isUpload(body.voice)) throw new Refusal(400, 'error_try_again');
    // `duration` is the length in seconds: "01:05" gives 1 and then 1 * 60 + 5 = 65, while a
    // missing or unreadable length gives 0.
    const { thread, message } = keepMessage(world, member, partner, {
      body: '',
      options: {
        uuid: body.uuid,
        voice_uuid: world.keepFile(body.voice),
        voice_length: body.voice_length,
        duration: toSeconds(body.voice_length),
        meters: readJson<number[]>(body.meters, []).map(toPercent),
      },
      parent: quoted(world.threadBetween(member.uuid, partner.uuid)?.messages, body.parent_uuid),
    });
    deliver(world, member, partner, thread, message);
    return { data: { id: message.id, thread_id: thread.id, options: message.options } };
  });

  app.get<{ Querystring: { uuid?: string } }>('/v3/voiceMessage', ({ query }) => {
    if (!world.files.has(query.uuid ?? '')) throw new Refusal(404, 'error_try_again');
    return { data: { url: `/media/voices/${query.uuid}` } };
  });

  app.get<{ Params: { id: string } }>('/media/voices/:id', open, ({ params, headers }, reply) => {
    const file = world.files.get(params.id);
    if (!file?.mimeType.startsWith('audio/')) throw new Refusal(404, 'error_try_again');
    reply.type(file.mimeType).header('accept-ranges', 'bytes');
    const size = file.data.length;
    const range = readRange(headers.range, size);
    if (!range) return reply.send(file.data);
    const [first, last] = range;
    // Of 1000 bytes, "bytes=1000-" is read as 1000 to 999, which is empty and gets 416.
    if (first > last) return reply.code(416).header('content-range', `bytes */${size}`).send();
    return reply
      .code(206)
      .header('content-range', `bytes ${first}-${last}/${size}`)
      .send(file.data.subarray(first, last + 1));
  });
};

/** The first and the last byte that are asked for. */
function readRange(header = '', size: number) {
  // A list of several ranges doesn't match, so it gets the whole file, as if no range were asked
  // for.
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header) ?? [];
  // Of 1000 bytes, "bytes=900-2000" is cut to 900 to 999.
  if (from) return [Number(from), to ? Math.min(Number(to), size - 1) : size - 1];
  // Without a start the number counts from the end: "bytes=-200" of 1000 gives 800 to 999.
  return to ? [Math.max(0, size - Number(to)), size - 1] : undefined;
}
