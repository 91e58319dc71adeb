/*
 * Draws the parts of the family account's introduction, each as a picture of its own, 750 wide.
 * The name selects the part, and an unknown name gives the title.
 */
import { face } from './faces';
import { box, gradient, oval, picture, round, tag, words } from './svg';

const centred = { 'text-anchor': 'middle' };
const bold = { 'font-weight': 'bold' };

const benefits = [
  ['选', '一起挑方案', '家人都能查看和修改设计'],
  ['看', '一起看进度', '工地播报全家同步收到'],
  ['管', '一起管订单', '付款、验收、报修都能代办'],
];

/**
 * Embedding each face as an image keeps its gradient id "ground" apart from the same id in the
 * other faces. Encoding is needed because a bare # would end the data address. The circle of 58 is
 * half the image size.
 */
const portrait = (name: string, index: number) =>
  tag('image', {
    href: `data:image/svg+xml,${encodeURIComponent(face(name))}`,
    x: 65 + index * 126,
    y: 30 + (index % 2) * 24,
    width: 116,
    height: 116,
    style: 'clip-path:circle(58px)',
  });

const drawings: Record<string, () => string> = {
  background: () =>
    picture(
      750,
      1624,
      [gradient('g', 'down', [0, '#ffab4a'], [1, '#ff7a2e'])],
      box(0, 0, 750, 1624, 'url(#g)'),
      oval(690, 150, 220, 220, '#fff', { opacity: 0.12 }),
      oval(20, 1150, 280, 280, '#fff', { opacity: 0.08 }),
    ),
  title: () =>
    picture(
      750,
      220,
      [],
      words('组建家庭账号', 375, 96, 72, '#fff', { ...centred, ...bold }),
      words('装修是全家人的事', 375, 166, 32, '#fff', centred),
    ),
  // The rows are 165 apart, so the third circle is centred at y = 445 and ends at 497, inside the
  // card that ends at 550.
  description: () =>
    picture(
      750,
      560,
      [],
      round(60, 10, 630, 540, 28, '#fff'),
      ...benefits.flatMap(([sign, title, line], row) => [
        oval(160, 115 + row * 165, 52, 52, '#fff1df'),
        words(sign, 160, 132 + row * 165, 46, '#ed7100', { ...centred, ...bold }),
        words(title, 244, 106 + row * 165, 36, '#404040', bold),
        words(line, 244, 152 + row * 165, 27, '#919191'),
      ]),
    ),
  // map hands portrait the index as well: five faces start at x = 65 to 569, leaving 65 units free
  // on either side, and every second one sits 24 lower.
  footer: () =>
    picture(
      750,
      260,
      [],
      ...['grandfather', 'owner', 'girl', 'family', 'grandmother'].map(portrait),
      words('全家一起见证家的诞生', 375, 232, 30, '#fff', centred),
    ),
};

/** The introduction of the family account. */
export const familyPicture = (name: string) =>
  (Object.hasOwn(drawings, name) ? drawings[name] : drawings.title)();
