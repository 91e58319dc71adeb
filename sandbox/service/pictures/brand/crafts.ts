/*
 * Draws single steps of building work as SVG pictures of one fixed size. A name such as "tile-2"
 * is split into a kind and a number, which choose one function from a table; that function joins
 * strings from small helpers for tiles, planks, pipes and tools. The helpers keep no state, and
 * later strings paint over earlier ones, so the order of the parts decides what is visible.
 * Drawings refer to the plaster and screed gradients by id and rely on the final wrapping step to
 * define them.
 */
import { at, box, gradient, line, oval, picture, round, shape, tag, tone, words } from '../svg';

/**
 * The canvas size is also written as plain 720 and 600 inside many paths, such as the floor line
 * of the bare wall. Changing these constants alone would move the boxes but leave those paths
 * where they are.
 */
const WIDTH = 720;
const HEIGHT = 600;
/**
 * This red and the blue below serve both the water pipes and the power lines, so a new value
 * changes both kinds of drawing.
 */
const RED = '#d9523b';
const BLUE = '#3f86c0';
const STEEL = '#9aa5ab';

/**
 * Calls draw with 0 up to count - 1 and joins the results without a separator. A count of 0 gives
 * an empty string, and draw may return an empty string to leave a place blank, as the planks do.
 */
const rows = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

/** Bare wall over a screed floor. */
const site = (...parts: string[]) =>
  [
    box(0, 0, WIDTH, 470, 'url(#plaster)'),
    box(0, 470, WIDTH, 130, 'url(#screed)'),
    line('M0 470H720', '#a59a88', 3),
    ...parts,
  ].join('');

/**
 * Paints the whole area in the joint colour first and lays the tiles on top, so the joints are
 * simply what stays uncovered. Both counts are rounded up so that cut tiles fill the right and
 * bottom edges: 720 by 600 with size 240 gives 3 columns and 3 rows, the last row being half
 * tiles.
 */
const tiles = (x: number, y: number, width: number, height: number, size: number, color = '#e9e4da') =>
  tag(
    'g',
    {},
    box(x, y, width, height, '#b9b1a4'),
    rows(Math.ceil(width / size) * Math.ceil(height / size), (index) => {
      // Has to match the column count used for the number of tiles above, or the last row would be
      // short or run over.
      const columns = Math.ceil(width / size);
      // Index 4 in a grid of 3 columns is column 1, row 1. The 3 added on each side of a tile
      // makes a joint of 6 between neighbours.
      const [left, top] = [x + (index % columns) * size + 3, y + Math.floor(index / columns) * size + 3];
      // Cuts tiles at the edge of the area. With width 720 and size 200 the fourth column starts
      // at 603, so its tiles are 117 wide instead of 194. What remains for a cut tile must be more
      // than 3, the inset, or its size would drop to zero or below.
      const [wide, high] = [Math.min(size - 6, x + width - left), Math.min(size - 6, y + height - top)];
      // The tone amount cycles through 0, 0.10, 0.20, 0.05 and 0.15 by index, which varies the
      // tiles without chance, so the same call gives the same floor. The white stroke is a faint
      // reflection that scales with cut tiles.
      return (
        box(left, top, wide, high, tone(color, ((index * 7) % 5) * 0.05)) +
        line(`M${left + 10} ${top + high - 14}L${left + wide * 0.5} ${top + 12}`, '#ffffff', 3, {
          opacity: 0.35,
        })
      );
    }),
  );

/**
 * Lays rows of boards with staggered joints. Even rows hold three full boards; odd rows are
 * shifted by half a board and hold a half, two full ones and another half. Four places are
 * therefore tried in each row, and the one that even rows don't need comes out empty.
 */
