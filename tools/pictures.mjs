/**
 * Draws the PNG pictures in the client's `images` folders from the SVG files beside them:
 *
 *   node tools/pictures.mjs [folder or file ...]      without a folder: all of src and packages
 *
 * An SVG says its size in screen points (`width` and `height`); a picture of 44 design units is 22 wide.
 * The PNG has three pixels a point and remembers the SVG it was made from, so only changed ones are drawn.
 */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { basename, dirname, join, relative, resolve } from 'node:path';
import { chromium } from 'playwright-core';
import { findBrowser } from './findBrowser.mjs';
import { encodePng } from './png.mjs';

const scale = 3;
const root = resolve(import.meta.dirname, '..');

function drawings(place) {
  if (statSync(place).isFile()) return [place];
  return readdirSync(place, { recursive: true })
    .map((file) => join(place, file))
    .filter((file) => file.endsWith('.svg') && basename(dirname(file)) === 'images');
}

/** Runs in the page: the drawing's pixels as base64, red green blue alpha. */
async function rasterize({ svg, scale }) {
  const drawing = new DOMParser().parseFromString(svg, 'image/svg+xml');
  const mistake = drawing.querySelector('parsererror div');
  if (mistake) throw new Error(mistake.textContent);
  const [points, lines] = ['width', 'height'].map((side) =>
    Number.parseFloat(drawing.documentElement.getAttribute(side)),
  );
  if (!(points > 0 && lines > 0)) throw new Error('width and height are missing');
  const image = new Image();
  image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
  await image.decode();
  const canvas = new OffscreenCanvas(Math.round(points * scale), Math.round(lines * scale));
  const context = canvas.getContext('2d', { willReadFrequently: true });
  context.drawImage(image, 0, 0, canvas.width, canvas.height);
  const { data } = context.getImageData(0, 0, canvas.width, canvas.height);
  const url = await new Promise((done) => {
    const reader = new FileReader();
    reader.onload = () => done(reader.result);
    reader.readAsDataURL(new Blob([data]));
  });
  return { width: canvas.width, height: canvas.height, base64: url.slice(url.indexOf(',') + 1) };
}

const places = process.argv.slice(2).map((place) => resolve(place));
const changed = (places.length ? places : [join(root, 'src'), join(root, 'packages')])
  .flatMap(drawings)
  .map((file) => {
    const svg = readFileSync(file, 'utf8');
    const source = createHash('sha256').update(svg).digest('hex').slice(0, 16);
    return { file, svg, source, png: file.replace(/svg$/, 'png') };
  })
  .filter(({ png, source }) => !existsSync(png) || !readFileSync(png).includes(`Source\0${source}`));

if (!changed.length) console.log('Every picture is up to date.');
else {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const page = await browser.newPage();
  for (const { file, svg, source, png } of changed) {
    const name = relative(process.cwd(), file);
    try {
      const { width, height, base64 } = await page.evaluate(rasterize, { svg, scale });
      const data = encodePng({ width, height, pixels: Buffer.from(base64, 'base64'), source });
      writeFileSync(png, data);
      console.log(`${name}  ${width} x ${height}  ${(data.length / 1024).toFixed(1)} KB`);
    } catch (error) {
      console.error(`${name}  ${error.message.replace('page.evaluate: Error: ', '').split('\n')[0]}`);
      process.exitCode = 1;
    }
  }
  await browser.close();
}
