/**
 * Makes the short films of the sandbox's service from its drawn pictures (needs ffmpeg):
 *
 *   node tools/films.mjs [name ...]      without a name: all
 */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { chromium } from 'playwright-core';
import { tsImport } from 'tsx/esm/api';
import { findBrowser } from './findBrowser.mjs';

const { drawPicture } = await tsImport('../sandbox/service/pictures/drawPicture.ts', import.meta.url);
const folder = resolve(import.meta.dirname, '../sandbox/service/media');

/** Who speaks, and what is said over which picture. The words stand above, clear of the player's buttons. */
const films = {
  design: [
    'adviser',
    ['room/nordic-living', '您家的户型，我们早就画过'],
    ['site/design', '看中哪一套，就从哪一套改起'],
    ['room/cream-bedroom', '改到您点头，才算定稿'],
  ],
  building: [
    'chief',
    ['craft/water-2', '水管打压三十分钟，不掉压才封槽'],
    ['craft/proof-3', '闭水四十八小时，邀您来看'],
    ['craft/tile-1', '每一块砖，都有人敲过'],
  ],
  furniture: [
    'mover',
    ['site/furniture', '沙发、床、餐桌，同一天到家'],
    ['room/modern-dining', '拆箱、安装、清走纸箱'],
    ['room/modern-living', '您只要推开门'],
  ],
  service: [
    'fixer',
    ['room/modern-kitchen', '水龙头滴水？在App里说一声'],
    ['site/check', '二十四小时内上门'],
    ['room/nordic-balcony', '两年质保，我们一直在'],
  ],
  fund: [
    'adviser',
    ['site/contract', '装修最怕什么？怕出了事没人管'],
    ['common-system/staticImage/icon_security_payments', '一亿元保障金，先行赔付'],
    ['room/cream-living', '您只管安心住进去'],
  ],
  camera: [
    'new',
    ['site/building', '上班的时候，家里装到哪一步了？'],
    ['common-system/staticImage/yourjoin1', '打开App，工地就在眼前'],
    ['room/japanese-living', '人不在，心也踏实'],
  ],
  'story-sun': [
    'owner',
    ['room/retro-living', '爸妈的老房子，冬天晒不进太阳'],
    ['site/building', '我们把那面墙，换成了一扇大窗'],
    ['room/cream-balcony', '现在他们每天都在这里喝茶'],
  ],
  'story-wall': [
    'family',
    ['room/nordic-kids', '儿子每长高一点，就在墙上画一道'],
    ['craft/wall-3', '设计师说：那就把这面墙留给他'],
    ['room/nordic-kids-2', '这是我们家最贵的一面墙'],
  ],
  'story-kitchen': [
    'new',
    ['room/modern-kitchen', '两个程序员，一个愿望：好收拾'],
    ['craft/floor-3', '台面不留缝，柜子不落灰'],
    ['room/modern-dining', '现在，我们每天都做饭'],
  ],
  'story-cabinet': [
    'resident',
    ['room/chinese-living', '外婆的柜子，比我的年纪还大'],
    ['site/design', '整个客厅，是照着它画的'],
    ['room/chinese-study', '她说，像回到了家'],
  ],
  'story-alone': [
    'partner',
    ['room/japanese-living', '六十二平，只住我一个人'],
    ['room/japanese-study', '一张大桌子，一整面书'],
    ['room/japanese-balcony', '一个人，也值得好好住'],
  ],
  'story-hundred': [
    'owner',
    ['site/schedule', '合同上写着：一百天'],
    ['event/ceremony-1', '管家每天发来一张照片'],
    ['room/luxury-bedroom', '第九十七天，我们搬了进来'],
  ],
};

const size = { width: 640, height: 360 };
const rate = 20;
const sceneTime = 3;

/** Soft plucked notes, as long as the film. */
function melody(seconds, key) {
  const frequency = 24_000;
  const sound = new Float32Array(seconds * frequency);
  const chords = [
    [0, 7, 12, 16],
    [-3, 4, 9, 16],
    [-7, 5, 9, 12],
    [-5, 2, 7, 14],
  ];
  for (let beat = 0; beat * 0.375 < seconds - 0.6; beat++) {
    const chord = chords[Math.floor(beat / 4) % chords.length];
    const pitch = 196 * 2 ** ((chord[beat % 4] + key) / 12);
    const start = Math.floor(beat * 0.375 * frequency);
    for (let at = start; at < sound.length; at++) {
      const time = (at - start) / frequency;
      const wave = Math.sin(2 * Math.PI * pitch * time) + 0.3 * Math.sin(4 * Math.PI * pitch * time);
      sound[at] += 0.14 * wave * Math.exp(-2.6 * time) * Math.min(1, time * 200);
    }
  }
  const fade = frequency * 0.8;
  return Buffer.from(sound.map((value, at) => value * Math.min(1, (sound.length - at) / fade)).buffer);
}

