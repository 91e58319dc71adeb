/*
 * Lays a title and text lines over a scene. The scene fills the whole frame, a cream veil over it
 * fades to nothing at 62% of the width so that words on the left stay readable, and the words go
 * on top.
 */
import { CREAM } from './brand/layout';
import { scene } from './scene';
import { box, gradient, picture, round, words } from './svg';

interface Size {
  width: number;
  height: number;
}

/** A scene with a title and some lines to the left over it. */
export function poster({ width, height }: Size, name: string, title = '', text = ''): string {
  const size = Math.min(width * 0.056, height * 0.2);
  const left = width * 0.058;
  // A tall frame lifts the title by 1.7 sizes to leave room for the lines below it: 750 by 400 has
  // size 42, so top is 200 - 71.4 = 128.6.
  const top = height / 2 - size * (height > width * 0.4 ? 1.7 : 0.1);
  return picture(
    width,
    height,
    [gradient('veil', 'right', [0, CREAM, 0.96], [0.36, CREAM, 0.8], [0.62, CREAM, 0])],
    scene(name, { width, height }),
    title || text ? box(0, 0, width, height, 'url(#veil)') : '',
    title ? round(left, top - size * 1.35, size * 1.1, size * 0.12, 4, '#f3a040') : '',
    words(title, left, top, size, '#4a3a2a', { 'font-weight': 700 }),
    ...text
      .split('#')
      .map((line, index) => words(line, left, top + size * (0.95 + index * 0.82), size * 0.56, '#7a6650')),
  );
}