const planks = (x: number, y: number, width: number, count: number, high = 52) =>
  rows(count, (row) =>
    rows(4, (index) => {
      // A full board is a third of the width, so 240 on the 720 canvas.
      const long = width / 3;
      // In odd rows the first board would start half a length before the area; the maximum cuts it
      // at x.
      const left = Math.max(x, x + (index - (row % 2 ? 0.5 : 0)) * long);
      // The minimum cuts the last board of odd rows. For width 720 the odd row runs 0 to 120, 120
      // to 360, 360 to 600 and 600 to 720.
      const right = Math.min(x + width, x + (index + (row % 2 ? 0.5 : 1)) * long);
      // In even rows the fourth place starts exactly at the right edge and has no width left.
      // Without this exit its box would get a width of -2.
      if (right <= left) return '';
      // Colours follow each other within a row, and each new row starts three further on: row 0
      // begins with colour 0, row 1 with 3, row 2 with 2.
      const color = ['#c99a68', '#d2a676', '#bf8f5d', '#cda06e'][(row * 3 + index) % 4];
      // The 2 taken off width and height leave a thin joint in which the background shows. The
      // grain line covers half the board's length, so it also fits the half boards.
      return (
        box(left, y + row * high, right - left - 2, high - 2, color) +
        line(`M${left + 14} ${y + row * high + high * 0.4}h${(right - left) * 0.5}`, tone(color, -0.12), 2)
      );
    }),
  );

/** A measure between two points on one line. */
const span = (x: number, y: number, width: number, label: string) =>
  line(`M${x} ${y - 12}v24M${x + width} ${y - 12}v24M${x} ${y}h${width}`, '#4a3a2a', 3) +
  round(x + width / 2 - 52, y - 46, 104, 34, 8, '#4a3a2a') +
  words(label, x + width / 2, y - 21, 24, '#ffffff', { 'text-anchor': 'middle' });

/**
 * The given point is the middle of the roll's height and close to the middle of its width. The
 * wire frame is painted first, so the roll hides its start at 60 and the handle covers its end at
 * 34, 86. A strip along the top of the roll in another tone makes it look round.
 */
const roller = (x: number, y: number, color: string) =>
  at(
    x,
    y,
    line('M60 0h34v46h-60v40', '#6d6f70', 9),
    round(26, 80, 18, 120, 9, '#e0702c'),
    round(-70, -26, 132, 52, 14, color),
    round(-70, -26, 132, 18, 9, tone(color, 0.25)),
  );

/**
 * Here x is the middle of the clips and y the top of the first one, so passing the x of an upright
 * pipe centres them on it. They must come after the pipe to lie over it. With y 110 and step 90,
 * three clips start at 110, 200 and 290.
 */
const clips = (x: number, y: number, count: number, step: number) =>
  rows(count, (index) => round(x - 17, y + index * step, 34, 16, 5, '#f4f2ee'));

/**
 * Strokes one path three times, from wide to narrow: a rim, the body and a highlight. Width 20
 * gives strokes of 23, 20 and 4, so the rim shows 1.5 on either side. In another order the wider
 * strokes would hide the narrower ones.
 */
const pipe = (path: string, color: string, width = 20) =>
  line(path, tone(color, -0.2), width + 3, { 'stroke-linejoin': 'round' }) +
  line(path, color, width, { 'stroke-linejoin': 'round' }) +
  line(path, tone(color, 0.45), width * 0.2, { 'stroke-linejoin': 'round' });

/**
 * The faint black box is shifted by 4 and 6 and painted first, so it shows only as a shadow at the
 * right and bottom edges.
 */
const board = (x: number, y: number, width: number, height: number) =>
  box(x + 4, y + 6, width, height, '#000000', { opacity: 0.1 }) +
  box(x, y, width, height, '#f1eee6', { stroke: '#d3ccbd', 'stroke-width': 3 });

/**
 * The keys are the kinds used in picture names, and the place in each list is the number, counted
 * from 1. Add new drawings at the end of a list, since one put in the middle renumbers those after
 * it. A key can't contain a hyphen, because the name is split there, and a list can't be empty.
 * Entries are functions, so only the requested drawing is built.
 */
