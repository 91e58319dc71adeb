/*
 * Draws a square sample of a material or fitting in a given colour. The kind picks a drawing
 * function, which returns its shapes from back to front, and the picture helper wraps them into an
 * SVG; shades are derived from the one colour by tone. An unknown kind gets the crossed circle, an
 * unusable colour a grey.
 */
import { box, line, oval, picture, round, tone } from './svg';

const SIZE = 400;
const ground = box(0, 0, SIZE, SIZE, '#f4f1ec');
const steps = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index));

const drawings = {
  // Fourteen grain lines stand 30 apart, the last at 390; the bend cycles through 14, 2 and -10 so
  // that neighbours differ.
  wood: (color: string) => [
    box(0, 0, SIZE, SIZE, color),
    ...steps(14, (i) =>
      line(`M${i * 30} 0q${14 - (i % 3) * 12} 110 4 200t-2 200`, tone(color, -0.1 - (i % 2) * 0.06), 3),
    ),
  ],
  stone: (color: string) => [
    box(0, 0, SIZE, SIZE, color),
    ...steps(5, (i) =>
      line(`M0 ${i * 110 - 20}l90 40 60-14 110 70 140 20`, tone(color, -0.16), 2 + (i % 2) * 2),
    ),
  ],
  // Folds are 46 wide but 44 apart, so no gap shows between them, and the rail comes last to cover
  // their tops.
  cloth: (color: string) => [
    box(0, 0, SIZE, SIZE, '#b9c8cf'),
    ...steps(8, (i) => round(24 + i * 44, 44, 46, 330, 18, tone(color, i % 2 ? -0.08 : 0))),
    round(10, 34, 380, 14, 7, '#8a7a62'),
  ],
  rod: (color: string) => [
    ground,
    round(50, 168, 300, 22, 11, color),
    ...[48, 352].map((x) => oval(x, 179, 26, 26, tone(color, -0.12))),
    ...steps(5, (i) =>
      oval(110 + i * 45, 196, 11, 32, 'none', { stroke: tone(color, -0.25), 'stroke-width': 6 }),
    ),
  ],
  handle: (color: string) => [
    ground,
    ...[100, 280].map((x) => round(x, 190, 20, 52, 6, tone(color, -0.2))),
    round(60, 168, 280, 32, 16, color),
  ],
  // The four holes fall at x 135 or 265 by even and odd index, and at y 155 for the first two, 245
  // for the others.
  hinge: (color: string) => [
    ground,
    round(90, 110, 220, 180, 16, color),
    round(186, 96, 28, 208, 12, tone(color, -0.25)),
    ...steps(4, (i) => oval(135 + (i % 2) * 130, i < 2 ? 155 : 245, 12, 12, '#f4f1ec')),
  ],
  none: (color: string) => [
    ground,
    oval(200, 200, 96, 96, 'none', { stroke: color, 'stroke-width': 16 }),
    line('M134 266L266 134', color, 16),
  ],
};

export type Swatch = keyof typeof drawings;

/** A sample of a material or a fitting. */
export function swatch(kind: string, hex = ''): string {
  // The own-key test keeps inherited names such as toString from being taken for a drawing.
  const draw = Object.hasOwn(drawings, kind) ? drawings[kind as Swatch] : drawings.none;
  // The colour comes without # and in lower case; C9A070 fails the pattern and turns grey.
  return picture(SIZE, SIZE, [], ...draw(/^[\da-f]{6}$/.test(hex) ? `#${hex}` : '#c9c5bf'));
}
