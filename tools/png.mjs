import { crc32, deflateSync } from 'node:zlib';

const signature = Buffer.from('89504e470d0a1a0a', 'hex');

function chunk(type, data) {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const out = Buffer.alloc(body.length + 8);
  out.writeUInt32BE(data.length, 0);
  body.copy(out, 4);
  out.writeUInt32BE(crc32(body), body.length + 4);
  return out;
}

const deflate = (data) => deflateSync(data, { level: 9, memLevel: 9 });

/**
 * Chromium draws gradients with a fine noise that nobody sees and that triples a file. A pixel that
 * is as good as its neighbour takes the neighbour's colour.
 */
function withoutNoise(source, width) {
  const pixels = Buffer.from(source);
  const isClose = (a, b) => [0, 1, 2, 3].every((i) => Math.abs(pixels[a + i] - pixels[b + i]) <= 3);
  for (let at = 0; at < pixels.length; at += 4) {
    const twin = [at - width * 4, at - 4].find((other) => other >= 0 && isClose(at, other));
    if (twin !== undefined) pixels.copyWithin(at, twin, twin + 4);
  }
  return pixels;
}

/** One byte a pixel and the table of colours, or undefined when there are more than 256. */
function palette(pixels) {
  const colours = new Map();
  const indices = Buffer.alloc(pixels.length / 4);
  for (let i = 0; i < indices.length; i++) {
    const colour = pixels.readUInt32BE(i * 4);
    let index = colours.get(colour);
    if (index === undefined) {
      if (colours.size === 256) return undefined;
      index = colours.size;
      colours.set(colour, index);
    }
    indices[i] = index;
  }
  const table = [...colours.keys()];
  return {
    indices,
    rgb: Buffer.from(table.flatMap((colour) => [colour >>> 24, (colour >>> 16) & 255, (colour >>> 8) & 255])),
    alpha: Buffer.from(table.map((colour) => colour & 255)),
  };
}

const paeth = (left, up, corner) => {
  const [a, b, c] = [Math.abs(up - corner), Math.abs(left - corner), Math.abs(left + up - 2 * corner)];
  return a <= b && a <= c ? left : b <= c ? up : corner;
};

const filters = [
  () => 0,
  (left) => left,
  (_, up) => up,
  (left, up) => (left + up) >> 1,
  (left, up, corner) => paeth(left, up, corner),
];

/** Each row is written as differences to its neighbours, in the way that leaves the smallest numbers. */
function filterRows(pixels, stride, size) {
  const rows = [];
  for (let start = 0; start < pixels.length; start += stride) {
    const tries = filters.map((guess, type) => {
      const row = Buffer.alloc(stride + 1, type);
      let weight = 0;
      for (let x = 0; x < stride; x++) {
        const at = start + x;
        const left = x < size ? 0 : pixels[at - size];
        const up = start === 0 ? 0 : pixels[at - stride];
        const corner = x < size || start === 0 ? 0 : pixels[at - stride - size];
        const difference = (pixels[at] - guess(left, up, corner)) & 255;
        row[x + 1] = difference;
        weight += difference < 128 ? difference : 256 - difference;
      }
      return { row, weight };
    });
    rows.push(tries.reduce((best, one) => (one.weight < best.weight ? one : best)).row);
  }
  return Buffer.concat(rows);
}

/** A small PNG file of RGBA pixels; `source` is kept in it as a text. */
export function encodePng({ width, height, pixels: drawn, source }) {
  const pixels = withoutNoise(drawn, width);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header[8] = 8;
  const parts = [];
  const few = palette(pixels);
  if (few) {
    header[9] = 3;
    parts.push(chunk('PLTE', few.rgb));
    if (few.alpha.some((alpha) => alpha < 255)) parts.push(chunk('tRNS', few.alpha));
    const rows = Buffer.alloc((width + 1) * height);
    for (let y = 0; y < height; y++) few.indices.copy(rows, y * (width + 1) + 1, y * width, (y + 1) * width);
    parts.push(chunk('IDAT', deflate(rows)));
  } else {
    header[9] = 6;
    parts.push(chunk('IDAT', deflate(filterRows(pixels, width * 4, 4))));
  }
  return Buffer.concat([
    signature,
    chunk('IHDR', header),
    chunk('tEXt', Buffer.from(`Source\0${source}`, 'latin1')),
    ...parts,
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
