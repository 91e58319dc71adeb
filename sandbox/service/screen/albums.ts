/*
 * Builds the albums once at load by matching each theme's motifs with the works on sale, and finds
 * one by its id. The works in an album are the same objects as in `worksOnSale`, so callers can
 * test membership by identity.
 */
import { Refusal, text } from '../endpoint';
import type { Motif } from '../pictures/art/paintings';
import { worksOnSale } from './works';

/**
 * The position decides an album's id, view count and cover, so reordering changes all three.
 * Motifs may repeat: a work with "peaks" is in the first album and the sixth.
 */
const themes: [name: string, tags: string, motifs: Motif[], intro: string][] = [
  [
    '山水之间',
    '风景 · 自然',
    ['peaks', 'field', 'waves', 'pond'],
    '从江上的薄雾到原野的落日，三位画家用各自的方式留住远方。把它们挂在家里，抬头便是一次短短的旅行，心也跟着开阔起来。',
  ],
  [
    '四时花事',
    '花卉 · 静物',
    ['bouquet', 'blossom'],
    '春有桃李，冬有寒梅。让墙上的花随着季节更替，一年到头都不凋谢。',
  ],
  [
    '色彩的节奏',
    '抽象 · 现代',
    ['tiles', 'bands'],
    '不必看懂，只需感受。圆、方与大片的颜色，为现代的居室定下基调。',
  ],
  [
    '慢生活',
    '静物 · 治愈',
    ['vessels', 'leaves'],
    '几只瓶罐，一角绿荫。寻常事物里，藏着让时间慢下来的办法。',
  ],
  ['远方的城', '旅行 · 建筑', ['town', 'arches'], '穿过拱门，走上山坡，看万家灯火一盏一盏亮起来。'],
  ['水墨清音', '水墨 · 东方', ['peaks', 'blossom'], '墨分五色，计白当黑。适合书房与茶室的一组清雅之作。'],
  ['光的笔记', '油画 · 写生', ['field', 'pond'], '同一片田野与池塘，在不同的时辰里，有完全不同的颜色。'],
  ['刀与木', '版画', ['waves', 'town'], ''],
];

export const albums = themes.map(([name, tags, motifs, intro], index) => {
  const works = worksOnSale.filter(({ motif }) => motifs.includes(motif));
  const artists = [...new Set(works.map(({ artist }) => artist))];
  const chapters = works
    .slice(0, 3)
    .map((work) => `<p><b>《${work.name}》</b>${work.description}</p><img src="${work.image}" alt="">`);
  const stories = artists.map(
    (artist) => `<p><b>${artist.name}</b>，${artist.introduction}。${artist.story}</p>`,
  );
  // Views fall steeply with the position: 203000, then 203000 / 10 = 20300, then 203000 / 19 =
  // 10684. The first five albums take their cover from their first work, the others from their
  // last. A theme that matches no work would throw here at load.
  return {
    works,
    views: Math.round(203_000 / (1 + index * 9)),
    record: {
      groupId: 7201 + index,
      groupName: name,
      groupImage: works[index < 5 ? 0 : works.length - 1].image,
      groupAuthor: artists.map((artist) => artist.name).join('、'),
      groupTagView: tags,
      groupIntro: intro,
      groupDescription: [`<p>${intro}</p>`, ...chapters, ...stories].join(''),
      artTotal: works.length,
    },
  };
});

/**
 * Both ids are compared as text, since the one from a request may be a number or a string.
 */
export function albumOf(id: unknown) {
  const album = albums.find(({ record }) => text(record.groupId) === text(id));
  if (!album) throw new Refusal('该画集不存在');
  return album;
}
