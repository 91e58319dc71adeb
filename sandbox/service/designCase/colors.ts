/*
 * Gives each style its five colour labels by pairing the colours of its palette with their names.
 */
import { palettes } from '../pictures/palettes';
import type { StyleKey } from '../solution/styles';

/** The names of each style's wall, feature wall, wood, fabric and accent colours. */
const names: Record<StyleKey, string> = {
  modern: '暖灰白 燕麦色 胡桃棕 高级灰 活力橙',
  nordic: '象牙白 薄荷绿 原木色 雾霾蓝 姜黄色',
  cream: '奶油白 杏仁色 焦糖色 米白色 陶土粉',
  japanese: '和纸白 浅木色 橡木色 亚麻灰 抹茶绿',
  chinese: '宣纸白 檀木色 乌金色 云灰色 朱砂红',
  luxury: '岩板灰 大象灰 深咖色 香槟色 马鞍棕',
  american: '珍珠白 鼠尾草 樱桃木 驼色 湖水蓝',
  retro: '橄榄绿 墨绿色 柚木色 南瓜橙 芥末黄',
};

export function colorLabels({ id, key }: { id: number; key: StyleKey }) {
  const { wall, feature, wood, fabric, accent } = palettes[key];
  // Names are paired by position, so this order must be that of the words in names. The id carries
  // the style: style 3 has labels 301 to 305.
  return [wall, feature, wood, fabric, accent].map((color, index) => ({
    labelId: id * 100 + index + 1,
    labelName: names[key].split(' ')[index],
    imgUrl: `picture://color/${color.slice(1)}`,
  }));
}
