/*
 * Makes two sheets for each topic, a cover with a room and a list of steps, under keys such as
 * type_one_one and type_one_two. Texts and proportions come from topics, and both drawing
 * functions work out their height from WIDTH and their own ratio.
 */
import { scene } from '../scene';
import { words } from '../svg';
import { card, heading, INK, SOFT, sheet, tick, WIDTH } from './layout';

/**
 * The ratios are width over height, first for the cover, then for the steps: at a WIDTH of 750,
 * 0.87 gives a height of 862.
 */
type Topic = [title: string, text: string, room: string, ratios: [number, number], ...steps: string[]];

/** A step is its name and its explanation, joined by a colon. */
const topics: Record<string, Topic> = {
  one: [
    '修改设计',
    '在预选设计的基础上，改成你想要的家',
    'nordic-living',
    [0.87, 0.83],
    '更换空间:每个空间都可以换成其他风格',
    '选配硬装:地面、墙面与吊顶逐项可选',
    '替换软装:沙发、灯具与窗帘随心搭配',
  ],
  two: [
    '随时调整',
    '方案确认之前，想改就改，不限次数',
    'cream-bedroom',
    [0.93, 0.8],
    '自动保存:每次调整都会存为一份草稿',
    '对比草稿:两到三份方案并排比较',
    '确认方案:满意之后再确认清单',
  ],
  three: [
    '调整价格',
    '按家里的预算，重新确定整体价格',
    'japanese-dining',
    [0.89, 0.77],
    '差价透明:每件商品都标明与原方案的差价',
    '实时总价:每改一项，总价立即更新',
    '丰俭由人:用不上的项目可以去除',
  ],
  four: [
    '更新合同',
    '每次提交调整，合同都会自动更新',
    'modern-study',
    [0.99, 0.74],
    '提交调整:核对清单后提交新方案',
    '生成合同:商品与价款同步写入合同',
    '在线查阅:电子合同随时可以查看',
  ],
};

function cover([title, text, room, [ratio]]: Topic) {
  const height = Math.round(WIDTH / ratio);
  const picture = scene(room, { x: 50, y: 260, width: 650, height: height - 310, radius: 24 });
  return sheet(WIDTH, height, heading(title, text, 140), picture);
}

function steps([title, , , [, ratio], ...rows]: Topic) {
  const height = Math.round(WIDTH / ratio);
  // Shares the space out over however many rows there are. Each pitch includes a gap of 30, so the
  // last card ends at height - 60.
  const pitch = (height - 270) / rows.length;
  const cards = rows.flatMap((row, index) => {
    // Splits at the ASCII colon; text after a second one would be dropped.
    const [name, text] = row.split(':');
    const top = 240 + index * pitch;
    const centre = top + (pitch - 30) / 2;
    return [
      card(50, top, 650, pitch - 30),
      tick(120, centre, 28),
      words(name, 180, centre - 8, 36, INK, { 'font-weight': 700 }),
      words(text, 180, centre + 38, 26, SOFT),
    ];
  });
  return sheet(WIDTH, height, heading(`如何${title}`, '在手机上就能完成', 130), ...cards);
}

/** The sheets on adjusting a design, two for each topic. */
export const adjustPictures: Record<string, () => string> = Object.fromEntries(
  Object.entries(topics).flatMap(([name, topic]) => [
    [`type_${name}_one`, () => cover(topic)],
    [`type_${name}_two`, () => steps(topic)],
  ]),
);
