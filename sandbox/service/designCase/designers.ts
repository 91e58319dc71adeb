export interface Designer {
  designerId: number;
  name: string;
  praise: string;
  favoriteNum: number;
  works: string[];
}

const rows: [name: string, praise: string, style: string][] = [
  ['顾西言', '擅长现代与新中式，作品讲究光线与留白', 'chinese'],
  ['陆清禾', '北欧与原木空间设计师，偏爱自然材质', 'nordic'],
  ['许南乔', '专注小户型收纳与儿童友好空间', 'cream'],
  ['程墨白', '意式轻奢代表，服务大平层业主十二年', 'luxury'],
  ['苏念安', '日式庭院与茶室设计，讲究四季变化', 'japanese'],
  ['韩一舟', '复古中古风玩家，旧物改造达人', 'retro'],
  ['沈若谷', '老房翻新专家，秦淮旧里改造主理人', 'modern'],
  ['林嘉树', '美式田园与乡村别墅，注重家庭聚会场景', 'american'],
  ['叶知秋', '灯光设计出身，擅长无主灯方案', 'luxury'],
  ['江予安', '奶油风与法式线条，色彩温柔克制', 'cream'],
  ['宋临川', '极简主义，一居室空间魔术师', 'modern'],
  ['何以宁', '智能家居整合设计，动线研究者', 'nordic'],
];

export const designers: Designer[] = rows.map(([name, praise, style], index) => ({
  designerId: 601 + index,
  name,
  praise,
  favoriteNum: 980 - index * 41,
  works: [`picture://room/${style}-living`, `picture://face/designer-${index + 1}`],
}));
