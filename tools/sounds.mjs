/**
 * Makes the sandbox's sounds, which stand in for recorded voices:
 *
 *   node tools/sounds.mjs
 */
import { writeFileSync } from 'node:fs';
import { resolve } from 'node:path';

const sounds = {
  'voice-designer': { seconds: 8, pitch: 262 },
  'voice-message': { seconds: 3, pitch: 392 },
};
const rate = 8000;
const scale = [0, 4, 7, 9, 7, 2, 4, 0];

/** Two plucked notes a second. */
function sample(time, pitch) {
  const frequency = pitch * 2 ** (scale[Math.floor(time * 2) % scale.length] / 12);
  const age = time % 0.5;
  return 0.3 * Math.sin(2 * Math.PI * frequency * age) * Math.exp(-7 * age) * Math.min(1, age * 100);
}

/** 16-bit mono PCM. */
function wav(samples) {
  const data = Buffer.from(Int16Array.from(samples, (value) => value * 32_767).buffer);
  const header = Buffer.from('RIFF....WAVEfmt ....................data....');
  header.writeUInt32LE(36 + data.length, 4);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(rate, 24);
  header.writeUInt32LE(rate * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.writeUInt32LE(data.length, 40);
  return Buffer.concat([header, data]);
}

for (const [name, { seconds, pitch }] of Object.entries(sounds)) {
  const samples = Array.from({ length: seconds * rate }, (_, index) => sample(index / rate, pitch));
  writeFileSync(resolve(import.meta.dirname, `../sandbox/service/media/${name}.wav`), wav(samples));
}
