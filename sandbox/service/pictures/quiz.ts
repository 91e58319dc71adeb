/*
 * Draws the pictures of the quiz in two groups. Those that depend on the questions and roles go
 * through quizPicture, which looks a name up as a role, then as an answer id, and otherwise draws
 * a room. The fixed ones, the start page and the buttons, are functions without arguments in
 * quizPictures, so nothing is drawn until one is called.
 */
import { questions, type Role, roles } from '../quiz/questions';
import { CREAM, DEEP, INK, lines, middle, ORANGE, PALE, SOFT, WIDTH } from './brand/layout';
import { person } from './brand/people';
import { room } from './rooms';
import { scene } from './scene';
import { at, box, gradient, oval, picture, round, shape, tone, words } from './svg';

const bold = { ...middle, 'font-weight': 700 };

/**
 * The origin is the middle of the lower edge; the crown is 84 wide and rises 60 above it.
 */
const crown = (x: number, y: number) =>
  at(x, y, shape('M-34 0l-8 -46 24 18 18 -32 18 32 24 -18 -8 46z', '#ffc83d'), oval(0, -16, 6, 6, '#e2573c'));

/**
 * The scene gets the upper 340 of 420 and the caption a band of 80 below, so the scene is cut to
 * 420 by 340 and not covered.
 */
function answerPicture(name: string, caption: string): string {
  const size = 420;
  return picture(
    size,
    size,
    [],
    scene(name, { width: size, height: size - 80 }),
    box(0, size - 80, size, 80, PALE),
    words(caption, size / 2, size - 26, 38, INK, middle),
  );
}

/**
 * The rank must be a whole number from 0 to 5, because repeat throws on a negative count: 2 gives
 * ★★☆☆☆. The crown has its own fixed place, so it must move along when the person's position or
 * size changes.
 */
function resultPicture(role: Role): string {
  const { name, trait, text, color, rank } = roles[role];
  return picture(
    WIDTH,
    1240,
    [],
    box(0, 0, WIDTH, 1240, tone(color, 0.78)),
    round(36, 30, 678, 1180, 40, '#ffffff'),
    words('我在家里的角色是', 375, 130, 32, SOFT, middle),
    words(name, 375, 240, 88, color, bold),
    round(195, 280, 360, 60, 30, color),
    words(trait, 375, 320, 28, '#ffffff', middle),
    oval(375, 620, 230, 230, tone(color, 0.85)),
    person(role, 375, 830, 380, { cloth: color }),
    crown(375, 462),
    words(`家庭地位  ${'★'.repeat(rank)}${'☆'.repeat(5 - rank)}`, 375, 930, 38, color, bold),
    lines(text, 375, 1010, 32, INK, { anchor: 'middle' }),
    words('Kelvra · 家庭地位大比拼', 375, 1160, 24, SOFT, middle),
  );
}

/** An answer by its id, or a result by its role. */
export function quizPicture(name: string): string {
  // Own keys only, so an inherited name such as "toString" does not pass for a role. Roles are
  // tried before answer ids.
  if (Object.hasOwn(roles, name)) return resultPicture(name as Role);
  const answer = questions.flatMap(({ answers }) => answers).find(({ answerId }) => `${answerId}` === name);
  return answer ? answerPicture(answer.scene, answer.caption) : room(name);
}

/**
 * A step reaches down to 1110, which is 10 past the upper edge of the floor at 1100, so no gap
 * shows between them: a top of 960 gives a height of 150.
 */
const step = (place: number, x: number, top: number, fill: string) =>
  round(x - 100, top, 200, 1110 - top, 14, fill) + words(`${place}`, x, top + 78, 68, '#ffffff', bold);

/**
 * The persons are placed at the same x and top as their steps, so change both together. Floor,
 * steps, persons and crown are painted in this order, each over the one before.
 */
const start = () =>
  picture(
    WIDTH,
    1500,
    [gradient('sky', 'down', [0, '#ffd998'], [0.7, CREAM])],
    box(0, 0, WIDTH, 1500, 'url(#sky)'),
    oval(375, 840, 340, 340, '#ffffff', { opacity: 0.5 }),
    words('家庭地位', 375, 250, 104, INK, bold),
    words('大比拼', 375, 380, 120, DEEP, bold),
    words('4道题，测出你在家里排第几', 375, 456, 32, SOFT, middle),
    box(0, 1100, WIDTH, 400, PALE),
    step(2, 170, 960, '#f5b968'),
    step(3, 580, 1000, '#f7c98a'),
    step(1, 375, 890, ORANGE),
    person('second', 170, 960, 290, { cloth: roles.blue.color }),
    person('third', 580, 1000, 210, { cloth: roles.green.color }),
    person('winner', 375, 890, 310, { cloth: roles.red.color }),
    crown(375, 588),
  );

/**
 * The same shape lies 8 lower in another tone and shows as an edge under the button, hence a
 * picture height of 96 + 8 = 104.
 */
const button =
  (caption: string, width: number, fill: string, ink = '#ffffff') =>
  () =>
    picture(
      width,
      104,
      [],
      round(0, 8, width, 96, 48, tone(fill, -0.14)),
      round(0, 0, width, 96, 48, fill),
      words(caption, width / 2, 61, 36, ink, bold),
    );

const DISABLED = '#d9d4cd';

export const quizPictures = {
  quiz_start: start,
  quiz_begin: button('开始测试', 480, DEEP),
  quiz_previous: button('上一题', 280, PALE, DEEP),
  quiz_next: button('下一题', 280, ORANGE),
  quiz_next_disabled: button('下一题', 280, DISABLED),
  quiz_next_large: button('下一题', 480, ORANGE),
  quiz_next_large_disabled: button('下一题', 480, DISABLED),
  quiz_submit: button('提交', 280, ORANGE),
  quiz_submit_disabled: button('提交', 280, DISABLED),
};
