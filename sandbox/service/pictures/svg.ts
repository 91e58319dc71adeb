/**
 * Builds SVG markup as plain strings, along with the colour arithmetic and repeatable random
 * numbers that drawings need. The shape helpers end in tag, directly or through one another, and
 * return finished markup that can be passed on as a child; picture wraps the result in the root
 * element. Extra attributes are spread last, so they override a helper's own. Only words escapes
 * its text; other children go in as markup.
 */
type Attributes = Record<string, string | number | undefined>;

/** A picture is a text of SVG elements; these put them together. */
export function tag(name: string, attributes: Attributes, ...children: string[]): string {
  // Undefined attributes are left out, which lets callers pass optional values straight through.
  // Numbers are rounded to one decimal: 12.34 is written as 12.3, and a stop offset of 0.25 as
  // 0.3.
  const written = Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => ` ${key}="${typeof value === 'number' ? Math.round(value * 10) / 10 : value}"`)
    .join('');
  return children.length > 0 ? `<${name}${written}>${children.join('')}</${name}>` : `<${name}${written}/>`;
}

export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  more: Attributes = {},
) => tag('rect', { x, y, width, height, fill, ...more });

export const round = (x: number, y: number, width: number, height: number, rx: number, fill: string) =>
  box(x, y, width, height, fill, { rx });

export const oval = (cx: number, cy: number, rx: number, ry: number, fill: string, more: Attributes = {}) =>
  tag('ellipse', { cx, cy, rx, ry, fill, ...more });

export const shape = (d: string, fill: string, more: Attributes = {}) => tag('path', { d, fill, ...more });

export const line = (d: string, stroke: string, width: number, more: Attributes = {}) =>
  shape(d, 'none', { stroke, 'stroke-width': width, 'stroke-linecap': 'round', ...more });

export const words = (
  text: string,
  x: number,
  y: number,
  size: number,
  fill: string,
  more: Attributes = {},
) =>
  tag(
    'text',
    {
      x,
      y,
      fill,
      'font-size': size,
      'font-family': 'PingFang SC, Noto Sans CJK SC, Noto Sans SC, sans-serif',
      ...more,
    },
    text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`),
  );

export const at = (x: number, y: number, ...children: string[]) =>
  tag('g', { transform: `translate(${x} ${y})` }, ...children);

export const gradient = (
  id: string,
  direction: 'down' | 'right',
  ...stops: [offset: number, color: string, opacity?: number][]
) =>
  tag(
    'linearGradient',
    { id, x1: 0, y1: 0, x2: direction === 'right' ? 1 : 0, y2: direction === 'down' ? 1 : 0 },
    ...stops.map(([offset, color, opacity]) =>
      tag('stop', { offset, 'stop-color': color, 'stop-opacity': opacity }),
    ),
  );

/**
 * Width and height must stay next to each other in this order, since sizeOf reads them from the
 * text by a pattern that accepts whole numbers.
 */
export const picture = (width: number, height: number, definitions: string[], ...children: string[]) =>
  tag(
    'svg',
    { xmlns: 'http://www.w3.org/2000/svg', width, height, viewBox: `0 0 ${width} ${height}` },
    tag('defs', {}, ...definitions),
    ...children,
  );

/**
 * Takes two hex digits each from positions 1, 3 and 5, so a colour must be written with # and six
 * digits.
 */
const partsOf = (color: string) =>
  [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));

/** How light a colour looks, from 0 to 1. */
export function lightness(color: string): number {
  const [red, green, blue] = partsOf(color);
  return (red * 0.3 + green * 0.59 + blue * 0.11) / 255;
}

/** Mixes a colour with black (below 0) or white (above 0). */
export function tone(color: string, amount: number): string {
  // The amount should stay between -1 and 1. With -0.25, each 128 of #808080 becomes 128 - 128 *
  // 0.25 = 96, giving #606060.
  const goal = amount < 0 ? 0 : 255;
  const mixed = partsOf(color).map((part) => Math.round(part + (goal - part) * Math.abs(amount)));
  return `#${mixed.map((part) => part.toString(16).padStart(2, '0')).join('')}`;
}

/** The same numbers for the same name, so that a picture never changes. */
export function chance(name: string): () => number {
  // Each call of chance starts its own sequence from the name's letters. The numbers repeat by
  // position, so a drawing that takes them in another order changes its look.
  let state = 2166136261;
  for (const letter of name) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return () => {
    state = Math.imul(state ^ (state >>> 15), 2246822507) + 0x9e3779b9;
    // The unsigned shift makes the value non-negative, so the result is at least 0 and below 1.
    return ((state ^ (state >>> 13)) >>> 0) / 2 ** 32;
  };
}
