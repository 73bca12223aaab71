/*
 * Makes the voice recordings of the seeded world: hum() synthesizes the WAV bytes, and
 * recordVoice() stores them and reports meters drawn from the same loudness curve, five for each
 * second, so picture and sound agree.
 */
import type { World } from '../world/world';

const RATE = 8000;

/** A recording that hums softly, one syllable after the other, as its wave shows. */
export function recordVoice(world: World, seconds: number) {
  const uuid = world.keepFile({ fileName: 'voice.wav', mimeType: 'audio/wav', data: hum(seconds) });
  return {
    voice_uuid: uuid,
    voice_length: `00:${String(seconds).padStart(2, '0')}`,
    duration: seconds,
    meters: Array.from({ length: 5 * seconds }, (_, i) => Math.round(100 * loudness(i / 5))),
  };
}

/** Between 0 and 1. */
const loudness = (second: number) => 0.2 + 0.6 * Math.abs(Math.sin(4 * second + Math.sin(second)));

/**
 * Keyed by length. Recordings of equal length share one Buffer, so its bytes must not be changed
 * in place.
 */
const hums = new Map<number, Buffer>();

function hum(seconds: number): Buffer {
  const known = hums.get(seconds);
  if (known) return known;
  const samples = Buffer.alloc(RATE * seconds);
  for (let i = 0; i < samples.length; i++) {
    const at = i / RATE;
    // Bytes are unsigned with silence at 128; at the greatest loudness of 0.8 the swing is 32, so
    // values stay within 96 to 160.
    samples[i] = 128 + 40 * loudness(at) * Math.sin(2 * Math.PI * 180 * at);
  }
  const made = Buffer.concat([waveHeader(samples.length), samples]);
  hums.set(seconds, made);
  return made;
}

/** Of one channel with a byte for each sample. */
function waveHeader(size: number): Buffer {
  const header = Buffer.alloc(44);
  header.write('RIFF', 0);
  // Counts what follows this field: 44 + size less the first 8 bytes.
  header.writeUInt32LE(36 + size, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(RATE, 28);
  header.writeUInt16LE(1, 32);
  header.writeUInt16LE(8, 34);
  header.write('data', 36);
  header.writeUInt32LE(size, 40);
  return header;
}