/** Runs in the page: draws every frame and returns them as JPEG strings. */
async function drawFrames({ scenes, face, size, rate, sceneTime }) {
  const load = async (source) => {
    const image = new Image();
    image.src = source;
    await image.decode();
    return image;
  };
  const pictures = await Promise.all(scenes.map(({ picture }) => load(picture)));
  const portrait = await load(face);
  const canvas = Object.assign(document.createElement('canvas'), size);
  const pen = canvas.getContext('2d');
  const { width, height } = size;
  const fadeTime = 0.5;

  const drawScene = (index, time, opacity) => {
    const image = pictures[index];
    const zoom = 1.04 + 0.025 * time;
    const scale = Math.max(width / image.width, height / image.height) * zoom;
    const drift = (index % 2 ? 1 : -1) * (time / sceneTime - 0.5) * width * 0.03;
    pen.globalAlpha = opacity;
    pen.drawImage(
      image,
      (width - image.width * scale) / 2 + drift,
      (height - image.height * scale) / 2,
      image.width * scale,
      image.height * scale,
    );
    const shade = pen.createLinearGradient(0, height * 0.4, 0, 0);
    shade.addColorStop(0, 'rgba(42, 28, 16, 0)');
    shade.addColorStop(1, 'rgba(42, 28, 16, 0.75)');
    pen.fillStyle = shade;
    pen.fillRect(0, 0, width, height);
    pen.fillStyle = '#ffffff';
    pen.font = '600 24px "Noto Sans CJK SC"';
    pen.fillText(scenes[index].words, 84, 46);
  };

  const frames = [];
  for (let frame = 0; frame < scenes.length * sceneTime * rate; frame++) {
    const time = frame / rate;
    const index = Math.floor(time / sceneTime);
    const own = time - index * sceneTime;
    if (own < fadeTime && index > 0) drawScene(index - 1, own + sceneTime, 1);
    drawScene(index, own, index > 0 ? Math.min(1, own / fadeTime) : 1);
    pen.globalAlpha = 1;
    pen.save();
    pen.beginPath();
    pen.arc(48, 38, 24, 0, 7);
    pen.clip();
    pen.drawImage(portrait, 24, 14, 48, 48);
    pen.restore();
    frames.push(canvas.toDataURL('image/jpeg', 0.95).split(',')[1]);
  }
  return frames;
}

const asSource = (address) =>
  `data:image/svg+xml;base64,${Buffer.from(drawPicture(address)).toString('base64')}`;

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage();
const work = mkdtempSync(join(tmpdir(), 'films-'));
const names = process.argv.slice(2);
for (const [name, [face, ...scenes]] of Object.entries(films)) {
  if (names.length && !names.includes(name)) continue;
  const frames = await page.evaluate(drawFrames, {
    scenes: scenes.map(([address, words]) => ({ picture: asSource(address), words })),
    face: asSource(`face/${face}`),
    size,
    rate,
    sceneTime,
  });
  const sound = join(work, 'sound.raw');
  writeFileSync(sound, melody(scenes.length * sceneTime, name.length % 5));
  const target = join(folder, `${name}.webm`);
  const input = ['-f', 'image2pipe', '-c:v', 'mjpeg', '-framerate', rate, '-i', '-'];
  const audio = ['-f', 'f32le', '-ar', 24_000, '-ac', 1, '-i', sound];
  const output = [
    '-c:v',
    'libvpx-vp9',
    '-crf',
    40,
    '-b:v',
    0,
    '-pix_fmt',
    'yuv420p',
    '-c:a',
    'libopus',
    '-b:a',
    '24k',
  ];
  const { status, stderr } = spawnSync(
    'ffmpeg',
    ['-y', '-loglevel', 'error', ...input, ...audio, ...output, target].map(String),
    { input: Buffer.concat(frames.map((frame) => Buffer.from(frame, 'base64'))) },
  );
  if (status) throw new Error(String(stderr));
  console.log(`${name}.webm  ${(statSync(target).size / 1024).toFixed(0)} KB`);
}
rmSync(work, { recursive: true });
await browser.close();
