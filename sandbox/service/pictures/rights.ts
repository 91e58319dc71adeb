/*
 * Draws the pictures about order grades and the subsidy. rightsPicture picks a drawing by name and
 * hands it one word, which is a sign to write for the medal and the plaque, a row number in grades
 * for the drawings that call gradeOf, and unused by the others. The drawings share a few helpers
 * for gradients, crowns and rings.
 */
import { box, gradient, line, oval, picture, round, shape, tag, words } from './svg';

const GOLD = '#e3c48e';
const centred = { 'text-anchor': 'middle', 'font-weight': 'bold' };

/** By grade: name, light and dark tone, and the colour of text on them. */
const grades = [
  ['普通', '#f4f1ed', '#d5cfc8', '#423f3d'],
  ['黄金', '#fbe3a8', '#e0ac4f', '#765035'],
  ['铂金', '#faf0de', '#d8bb8c', '#937249'],
  ['钻石', '#e6effd', '#a9c5f5', '#447be9'],
];
/**
 * "2" gives the third row; a number outside the table, such as "9", or text that is no number
 * gives the first.
 */
const gradeOf = (id: string) => grades[Number(id)] ?? grades[0];

/**
 * The id has to match the url(#...) in the drawing that lists the gradient: "g" unless another is
 * given.
 */
const tones = (light: string, dark: string, id = 'g') => gradient(id, 'right', [0, light], [1, dark]);
const night = tones('#463d37', '#1c1917', 'night');
/**
 * The path fills a box of 12 by 10 from its upper left corner, so x and y are that corner and not
 * the middle: scale 5 at x 30 spans 30 to 90, centred in a picture 120 wide.
 */
const crown = (x: number, y: number, scale: number, fill: string, opacity = 1) =>
  shape('M1 10 0 2.5l3.4 2.3L6 0l2.6 4.8L12 2.5 11 10z', fill, {
    transform: `translate(${x} ${y}) scale(${scale})`,
    opacity,
  });
/**
 * The rings may reach past the picture, whose edge cuts them: around x 590 in a width of 670, even
 * the smallest ends at 700.
 */
const rings = (x: number, y: number, color: string) =>
  tag(
    'g',
    { opacity: 0.18 },
    ...[110, 170, 230].map((r) => oval(x, y, r, r, 'none', { stroke: color, 'stroke-width': 2 })),
  );
const dark = (width: number, height: number, ...content: string[]) =>
  picture(width, height, [night], box(0, 0, width, height, 'url(#night)'), ...content);

const drawings: Record<string, (word: string) => string> = {
  medal: (sign) =>
    picture(
      120,
      120,
      [tones('#f8e6c2', '#ddb570')],
      oval(60, 60, 58, 58, 'url(#g)'),
      oval(60, 60, 48, 48, 'none', { stroke: '#fff', 'stroke-width': 2, opacity: 0.7 }),
      words(sign, 60, 78, 50, '#6a4727', centred),
    ),
  plaque: (sign) =>
    dark(670, 260, rings(590, 130, GOLD), words(sign, 590, 164, 96, GOLD, { ...centred, opacity: 0.55 })),
  emblem(id) {
    const [, light, deep] = gradeOf(id);
    return picture(120, 120, [tones(light, deep)], oval(60, 60, 58, 58, 'url(#g)'), crown(30, 33, 5, '#fff'));
  },
  card(id) {
    const [, light, deep] = gradeOf(id);
    return picture(
      670,
      180,
      [tones(light, deep)],
      box(0, 0, 670, 180, 'url(#g)'),
      crown(360, 40, 14, '#fff', 0.3),
    );
  },
  name: (id) =>
    picture(
      200,
      56,
      [],
      words(`${gradeOf(id)[0]}权益`, 0, 44, 44, gradeOf(id)[3], { 'font-weight': 'bold' }),
    ),
  title: (id) => picture(226, 84, [], words(`${gradeOf(id)[0]}权益`, 113, 60, 52, gradeOf(id)[1], centred)),
  stage: (id) => dark(750, 375, rings(375, 330, gradeOf(id)[2])),
  // The oval has its middle on the lower edge at 200, so just its upper half shows, and the
  // crown's foot at 60 + 10 * 12 = 180 dips into it.
  podium(id) {
    const [, light, deep] = gradeOf(id);
    return picture(
      330,
      200,
      [tones(light, deep)],
      oval(165, 200, 150, 26, deep, { opacity: 0.35 }),
      crown(93, 60, 12, 'url(#g)'),
    );
  },
  overview: () =>
    dark(
      750,
      419,
      rings(375, 200, GOLD),
      crown(327, 70, 8, GOLD),
      words('Tavora订单权益', 375, 250, 60, GOLD, centred),
      words('早交款 · 享更高等级', 375, 316, 30, '#fff', { 'text-anchor': 'middle' }),
    ),
  // The attribute is put into the finished text, where replace changes the first "<svg " alone.
  // With it the card stretches to its frame instead of keeping its proportions.
  subsidyCard: () =>
    picture(
      750,
      400,
      [tones('#f9ebcf', '#e2bf85')],
      box(0, 0, 750, 400, '#fff'),
      box(0, 0, 750, 200, '#322b29'),
      round(30, 20, 690, 380, 22, 'url(#g)'),
      crown(500, 50, 15, '#fff', 0.25),
    ).replace('<svg ', '<svg preserveAspectRatio="none" '),
  subsidyHead: () =>
    picture(
      750,
      532,
      [],
      box(0, 0, 750, 532, '#000'),
      rings(375, 250, GOLD),
      words('装修还能赚补贴', 375, 240, 72, GOLD, centred),
      words('交款即计息 · 年化4.8%', 375, 316, 32, '#fff', { 'text-anchor': 'middle' }),
    ),
  // The amount follows from the yearly 4.8% in subsidyHead: 200000 * 0.048 * 30 / 365 = 789, so
  // both texts must change together. The two columns lie 167 to either side of the line at 375.
  subsidyExample: () =>
    picture(
      750,
      356,
      [night],
      round(40, 10, 670, 330, 18, 'url(#night)'),
      words('举个例子', 375, 76, 32, GOLD, centred),
      line('M375 130v150', '#6a5c4f', 2),
      ...[
        [208, '交款', '20万元'],
        [542, '30天可得补贴', '789元'],
      ].flatMap(([x, label, value]) => [
        words(String(label), Number(x), 172, 28, '#fff', { 'text-anchor': 'middle' }),
        words(String(value), Number(x), 252, 60, GOLD, centred),
      ]),
    ),
};

/**
 * An unknown name gives a medal with the word on it; checking own keys keeps inherited names out.
 */
export const rightsPicture = (name: string, word = '') =>
  (Object.hasOwn(drawings, name) ? drawings[name] : drawings.medal)(word);
