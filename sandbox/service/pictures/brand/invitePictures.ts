/*
 * Draws the pictures for inviting friends and for the welcome gift. Small helpers return pieces of
 * SVG, such as coins, packets and confetti, and the festive background and the prize card put them
 * into whole pictures. Pictures meant to fill a changing height pass through one more step that
 * edits the finished svg tag. The pieces hold no gradients, so they fit into any picture, while
 * the festive background brings its own.
 */
import { at, box, chance, gradient, line, oval, picture, round, shape, tag, words } from '../svg';
import { CREAM, INK, middle, PALE, SOFT } from './layout';

const RED = '#f0483c';
const DARK_RED = '#c92a26';
const GOLD = '#ffd65a';
const bold = { ...middle, 'font-weight': 800 };

/** The client stretches these to the phone's height. */
const stretched = (svg: string) => svg.replace('<svg ', '<svg preserveAspectRatio="none" ');

/**
 * The size is the radius. Text is placed by its baseline, so the sign is lowered by 0.42 of the
 * radius to look centred: with size 20 it is 24 high and its baseline lies 8.4 under the middle.
 */
const coin = (x: number, y: number, size: number) =>
  oval(x, y, size, size, GOLD) + words('¥', x, y + size * 0.42, size * 1.2, '#d98a1c', bold);

/**
 * SVG applies the transforms from right to left, so the packet is scaled and turned around its own
 * middle before it is moved. Another order would swing it around the picture's corner.
 */
const packet = (x: number, y: number, scale = 1, turn = 0) =>
  tag(
    'g',
    { transform: `translate(${x} ${y}) rotate(${turn}) scale(${scale})` },
    round(-50, -64, 100, 128, 12, RED),
    shape('M-50 -52q0 -12 12 -12h76q12 0 12 12v26q-50 34 -100 0z', DARK_RED),
    coin(0, -8, 18),
  );

const gift = (x: number, y: number) =>
  at(
    x,
    y,
    round(-54, -20, 108, 84, 6, '#fc9552'),
    round(-64, -44, 128, 32, 6, '#ed7100'),
    box(-9, -44, 18, 108, GOLD),
    line('M0 -46c-50 2 -46 -50 0 0c46 -50 50 2 0 0', GOLD, 8),
  );

/**
 * The count may be a fraction, because Array.from cuts the length down to a whole number: a height
 * of 300 gives 300 / 16 = 18.75, so 18 pieces.
 */
function confetti(width: number, height: number, count: number) {
  // The source is made anew from the same name on each call instead of being shared, so one
  // picture's confetti does not depend on which pictures were drawn before it.
  const random = chance('confetti');
  return Array.from({ length: count }, (_, index) => {
    // Each piece takes its numbers in the order x, y, turn. Another draw in between would shift
    // the places of all the pieces after it.
    const [x, y] = [random() * width, random() * height];
    return box(x, y, 16, 7, [GOLD, '#ffffff', '#ffb59a'][index % 3], {
      opacity: 0.7,
      transform: `rotate(${Math.round(random() * 180)} ${Math.round(x)} ${Math.round(y)})`,
    });
  }).join('');
}

/**
 * The confetti comes before the parts, so it stays behind words and packets. Its count follows the
 * height, which keeps it about equally dense in short and tall pictures.
 */
const festive = (height: number, ...parts: string[]) =>
  picture(
    750,
    height,
    [gradient('festive', 'down', [0, '#fc9552'], [1, '#ff6a42'])],
    box(0, 0, 750, height, 'url(#festive)'),
    confetti(750, height, height / 16),
    ...parts,
  );

/**
 * The art is laid on the circle as it is, without being moved, so the caller must already have
 * placed it around 165 182.
 */
const prizeCard = (who: string, art: string, prize: string, note: string) =>
  picture(
    330,
    400,
    [],
    round(0, 0, 330, 400, 20, '#fff4e8'),
    words(who, 165, 60, 30, INK, bold),
    oval(165, 182, 92, 92, PALE),
    art,
    words(prize, 165, 324, 34, '#ed5a00', bold),
    words(note, 165, 366, 22, SOFT, middle),
  );

const coupons = [
  ['红包券', '装修直接抵扣'],
  ['折扣券', '软装尊享9折'],
  ['免单券', '全屋保洁免单'],
  ['换购券', '艺术画超值换'],
];

