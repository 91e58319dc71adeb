import { scene } from './scene';
import { box, gradient, picture, round, words } from './svg';

interface Size {
  width: number;
  height: number;
}

const GROUND = '#fff8ec';

/**
 * A scene with a title and some lines over it: above the scene on upright pictures, else to its left.
 * An empty title leaves the place free for words that the client writes there.
 */
export function poster({ width, height }: Size, name: string, title?: string, text = ''): string {
  const isUpright = height > width * 1.1 && title !== undefined;
  const size = isUpright ? width * 0.07 : Math.min(width * 0.056, height * 0.2);
  const left = width * (isUpright ? 0.075 : 0.058);
  const top = isUpright ? height * 0.12 : height / 2 - size * (height > width * 0.4 ? 1.7 : 0.1);
  const veil = isUpright
    ? gradient('veil', 'down', [0, GROUND], [0.3, GROUND], [0.42, GROUND, 0])
    : gradient('veil', 'right', [0, GROUND, 0.96], [0.36, GROUND, 0.8], [0.62, GROUND, 0]);
  // Lying pictures are shown smaller on the phone.
  const [small, spacing] = isUpright ? [0.46, 0.72] : [0.56, 0.82];
  const sceneTop = isUpright ? height * 0.3 : 0;
  return picture(
    width,
    height,
    [veil],
    box(0, 0, width, height, GROUND),
    scene(name, { y: sceneTop, width, height: height - sceneTop }),
    isUpright || title || text ? box(0, 0, width, height, 'url(#veil)') : '',
    title ? round(left, top - size * 1.35, size * 1.1, size * 0.12, 4, '#f3a040') : '',
    words(title ?? '', left, top, size, '#4a3a2a', { 'font-weight': 700 }),
    ...text
      .split('#')
      .map((line, index) =>
        words(line, left, top + size * (0.95 + index * spacing), size * small, '#7a6650'),
      ),
  );
}
