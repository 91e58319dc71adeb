export interface Color {
  name: string;
  hex: string;
}

const colors = (list: string): Color[] =>
  list.split(' ').map((entry) => ({ name: entry.slice(0, -7), hex: entry.slice(-7) }));

/** The colours of each finish. Where there are more than one, the first eight are those of the `styles`, in their order. */
export const finishes = {
  fabric: colors(
    '高级灰#8b939b 雾霾蓝#8fa9b4 奶油白#f1e3d0 亚麻色#b9b4a2 米杏色#dcd0b8 大象灰#a89c90 驼色#c39a74 焦糖色#b96a34 墨绿色#4f6f5e 藏青色#44587a 豆沙粉#cf9c94',
  ),
  accent: colors(
    '暖橙色#e08a45 姜黄色#e9b659 陶土粉#d08d70 抹茶绿#71875f 朱砂红#a8402f 咖啡棕#9a6a43 灰蓝色#5f7d95 芥末黄#d9ae4a 孔雀蓝#3f7f86 酒红色#8a3b46 炭黑色#4a4d52',
  ),
  wood: colors(
    '浅胡桃#a88361 白橡色#d9b585 奶杏色#e2cdb0 原木色#c2955f 乌金色#5d3b29 烟熏色#66503f 樱桃木#935b38 柚木色#84522e 暖白色#ece6db 炭灰色#55565a 黑胡桃#4d382b',
  ),
  wall: colors(
    '珍珠白#ebe8e3 冰川白#eef1ee 奶油杏#f7ebdb 燕麦色#eee5d4 宣纸白#ece6da 暖灰色#d9d1c8 象牙白#ebe8d8 橄榄绿#8a9a82 薄雾蓝#c5d5df 樱花粉#f0d7d2 浅豆绿#cddcc8',
  ),
  stone: colors(
    '浅灰色#cfcdc9 云雾灰#d8dcda 米黄色#e6d6ba 砂岩色#d3c4ab 青石灰#a3aaa8 鱼肚白#ddd8d1 陶土色#c99c7c 墨玉绿#6f8579 深空灰#77797d 海盐蓝#aec3cc 咖网色#8d7461',
  ),
  metal: colors(
    '哑光黑#3b3e43 岩灰色#7d868a 香槟金#c9ab76 枪灰色#6a6d72 古铜色#a07d4c 拉丝金#c69d60 亮银色#b9bec2 黄铜色#b8923f 玫瑰金#cf9f8a 墨绿色#4f6f5e 奶咖色#bfa68f',
  ),
  ceramic: colors('白色#ffffff'),
  /** What is built in is not sold by colour: this one is only for its pictures. */
  builtIn: colors('#e08a45'),
};

export type Finish = keyof typeof finishes;