const drawings: Record<string, (() => string)[]> = {
  water: [
    () =>
      site(
        box(248, 60, 84, 340, '#cfc5b4'),
        box(388, 60, 84, 340, '#cfc5b4'),
        pipe('M290 30V370h-50', RED),
        pipe('M430 30V370h50', BLUE),
        clips(290, 110, 3, 90),
        clips(430, 110, 3, 90),
        oval(236, 370, 22, 22, '#d7b15a'),
        oval(484, 370, 22, 22, '#d7b15a'),
        span(290, 440, 140, '15cm'),
      ),
    () =>
      site(
        pipe('M0 330H230v-90h260v90H720', BLUE, 26),
        pipe('M360 240v-30', STEEL, 20),
        oval(360, 140, 96, 96, '#d0473c'),
        oval(360, 140, 82, 82, '#ffffff'),
        rows(9, (index) => {
          // Nine marks run from 0.8 to 2.2 times pi. As y points down, that starts at the lower
          // left, passes the top at index 4 (1.5 times pi) and ends at the lower right, leaving
          // the bottom of the dial open for the pressure text.
          const angle = Math.PI * (0.8 + index * 0.175);
          // Each mark runs from radius 62 to 74 around the dial's centre, inside the white face of
          // radius 82. The top mark goes from y 78 to y 66.
          return line(
            `M${360 + 62 * Math.cos(angle)} ${140 + 62 * Math.sin(angle)}L${360 + 74 * Math.cos(angle)} ${140 + 74 * Math.sin(angle)}`,
            '#4a3a2a',
            4,
          );
        }),
        line('M360 140L404 96', RED, 7),
        oval(360, 140, 9, 9, '#4a3a2a'),
        words('0.8 MPa', 360, 186, 24, '#4a3a2a', { 'text-anchor': 'middle', 'font-weight': 700 }),
        at(
          120,
          560,
          round(-70, -110, 190, 100, 12, '#e98a2b'),
          round(-50, -130, 150, 30, 8, '#4d5558'),
          line('M100 -120l90 -80', '#4d5558', 12),
        ),
      ),
    () =>
      [
        shape('M0 0H720L600 190H120z', '#ded6c8'),
        box(120, 190, 480, 270, 'url(#plaster)'),
        shape('M0 0L120 190V460L0 600z', '#cfc6b6'),
        shape('M720 0L600 190V460L720 600z', '#d6cdbd'),
        shape('M120 460H600L720 600H0z', 'url(#screed)'),
        pipe('M210 10L270 186V330', RED, 16),
        pipe('M300 10L330 186V330', BLUE, 16),
        pipe('M470 10L440 186', BLUE, 16),
        rows(3, (index) => line(`M${196 + index * 18} ${44 + index * 48}h${120 - index * 16}`, '#8a8d8c', 6)),
        oval(270, 338, 13, 13, '#d7b15a'),
        oval(330, 338, 13, 13, '#d7b15a'),
      ].join(''),
  ],
  power: [
    () =>
      site(
        box(190, 0, 46, 470, '#c9bfae'),
        box(480, 0, 46, 470, '#c9bfae'),
        pipe('M213 0V470', RED, 24),
        pipe('M503 0V470', BLUE, 24),
        pipe('M0 320H720', BLUE, 20),
        round(166, 296, 94, 48, 8, '#d4d9dc'),
        rows(7, (index) => line(`M${174 + index * 13} 298l8 44`, '#aeb6ba', 3)),
        span(213, 120, 290, '30cm'),
      ),
    () =>
      site(
        round(210, 150, 300, 220, 16, '#e6e2da'),
        round(232, 172, 256, 176, 10, '#8d948f'),
        pipe('M360 0v160', RED, 60),
        ...[RED, BLUE, '#5b9a56', '#e3b454'].map((color, index) =>
          line(`M${336 + index * 16} 160c0 60 ${-70 + index * 46} 60 ${-80 + index * 54} 130`, color, 12),
        ),
        ...[RED, BLUE, '#5b9a56', '#e3b454'].map((_, index) =>
          line(`M${256 + index * 70} 290v22`, '#c98f4a', 6),
        ),
      ),
    () =>
      site(
        line('M0 250H720', '#ff4d3d', 4, { opacity: 0.8 }),
        rows(4, (index) => {
          // Frames are 128 wide and 150 apart, which leaves gaps of 22 where the level line shows.
          // They reach from y 186 to 314, so their middle lies on that line at 250.
          const x = 74 + index * 150;
          // Odd places get a switch with a split plate, even ones a socket with four slots. The
          // brackets around the choice matter: without them the joined frames would become the
          // condition, and a string that isn't empty always picks the first branch.
          return (
            round(x, 186, 128, 128, 12, '#fbfaf7') +
            round(x + 10, 196, 108, 108, 8, '#ffffff') +
            (index % 2
              ? round(x + 30, 214, 68, 72, 6, '#f0eee8') + line(`M${x + 64} 214v72`, '#d9d5cb', 3)
              : line(
                  `M${x + 44} 226l10 18M${x + 84} 226l-10 18M${x + 50} 270v18M${x + 78} 270v18`,
                  '#6d6f70',
                  7,
                ))
          );
        }),
        at(600, 540, round(-60, -70, 110, 60, 10, '#f2c043'), oval(-4, -40, 16, 16, '#3b3e43')),
      ),
    () =>
      [
        box(0, 0, WIDTH, HEIGHT, '#c99a6a'),
        tag(
          'g',
          { transform: 'rotate(-4 360 300)' },
          box(86, 66, 560, 470, '#000000', { opacity: 0.15 }),
          box(76, 56, 560, 470, '#fffdf8'),
          line('M120 100H590V470H120zM330 100V250M330 330V470M120 280H330M420 100V240H590', '#4b5258', 9),
          line('M150 130H300V250M300 420H560V270M460 130V210', RED, 5),
          line('M150 440H300V310M360 130V300H560', BLUE, 5),
          ...[
            [150, 130],
            [560, 270],
            [460, 210],
          ].map(([x, y]) => oval(x, y, 10, 10, RED)),
          words('管线竣工图', 470, 510, 26, '#4a3a2a', { 'font-weight': 600 }),
        ),
      ].join(''),
  ],
  proof: [
    () =>
      [
        shape('M0 0H360V380L0 600z', '#5f9fc4'),
        shape('M720 0H360V380L720 600z', '#6fabcc'),
        shape('M0 600L360 380L720 600z', '#8bbdd8'),
        shape('M0 600L360 380L720 600L720 560Q400 350 360 330Q320 350 0 560z', '#4d8db4'),
        rows(16, (index) =>
          line(`M${300 + index * 8} ${0}V${370 + Math.abs(8 - index) * 4}`, '#d9ecf5', 2, { opacity: 0.6 }),
        ),
        rows(20, (index) => line(`M300 ${index * 20}h120`, '#d9ecf5', 2, { opacity: 0.6 })),
        pipe('M560 600V470', '#f3f1ec', 46),
      ].join(''),
    () =>
      site(
        shape('M0 140H470q-14 40 10 70t-8 80 6 90v90H0z', '#4f97c2'),
        shape('M0 470H720V600H0z', '#5fa3cb'),
        line('M0 140H720', '#4a3a2a', 3, { 'stroke-dasharray': '14 10' }),
        round(580, 92, 110, 38, 8, '#4a3a2a'),
        words('1.8 m', 635, 119, 25, '#ffffff', { 'text-anchor': 'middle' }),
        roller(500, 250, '#7fbadb'),
      ),
    () =>
      [
        box(0, 0, WIDTH, 270, '#5f9fc4'),
        line('M360 0V270', '#4d8db4', 5),
        shape('M0 270H720V600H0z', '#a9d8ea'),
        rows(7, (index) =>
          line(`M${40 + index * 96} ${330 + (index % 3) * 76}q28 -12 56 0t56 0`, '#ffffff', 6, {
            opacity: 0.7,
          }),
        ),
        shape('M0 270H720v22H0z', '#d6eef6'),
        oval(360, 160, 84, 84, '#ffffff'),
        oval(360, 160, 84, 84, 'none', { stroke: '#f3a040', 'stroke-width': 12 }),
        words('48h', 360, 178, 50, '#4a3a2a', { 'text-anchor': 'middle', 'font-weight': 700 }),
      ].join(''),
  ],
  tile: [
    () =>
      [
        tiles(0, 0, WIDTH, HEIGHT, 240),
        ...[240, 480].flatMap((x) =>
          [240, 480].map((y) => line(`M${x - 26} ${y}h52M${x} ${y - 26}v52`, '#e0702c', 9)),
        ),
        ...[120, 360, 600].map((x) => round(x - 20, 226, 40, 28, 6, '#f2c043')),
        at(
          300,
          380,
          tag(
            'g',
            { transform: 'rotate(-8)' },
            round(0, 0, 330, 56, 10, '#f2c043'),
            round(120, 12, 90, 32, 14, '#d9f0c2'),
            oval(166, 28, 14, 11, '#8fc25a'),
          ),
        ),
      ].join(''),
    () =>
      [
        box(0, 0, WIDTH, HEIGHT, '#d8cfbf'),
        shape('M360 40L60 130V560L360 600z', '#f2eee6'),
        shape('M360 40L660 130V560L360 600z', '#dcd5c8'),
        line(
          'M360 230L60 290M360 420L60 440M360 230L660 290M360 420L660 440M210 84V582M510 84V582',
          '#b9b1a4',
          4,
        ),
        line('M360 40V600', '#ffffff', 7),
        oval(360, 300, 70, 70, 'none', { stroke: '#f3a040', 'stroke-width': 8 }),
        round(420, 176, 96, 46, 10, '#f3a040'),
        words('45°', 468, 210, 32, '#ffffff', { 'text-anchor': 'middle', 'font-weight': 700 }),
      ].join(''),
    () =>
      [
        tiles(0, 0, WIDTH, HEIGHT, 180, '#dfe3e0'),
        ...[48, 78, 108].map((size) =>
          oval(300, 330, size, size, 'none', { stroke: '#f3a040', 'stroke-width': 6, opacity: 0.75 }),
        ),
        tag(
          'g',
          { transform: 'rotate(40 300 330)' },
          round(292, 20, 18, 290, 9, '#b98a5a'),
          oval(301, 318, 30, 26, '#4d5558'),
        ),
      ].join(''),
    () =>
      [
        tiles(0, 0, WIDTH, HEIGHT, 150, '#d5d9d3'),
        shape('M150 150H570L430 270H290z', '#e4e7e2'),
        shape('M570 150V450L430 330V270z', '#cdd2cb'),
        shape('M570 450H150L290 330H430z', '#c4cac2'),
        shape('M150 450V150L290 270V330z', '#d8dcd6'),
        line(
          'M150 150H570V450H150zM150 150l140 120M570 150l-140 120M570 450l-140 -120M150 450l140 -120',
          '#a8ada5',
          4,
        ),
        round(290, 246, 140, 108, 8, '#aab2b6'),
        rows(5, (index) => line(`M306 ${268 + index * 16}h108`, '#6d7478', 5)),
      ].join(''),
    () =>
      [
        tiles(0, 0, WIDTH, HEIGHT, 200, '#e6dfd2'),
        shape('M0 190L720 90V600H0z', '#f0a24a', { opacity: 0.9 }),
        ...[0, 1, 2].flatMap((row) =>
          [0, 1].map((column) =>
            tag(
              'g',
              { transform: `translate(${90 + column * 330} ${290 + row * 120 - column * 46}) rotate(-8)` },
              words('Kelvra 成品保护', 0, 0, 34, '#fff3dd', { 'font-weight': 700 }),
            ),
          ),
        ),
      ].join(''),
  ],
  ceiling: [
    () =>
      [
        box(0, 0, WIDTH, HEIGHT, '#d8d0c2'),
        rows(4, (index) => line(`M${90 + index * 180} 0V190`, '#7d868b', 7)),
        rows(4, (index) => line(`M${90 + index * 180} 176v30`, '#e98a2b', 16)),
        rows(
          3,
          (index) =>
            box(0, 196 + index * 120, WIDTH, 30, STEEL) + box(0, 196 + index * 120, WIDTH, 8, '#c9d1d5'),
        ),
        rows(
          5,
          (index) =>
            box(60 + index * 145, 180, 24, 420, '#b3bcc1') + box(60 + index * 145, 180, 7, 420, '#dbe1e4'),
        ),
      ].join(''),
    () =>
      [
        box(0, 0, WIDTH, HEIGHT, '#b7aea0'),
        rows(5, (index) => box(0, 60 + index * 120, WIDTH, 22, STEEL)),
        shape('M110 90H640V260H300V540H110z', '#f4f1ea', { stroke: '#d3ccbd', 'stroke-width': 4 }),
        shape('M300 260H640M300 260V540', 'none', {
          stroke: '#f3a040',
          'stroke-width': 8,
          'stroke-dasharray': '22 14',
        }),
        words('整板 L 形转角', 150, 190, 38, '#4a3a2a', { 'font-weight': 700 }),
      ].join(''),
    () =>
      [
        board(0, 0, 356, HEIGHT),
        board(364, 0, 356, HEIGHT),
        box(316, 0, 88, HEIGHT, '#fffdf6', { opacity: 0.95 }),
        rows(30, (index) => line(`M316 ${index * 20}l88 20`, '#e3dac8', 2)),
        ...[70, 220, 500, 650].map((x) =>
          rows(
            5,
            (index) =>
              oval(x, 70 + index * 116, 17, 17, '#b8483a') + oval(x - 4, 66 + index * 116, 6, 6, '#d9786b'),
          ),
        ),
      ].join(''),
  ],
  wall: [
    () =>
      site(
        ...[80, 250, 420, 590].map((x) => box(x, 0, 46, 470, '#c7bca9')),
        tag(
          'g',
          { transform: 'rotate(-3 360 250)' },
          round(40, 220, 640, 54, 8, '#d6dade'),
          round(40, 220, 640, 14, 6, '#f0f3f5'),
          round(310, 232, 90, 30, 14, '#d9f0c2'),
          oval(355, 247, 13, 10, '#8fc25a'),
        ),
        span(126, 380, 464, '≤3mm'),
      ),
    () =>
      [
        box(0, 0, WIDTH, HEIGHT, '#e9e3d7'),
        shape('M0 60L720 -40V420L0 300z', '#fff6d8', { opacity: 0.9 }),
        at(60, 180, round(-40, -50, 80, 100, 16, '#f2c043'), shape('M40 -44l36 -20v128l-36 -20z', '#fff3c4')),
        tag(
          'g',
          { transform: 'rotate(-14 430 300)' },
          round(330, 250, 220, 96, 14, '#4d5558'),
          round(330, 330, 220, 22, 6, '#d9b27c'),
          round(390, 206, 110, 54, 24, '#e0702c'),
        ),
        ...[0, 1, 2, 3, 4].map((index) => oval(300 + index * 62, 430 + (index % 3) * 32, 10, 6, '#ffffff')),
      ].join(''),
    () =>
      site(
        shape('M0 0H430q20 90 -6 170t10 150 -10 150H0z', '#a9bfae'),
        line('M90 0V470M180 0V470M270 0V470M360 0V470', '#b5c9b9', 5),
        roller(450, 200, '#8fab96'),
        at(
          600,
          570,
          round(-64, -90, 128, 90, 10, '#f4f2ee'),
          oval(0, -90, 64, 15, '#a9bfae'),
          round(-44, -62, 88, 34, 4, '#f3a040'),
        ),
      ),
  ],
  floor: [
    () =>
      [
        box(0, 0, WIDTH, HEIGHT, '#c2b8a6'),
        box(0, 150, WIDTH, 450, '#cfe3ea'),
        rows(10, (index) =>
          line(`M${index * 80} 150L${index * 80 - 60} 600`, '#ffffff', 3, { opacity: 0.7 }),
        ),
        line('M0 150H720', '#7fa9ba', 5),
        planks(0, 340, WIDTH, 5),
        at(
          560,
          250,
          round(-50, -70, 100, 130, 14, '#f2c043'),
          round(-36, -52, 72, 46, 6, '#dff0d0'),
          words('9.2%', 0, -20, 26, '#4a3a2a', { 'text-anchor': 'middle', 'font-weight': 700 }),
        ),
      ].join(''),
    () =>
      [
        box(0, 0, WIDTH, 260, '#f1ece2'),
        box(0, 260, WIDTH, 60, '#8d8474'),
        planks(0, 320, WIDTH, 6),
        shape('M0 150H360V280H0z', '#ffffff'),
        line('M0 150H360V280H0', '#d9d2c4', 4),
        line('M560 262v56M546 262h28M546 318h28', '#f3a040', 6),
        round(596, 268, 108, 44, 8, '#f3a040'),
        words('8mm', 650, 300, 30, '#ffffff', { 'text-anchor': 'middle', 'font-weight': 700 }),
      ].join(''),
    () =>
      [
        box(0, 0, WIDTH, HEIGHT, '#cfe3ea'),
        planks(0, 0, WIDTH, 8, 56),
        tag(
          'g',
          { transform: 'rotate(-9 300 500)' },
          box(150, 476, 380, 56, '#d8ad7c'),
          line('M170 498h240', '#bf8f5d', 3),
        ),
        tag(
          'g',
          { transform: 'rotate(30 600 430)' },
          round(588, 250, 22, 220, 10, '#b98a5a'),
          round(548, 214, 100, 62, 12, '#3b3e43'),
        ),
      ].join(''),
  ],
};

