/**
 * Makes the kit's icon font from its drawings:   node tools/iconfont.mjs
 *
 * A drawing is a 24 x 24 SVG of paths, circles and rectangles. Strokes are round and get their outline
 * here; `fill="#000"` on a shape fills it as well.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import svg2ttf from 'svg2ttf';
import svgpath from 'svgpath';

const folder = resolve(import.meta.dirname, '../packages/dovra-design/resources');
const em = 1024;
const ascent = 896;
const scale = em / 24;
/** Steps of a curve and of a half-circle: fine enough for the largest icon on a screen. */
const curveSteps = 16;
const capSteps = 10;
/** A bend above this angle is a corner. */
const corner = Math.PI / 7;

const attribute = (text, name) => text.match(new RegExp(`\\s${name}="([^"]*)"`))?.[1];

function pathOf(kind, text) {
  if (kind === 'path') return attribute(text, 'd');
  const number = (name) => Number(attribute(text, name));
  if (kind === 'circle') {
    const [x, y, r] = [number('cx'), number('cy'), number('r')];
    return `M${x - r} ${y}A${r} ${r} 0 1 1 ${x + r} ${y}A${r} ${r} 0 1 1 ${x - r} ${y}Z`;
  }
  const [x, y, w, h, r] = ['x', 'y', 'width', 'height', 'rx'].map(number);
  const bend = (dx, dy) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return `M${x + r} ${y}h${w - 2 * r}${bend(r, r)}v${h - 2 * r}${bend(-r, r)}h${2 * r - w}${bend(-r, -r)}v${2 * r - h}${bend(r, -r)}z`;
}

/** The path's lines as points in font units, curves cut into short pieces. */
function linesOf(path) {
  const lines = [];
  const place = (x, y) => [x * scale, ascent - y * scale];
  svgpath(path)
    .abs()
    .unshort()
    .unarc()
    .iterate(([command, ...values], _, x, y) => {
      if (command === 'M') lines.push({ points: [place(...values)], isClosed: false });
      const { points } = lines.at(-1);
      if (command === 'L') points.push(place(...values));
      if (command === 'H') points.push(place(values[0], y));
      if (command === 'V') points.push(place(x, values[0]));
      if (command === 'C') {
        const [x1, y1, x2, y2, x3, y3] = values;
        for (let step = 1; step <= curveSteps; step++) {
          const t = step / curveSteps;
          const mix = (a, b, c, d) =>
            a * (1 - t) ** 3 + 3 * b * t * (1 - t) ** 2 + 3 * c * t * t * (1 - t) + d * t ** 3;
          points.push(place(mix(x, x1, x2, x3), mix(y, y1, y2, y3)));
        }
      }
      if (command === 'Z') lines.at(-1).isClosed = true;
    });
  for (const line of lines) {
    const apart = ([ax, ay], [bx, by]) => Math.hypot(ax - bx, ay - by) > 0.5;
    line.points = line.points.filter((point, index, all) => index === 0 || apart(point, all[index - 1]));
    if (line.isClosed && !apart(line.points[0], line.points.at(-1))) line.points.pop();
  }
  return lines;
}

const direction = ([ax, ay], [bx, by]) => Math.atan2(by - ay, bx - ax);
const turn = (from, to) => Math.atan2(Math.sin(to - from), Math.cos(to - from));
const area = (points) =>
  points.reduce((sum, [x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length];
    return sum + x * nextY - nextX * y;
  }, 0);
/** Overlapping outlines add up as long as all run the same way round; a hole runs the other way. */
const wound = (points, isHole = false) => (area(points) > 0 === isHole ? points : points.toReversed());

