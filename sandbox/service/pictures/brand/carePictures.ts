/*
 * Draws the pictures about care during and after the work: cleaned rooms, air readings, a site
 * camera, stage ratings and keepsakes. Small helpers draw the repeated parts, and carePictures
 * maps picture names to functions that return a whole sheet. The readings, stars and percentages
 * are fixed in the code.
 */
import { scene } from '../scene';
import { box, line, oval, round, shape, tag, words } from '../svg';
import { card, INK, middle, ORANGE, PALE, SOFT, sheet, tick } from './layout';
import { person } from './people';

/**
 * Four curves join the points at top, right, bottom and left. Their control points lie 0.15 of the
 * size from the centre on both axes, 6.6 for a size of 44, which pulls the sides inwards.
 */
const sparkle = (x: number, y: number, size: number) =>
  shape(
    `M${x} ${y - size}q${size * 0.15} ${size * 0.85} ${size} ${size}q${-size * 0.85} ${size * 0.15} ${-size} ${size}q${-size * 0.15} ${-size * 0.85} ${-size} ${-size}q${size * 0.85} ${-size * 0.15} ${size} ${-size}z`,
    '#ffffff',
  );
const clean = (name: string) =>
  sheet(
    624,
    440,
    scene(name, { width: 624, height: 440 }),
    sparkle(140, 110, 44),
    sparkle(470, 80, 30),
    sparkle(520, 320, 38),
    sparkle(220, 300, 24),
  );
const star = (x: number, y: number, size: number, fill: string) => {
  const points = Array.from({ length: 10 }, (_, index) => {
    // Ten corners 36 degrees apart alternate between the full radius and 0.46 of it. Taking off a
    // quarter turn puts the first tip straight up: index 0 gives x, y - size.
    const [angle, radius] = [(index * Math.PI) / 5 - Math.PI / 2, index % 2 ? size * 0.46 : size];
    return `${(x + radius * Math.cos(angle)).toFixed(1)} ${(y + radius * Math.sin(angle)).toFixed(1)}`;
  });
  return shape(`M${points.join('L')}z`, fill);
};
/**
 * With 4 stars, indexes 0 to 3 are orange and the last is pale. The returned share is plain text
 * and isn't worked out from the stars. The card is 134 tall, so yourjoin2 steps y by 158 to leave
 * a gap of 24.
 */
const rating = (stage: string, stars: number, returned: string, y: number) =>
  [
    card(20, y, 650, 134),
    words(stage, 52, y + 58, 30, INK, { 'font-weight': 600 }),
    words(`质保金返还 ${returned}`, 52, y + 100, 24, SOFT),
    ...[0, 1, 2, 3, 4].map((index) => star(410 + index * 54, y + 68, 24, index < stars ? ORANGE : '#e8e0d2')),
  ].join('');

const air = () =>
  sheet(
    642,
    882,
    scene('nordic-living', { width: 642, height: 882 }),
    person('air', 190, 850, 560, { cloth: '#f08a2e' }),
    round(330, 360, 260, 330, 30, '#ffffff'),
    round(356, 390, 208, 130, 16, '#dff0d8'),
    words('0.03', 460, 468, 68, '#4b8a57', { ...middle, 'font-weight': 700 }),
    words('mg/m³', 460, 504, 26, '#4b8a57', middle),
    words('甲醛 · 达标', 460, 580, 34, INK, { ...middle, 'font-weight': 600 }),
    tick(460, 636, 26, '#6dac7a'),
  );
/**
 * The faint black box comes first, 10 to the right of the paper and 12 below it, and makes its
 * shadow. The stamp is drawn around 0, 0 so that it turns about its own middle before it's moved
 * into place.
 */
const airReport = () =>
  sheet(
    642,
    882,
    box(0, 0, 642, 882, '#c99a6a'),
    box(78, 92, 500, 710, '#000000', { opacity: 0.16 }),
    box(68, 80, 500, 710, '#fffdf8'),
    words('室内空气检测报告', 318, 170, 42, INK, {
      ...middle,
      'font-weight': 700,
    }),
    ...['客厅', '主卧', '次卧', '厨房'].map((space, index) => {
      // The reading alternates by row: index 0 gives 0.03 and index 1 gives 0.04.
      const y = 250 + index * 84;
      return (
        words(space, 110, y, 32, INK) +
        words(`0.0${3 + (index % 2)} mg/m³`, 250, y, 30, SOFT) +
        tick(510, y - 10, 20, '#6dac7a') +
        line(`M110 ${y + 30}H526`, '#efe6d8', 2)
      );
    }),
    tag(
      'g',
      { transform: 'translate(430 670) rotate(-14)' },
      box(-100, -44, 200, 88, 'none', { rx: 12, stroke: '#d0473c', 'stroke-width': 7 }),
      words('检测合格', 0, 16, 42, '#d0473c', { ...middle, 'font-weight': 700 }),
    ),
  );

/** What the owner gets and takes part in when the work is done. */
export const carePictures: Record<string, () => string> = {
  jia1: air,
  jia2: airReport,
  // clean draws at once, so it's wrapped to wait for the call; air and airReport take no arguments
  // and stand in the table as they are.
  baojie1: () => clean('modern-kitchen'),
  baojie2: () => clean('nordic-bath'),
  yourjoin1: () =>
    sheet(
      670,
      480,
      scene('site-building', { width: 670, height: 480 }),
      person('chief', 300, 440, 250, { helmet: '#f2c043', cloth: '#f08a2e' }),
      round(24, 24, 122, 44, 10, '#d0473c'),
      oval(48, 46, 8, 8, '#ffffff'),
      words('直播', 66, 55, 26, '#ffffff', { 'font-weight': 600 }),
      words('2号摄像头  14:32', 646, 54, 24, '#4a3a2a', { 'text-anchor': 'end' }),
      line('M30 130V100H60M640 130V100H610M30 420V450H60M640 420V450H610', '#ffffff', 7),
    ),
  yourjoin2: () =>
    sheet(
      750,
      686,
      box(0, 0, 750, 686, '#ffffff'),
      rating('水电阶段', 5, '100%', 20),
      rating('泥瓦阶段', 4, '80%', 178),
      rating('木作阶段', 5, '100%', 336),
      rating('油漆阶段', 3, '50%', 494),
    ),
  // 156, 110 is the centre of the sheet, so the frame tilts in place.
  yourjoin5: () =>
    sheet(
      312,
      220,
      box(0, 0, 312, 220, PALE),
      tag(
        'g',
        { transform: 'rotate(-5 156 110)' },
        round(50, 34, 214, 156, 8, '#a8645a'),
        round(62, 44, 190, 136, 4, '#fffdf8'),
        scene('cream-living', { x: 74, y: 56, width: 166, height: 90 }),
        words('我们的家', 156, 170, 18, INK, middle),
      ),
    ),
  yourjoin6: () =>
    sheet(
      312,
      220,
      box(0, 0, 312, 220, '#dfe8ea'),
      tag(
        'g',
        { transform: 'rotate(4 156 110)' },
        box(94, 20, 130, 180, '#3f5670'),
        words('生活人物', 159, 52, 24, '#ffe3b3', { ...middle, 'font-weight': 700 }),
        person('new', 159, 196, 132),
      ),
    ),
};
