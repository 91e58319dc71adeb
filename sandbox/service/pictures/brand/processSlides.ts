/*
 * Draws the cover and the five slides that show the way to a new home. The slides share one layout
 * with a large number above and a scene below, and the cover comes in two heights from one
 * function. People are passed in as finished SVG and painted last, so they stand in front of the
 * scene.
 */
import { scene } from '../scene';
import { box, gradient, round, words } from '../svg';
import { CREAM, heading, ORANGE, page, SOFT, WIDTH } from './layout';
import { person } from './people';

const HEIGHT = 886;
const TALL = 1135;

/** The client writes its words on one side of the upper half, so the picture keeps it free. */
const slide = (number: number, name: string, ...people: string[]) => {
  // Even numbers stand at the left edge and odd ones at the right. The anchor changes with the
  // side, so the digits always grow inwards from the margin of 60.
  const isRight = number % 2 === 0;
  return page(
    HEIGHT,
    [],
    box(0, 0, WIDTH, HEIGHT, CREAM),
    words(`0${number}`, isRight ? 60 : WIDTH - 60, 250, 230, '#fbe3bf', {
      'text-anchor': isRight ? 'start' : 'end',
      'font-weight': 700,
    }),
    round(43, 428, WIDTH - 86, 430, 28, '#f0dfc4'),
    scene(name, { x: 40, y: 418, width: WIDTH - 80, height: 430, radius: 28 }),
    ...people,
  );
};

/**
 * The scene and the people are placed by shares of the height, while the heading and the five
 * circles stay at fixed places near the top. At 886 the scene starts at about 230, but the cream
 * is solid down to about 248, so its upper edge never shows.
 */
const cover = (height: number) =>
  page(
    height,
    [gradient('into', 'down', [0, CREAM], [0.28, CREAM], [0.5, CREAM, 0], [0.9, CREAM, 0], [1, CREAM])],
    scene('cream-living', { y: height * 0.26, width: WIDTH, height: height * 0.74 }),
    box(0, 0, WIDTH, height, 'url(#into)'),
    heading('五步，住进新家', '选择Tavora，您只需要动动嘴', 150),
    ...['选', '设', '签', '建', '住'].map(
      (word, index) =>
        round(60 + index * 78, 232, 58, 58, 29, index === 4 ? ORANGE : '#fde0b8') +
        words(word, 89 + index * 78, 271, 28, index === 4 ? '#ffffff' : SOFT, {
          'text-anchor': 'middle',
          'font-weight': 600,
        }),
    ),
    person('owner', 560, height * 0.93, 360),
    person('new', 652, height * 0.945, 330),
  );

export const processSlides: Record<string, () => string> = {
  'process-cover': () => cover(HEIGHT),
  'process-tall': () => cover(TALL),
  'process-1': () => slide(1, 'nordic-living', person('pick', 600, 840, 300)),
  'process-2': () => slide(2, 'site-design'),
  'process-3': () => slide(3, 'site-contract'),
  'process-4': () =>
    slide(4, 'site-building', person('chief', 150, 842, 300, { helmet: '#f2c043', cloth: '#f08a2e' })),
  'process-5': () => slide(5, 'cream-bedroom', person('owner', 590, 842, 290), person('new', 662, 842, 270)),
};