/** The points beside a smooth line, at `distance` to its left. */
function beside(points, distance, isClosed) {
  return points.map((point, index) => {
    const before = points[index - 1] ?? (isClosed ? points.at(-1) : undefined);
    const after = points[index + 1] ?? (isClosed ? points[0] : undefined);
    const arriving = direction(before ?? point, before ? point : after);
    const bend = after && before ? turn(arriving, direction(point, after)) : 0;
    const angle = arriving + bend / 2 + Math.PI / 2;
    const reach = distance / Math.cos(bend / 2);
    return [point[0] + reach * Math.cos(angle), point[1] + reach * Math.sin(angle)];
  });
}

const cap = ([x, y], from, radius) =>
  Array.from({ length: capSteps - 1 }, (_, index) => {
    const angle = from - (Math.PI * (index + 1)) / capSteps;
    return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
  });

/** A line is cut at its corners; the round ends of the pieces make the round joins. */
function strokeOutlines({ points, isClosed }, radius) {
  const isCorner = points.map((point, index) => {
    const before = points[index - 1] ?? (isClosed && points.at(-1));
    const after = points[index + 1] ?? (isClosed && points[0]);
    return !before || !after || Math.abs(turn(direction(before, point), direction(point, after))) > corner;
  });
  if (!isCorner.includes(true)) {
    const [inner, outer] = [beside(points, radius, true), beside(points, -radius, true)].sort(
      (a, b) => Math.abs(area(a)) - Math.abs(area(b)),
    );
    // A dot smaller than the stroke has no hole: its inner side runs backwards.
    const hasHole = Math.abs(turn(direction(...points), direction(...inner))) < 1;
    return hasHole ? [wound(outer), wound(inner, true)] : [wound(outer)];
  }
  const start = isCorner.indexOf(true);
  const round = isClosed ? [...points.slice(start), ...points.slice(0, start + 1)] : points;
  const pieces = [];
  round.forEach((point, index) => {
    pieces.at(-1)?.push(point);
    if (isCorner[(start + index) % points.length]) pieces.push([point]);
  });
  return pieces
    .filter((piece) => piece.length > 1)
    .map((piece) =>
      wound([
        ...beside(piece, radius),
        ...cap(piece.at(-1), direction(piece.at(-2), piece.at(-1)) + Math.PI / 2, radius),
        ...beside(piece, -radius).toReversed(),
        ...cap(piece[0], direction(piece[0], piece[1]) - Math.PI / 2, radius),
      ]),
    );
}

function outlinesOf(svg) {
  const width = Number(attribute(svg, 'stroke-width'));
  return [...svg.matchAll(/<(path|circle|rect)\b[^>]*>/g)].flatMap(([text, kind]) =>
    linesOf(pathOf(kind, text)).flatMap((line) => [
      ...(attribute(text, 'fill') ? [wound(line.points)] : []),
      ...strokeOutlines(line, (width * scale) / 2),
    ]),
  );
}

const table = readFileSync(join(folder, 'iconGlyphs.ts'), 'utf8');
const glyphs = [...table.matchAll(/(\w+): 0x(\w{4}),/g)].map(([, name, code]) => {
  const path = outlinesOf(readFileSync(join(folder, 'icons', `${name}.svg`), 'utf8'))
    .map((points) => `M${points.map((point) => point.map(Math.round).join(' ')).join('L')}Z`)
    .join('');
  return `<glyph glyph-name="${name}" unicode="&#x${code};" horiz-adv-x="${em}" d="${path}"/>`;
});

const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="iconfont" horiz-adv-x="${em}">
<font-face font-family="iconfont" units-per-em="${em}" ascent="${ascent}" descent="${ascent - em}"/>
<missing-glyph horiz-adv-x="${em}"/>${glyphs.join('')}</font></defs></svg>`;
// A fixed time keeps the file the same as long as the drawings are.
const file = svg2ttf(font, { ts: 0, version: '1.0' }).buffer;
writeFileSync(join(folder, 'iconfont.ttf'), file);
console.log(`${glyphs.length} glyphs, ${(file.length / 1024).toFixed(0)} KB`);
