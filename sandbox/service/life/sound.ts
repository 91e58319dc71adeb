import { Hono } from 'hono';
import type { Env } from '../feature';

const RATE = 8000;
const SECONDS = 96;
const NOTE_SECONDS = 0.75;
const HEADER = 44;
/** Semitones above middle C. */
const melody = [0, 4, 7, 9, 7, 4, 2, 4, 0, 2, 4, 7, 12, 9, 7, 2];

/** A music box, made here so that the repository needs no long recording. */
function musicBox(): Buffer {
  const size = RATE * SECONDS * 2;
  const wav = Buffer.alloc(HEADER + size);
  wav.write('RIFF....WAVEfmt ');
  wav.writeUInt32LE(HEADER - 8 + size, 4);
  // Length of the format; PCM with one channel; samples and bytes a second; 2 bytes of 16 bits a sample.
  for (const [index, value] of [16, 0x1_0001, RATE, RATE * 2, 0x10_0002].entries())
    wav.writeUInt32LE(value, 16 + index * 4);
  wav.write('data', 36);
  wav.writeUInt32LE(size, 40);
  for (let sample = 0; sample < size / 2; sample++) {
    const time = (sample / RATE) % NOTE_SECONDS;
    const pitch = 261.63 * 2 ** (melody[Math.floor(sample / RATE / NOTE_SECONDS) % melody.length] / 12);
    wav.writeInt16LE(
      Math.round(6000 * Math.exp(-6 * time) * Math.sin(2 * Math.PI * pitch * time)),
      HEADER + sample * 2,
    );
  }
  return wav;
}

let sound: Buffer | undefined;

/** The storage service's side of an article's sound: its media information, and ranges for seeking. */
export const lifeSound = new Hono<Env>().get('/:file', (context) => {
  if (context.req.query('avinfo') !== undefined)
    return context.json({ streams: [{ duration: SECONDS.toFixed(1) }] });
  sound ??= musicBox();
  const range = /^bytes=(\d+)-(\d*)/.exec(context.req.header('range') ?? '');
  const start = Number(range?.[1] ?? 0);
  const part = new Uint8Array(sound.subarray(start, range?.[2] ? Number(range[2]) + 1 : undefined));
  if (range) context.header('content-range', `bytes ${start}-${start + part.length - 1}/${sound.length}`);
  return context.body(part, range ? 206 : 200, { 'content-type': 'audio/wav', 'accept-ranges': 'bytes' });
});