const welfareHeader = () =>
  festive(
    300,
    packet(96, 250, 0.8, -16),
    packet(660, 244, 0.9, 14),
    words('新人大礼包', 375, 200, 70, '#ffffff', bold),
    words('各类福利免费领 · 100%中奖', 375, 256, 28, CREAM, middle),
  );

export const invitePictures = {
  invite_reward_title_image: () =>
    festive(
      456,
      packet(84, 370, 1, -16),
      packet(670, 360, 1.1, 14),
      coin(160, 420, 20),
      words('邀好友 拆红包', 375, 262, 76, '#ffffff', bold),
      round(165, 298, 420, 60, 30, GOLD),
      words('每邀一位，最高得10000元', 375, 339, 29, DARK_RED, bold),
    ),
  invite_reward_you_can_get: () =>
    prizeCard('你可获得', packet(165, 182), '3次现金红包', '最低3000元，多邀多得'),
  invite_reward_friends_can_get: () =>
    prizeCard('好友可获得', gift(165, 184), '新人大礼包', '注册即领，100%中奖'),
  invite_reward_hb_bg: () => stretched(festive(1500)),
  // The same words are drawn twice. The dark ones lie 3 to the right and 5 lower and must come
  // first, so that they show as a shadow under the gold ones.
  invite_reward_title: () =>
    picture(
      600,
      270,
      [],
      words('好友下单啦', 300, 100, 54, CREAM, bold),
      words('现金红包等你拆', 303, 200, 80, DARK_RED, bold),
      words('现金红包等你拆', 300, 195, 80, GOLD, bold),
    ),
  // The red body is 1160 high in a picture of 1100, so its lower rounded corners fall outside and
  // the sides run straight to the bottom edge.
  invite_reward_rectangle_slices: () =>
    stretched(
      picture(
        750,
        1100,
        [],
        round(40, 0, 670, 1160, 36, RED),
        shape('M40 36q0 -36 36 -36h598q36 0 36 36v304q-335 200 -670 0z', '#e0362f'),
        line('M42 340q333 200 666 0', GOLD, 5),
      ),
    ),
  invite_reward_hb_up_slices: () =>
    stretched(picture(750, 1000, [], shape('M40 140L150 0h450l110 140v860H40z', DARK_RED))),
  invite_reward_price_card_slices: () =>
    stretched(
      picture(
        590,
        520,
        [],
        round(0, 0, 590, 520, 24, CREAM),
        box(16, 16, 558, 488, 'none', { rx: 14, stroke: GOLD, 'stroke-width': 4 }),
        words('恭喜获得现金红包', 295, 72, 28, SOFT, middle),
      ),
    ),
  // Both strips of confetti are 110 wide, one at the left edge and one moved to 640, where it ends
  // at exactly 750. The middle stays free.
  invite_reward_and_flower: () =>
    picture(
      750,
      400,
      [],
      coin(58, 150, 26),
      coin(700, 110, 22),
      coin(690, 280, 16),
      coin(36, 260, 14),
      confetti(110, 400, 8),
      at(640, 0, confetti(110, 400, 8)),
    ),
  toc_welfare_header_no_icon: welfareHeader,
  'toc_welfare_header_no_icon@3x': welfareHeader,
  // Coupons fill two columns, row by row: index 3 lands at x 30 + 315 = 345 and y 106 + 202 = 308.
  // The small ovals have the card's colour, so they look like notches at the ends of the dashed
  // line. Another card colour has to be changed there too.
  toc_welfare_prizes: () =>
    picture(
      670,
      520,
      [],
      round(0, 0, 670, 520, 20, '#fff4e8'),
      words('大礼包里有什么', 335, 70, 34, INK, bold),
      ...coupons.map(([name, note], index) =>
        at(
          30 + (index % 2) * 315,
          106 + Math.floor(index / 2) * 202,
          round(0, 0, 295, 182, 14, [RED, '#ed7100', '#f5a623', '#b3a184'][index]),
          oval(0, 110, 12, 12, '#fff4e8'),
          oval(295, 110, 12, 12, '#fff4e8'),
          line('M24 110h247', '#ffffff', 2, { 'stroke-dasharray': '4 10' }),
          words(name, 147, 74, 48, '#ffffff', bold),
          words(note, 147, 155, 26, '#ffffff', middle),
        ),
      ),
    ),
};
