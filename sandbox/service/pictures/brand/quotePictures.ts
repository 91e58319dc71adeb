/*
 * Draws the quote page's background for two screen heights. The upper circle is fixed, while the
 * lower one keeps 180 from the bottom edge.
 */
import { box, gradient, oval, picture } from '../svg';
import { CREAM, ORANGE, PALE, WIDTH } from './layout';

const background = (height: number) => () =>
  picture(
    WIDTH,
    height,
    [gradient('sky', 'down', [0, PALE], [0.5, CREAM], [1, '#ffffff'])],
    box(0, 0, WIDTH, height, 'url(#sky)'),
    oval(700, 120, 220, 220, '#ffffff', { opacity: 0.35 }),
    oval(20, height - 180, 240, 240, ORANGE, { opacity: 0.07 }),
  );

export const quotePictures = { quote_bg: background(1334), quote_bg_tall: background(1624) };
