/*
 * Holds the designers and picks one for a style, so that cases of the same style can be spread
 * over several people.
 */
import type { StyleKey } from '../solution/styles';

export interface Designer {
  designerId: number;
  name: string;
  praise: string;
  favoriteNum: number;
  works: string[];
  style: StyleKey;
}

/**
 * The position of a row sets the designer's id, the number of likes and the portrait, so inserting
 * a row in the middle would shift all that follow.
 */
const rows: [name: string, praise: string, style: StyleKey, sex?: 'man'][] = [
  ['顾西言', '擅长现代与新中式，作品讲究光线与留白', 'chinese', 'man'],
  ['陆清禾', '北欧与原木空间设计师，偏爱自然材质', 'nordic'],
  ['许南乔', '专注小户型收纳与儿童友好空间', 'cream'],
  ['程墨白', '意式轻奢代表，服务大平层业主十二年', 'luxury', 'man'],
  ['苏念安', '日式庭院与茶室设计，讲究四季变化', 'japanese'],
  ['韩一舟', '复古中古风玩家，旧物改造达人', 'retro', 'man'],
  ['沈若谷', '老房翻新专家，秦淮旧里改造主理人', 'modern', 'man'],
  ['林嘉树', '美式田园与乡村别墅，注重家庭聚会场景', 'american', 'man'],
  ['亚历山德拉·维斯康蒂', '灯光设计出身，擅长无主灯方案', 'luxury'],
  ['江予安', '奶油风与法式线条，色彩温柔克制', 'cream'],
  ['宋临川', '极简主义，一居室空间魔术师', 'modern', 'man'],
  ['何以宁', '智能家居整合设计，动线研究者', 'nordic'],
];

export const designers: Designer[] = rows.map(([name, praise, style, sex = 'woman'], index) => ({
  designerId: 601 + index,
  name,
  praise,
  favoriteNum: 980 - index * 41,
  style,
  works: [`picture://room/${style}-living`, `picture://face/${sex}-designer${index + 1}`],
}));

/** Who designs in a style; where there are several, they take turns. */
export function designerIn(key: StyleKey, turn = 0): Designer {
  // Every style needs at least one row, or there would be nobody to return. Cream has 603 and 610,
  // so turn 3 leaves remainder 1 and gives 610.
  const all = designers.filter(({ style }) => style === key);
  return all[turn % all.length];
}