/** How a piece of work is done: "tile-2" is the second thing to see at the tiles. */
export function craft(name: string): string {
  // "tile-2" gives "tile" and "2". A name without a hyphen leaves the number undefined, and
  // anything after a second hyphen is dropped.
  const [kind, number] = name.split('-');
  // Checks own keys only, so a name such as "constructor" doesn't pick up something inherited from
  // Object. Unknown kinds are drawn as tiles.
  const steps = Object.hasOwn(drawings, kind) ? drawings[kind] : drawings.tile;
  // A number that is absent, unreadable or 0 counts as 1. Numbers past the end start over:
  // "water-5" becomes (5 - 1) % 3 = 1, the second water drawing, and "tile-6" is the first tile
  // drawing again.
  const draw = steps[(Math.max(1, Number(number) || 1) - 1) % steps.length];
  // Defines the gradients that the drawings name by id, so a renamed id must change in both
  // places. The shade box comes last and lies over the whole drawing, a little lighter on the left
  // and darker on the right.
  return picture(
    WIDTH,
    HEIGHT,
    [
      gradient('plaster', 'right', [0, '#ece5d8'], [1, '#ddd4c4']),
      gradient('screed', 'down', [0, '#b5aa98'], [1, '#c6bcab']),
      gradient('shade', 'right', [0, '#ffffff', 0.12], [0.6, '#ffffff', 0], [1, '#2a1c10', 0.12]),
    ],
    draw(),
    box(0, 0, WIDTH, HEIGHT, 'url(#shade)'),
  );
}
