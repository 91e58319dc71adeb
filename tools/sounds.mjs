/**
 * Makes the sandbox's sounds, which stand in for recorded voices. Needs ffmpeg.
 *
 *   node tools/sounds.mjs
 */
import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';

const sounds = {
  'voice-designer': { seconds: 12, pitch: 262 },
  'voice-message': { seconds: 3, pitch: 392 },
};

for (const [name, { seconds, pitch }] of Object.entries(sounds)) {
  // Two plucked notes a second, wandering over a pentatonic scale.
  const semitone = 'floor(mod(floor(t*2)*3+floor(t/2),5)*2.4)';
  const wave = `0.3*sin(2*PI*${pitch}*pow(2,${semitone}/12)*t)*exp(-7*mod(t,0.5))*min(1,mod(t,0.5)*100)`;
  const target = resolve(import.meta.dirname, `../sandbox/service/media/${name}.mp3`);
  const input = ['-f', 'lavfi', '-i', `aevalsrc='${wave}':s=22050:d=${seconds}`];
  execFileSync('ffmpeg', ['-y', '-loglevel', 'error', ...input, '-b:a', '24k', target]);
}
