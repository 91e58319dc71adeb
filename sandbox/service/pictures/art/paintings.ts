/** The painters and their works. The art mall sells them and the picture screen shows them. */

export const artStyles = ['水墨', '油画', '水彩', '版画', '抽象', '装饰'] as const;
export type ArtStyle = (typeof artStyles)[number];

export interface Artist {
  id: number;
  name: string;
  introduction: string;
  story: string;
  portrait: string;
}

/**
 * Each row holds name, introduction and story; the rest comes from its position. The row at index
 * 3 gets id 504 and the face man-painter3, and the others get a woman's face, because index % 4 is
 * 3 for that row alone. Moving a row changes ids and portraits and upsets the artist numbers in
 * motifs, which are positions in this list.
 */
export const artists: Artist[] = [
  [
    '沈砚秋',
    '水墨画家，现居杭州',
    '自幼习画，常年行走于富春江两岸。以淡墨层层积染，画面里总留着大片可以呼吸的空白。',
  ],
  [
    '顾南枝',
    '油画家，专注风景与光',
    '坚持在户外写生，同一片田野会从清晨画到日落。短促的笔触并置在一起，远看便成了流动的光。',
  ],
  [
    '苏念禾',
    '水彩画家，爱画花与日常',
    '画室的窗台上四季有花。她相信寻常的瓶罐与枝叶，也值得被郑重地看上一个下午。',
  ],
  [
    '陆一川',
    '版画家，独立工作室主理人',
    '从木刻到丝网，每一版都亲手套印。用最少的几种颜色，讲山海与城市的故事。',
  ],
  [
    '程见微',
    '抽象艺术家，曾是建筑师',
    '把对空间与比例的敏感带上画布，让圆、弧与色块彼此制衡，安静而有力量。',
  ],
  ['温以宁', '插画与装饰艺术家', '作品取材于植物和旅途，色彩温暖，轮廓柔和，为居住的空间而画。'],
].map(([name, introduction, story], index) => ({
  id: 501 + index,
  name,
  introduction,
  story,
  portrait: `picture://face/${index % 4 === 3 ? 'man' : 'woman'}-painter${index}`,
}));

/**
 * Each name is also the key of a painter in painting.ts. A new motif needs a drawing function
 * exported under the same name and an entry in motifs, or the Record types stop compiling.
 */
export type Motif =
  | 'peaks'
  | 'blossom'
  | 'field'
  | 'pond'
  | 'bouquet'
  | 'vessels'
  | 'waves'
  | 'town'
  | 'tiles'
  | 'bands'
  | 'leaves'
  | 'arches';

/**
 * What works of one motif have in common. The first number is an index into artists, not an id: 4
 * means the artist with id 505.
 */
const motifs: Record<Motif, [artist: number, style: ArtStyle, description: string]> = {
  peaks: [0, '水墨', '远山层层淡入云雾，一叶小舟点出江面的辽阔。'],
  blossom: [0, '水墨', '老枝横斜，花开数点，疏密之间自有清气。'],
  field: [1, '油画', '天光落在起伏的原野上，细碎的笔触让空气也有了颜色。'],
  pond: [1, '油画', '水面映着天色，浮叶与花在光斑里轻轻晃动。'],
  bouquet: [2, '水彩', '透明的色层相互晕染，留住一瓶花最舒展的时刻。'],
  vessels: [2, '水彩', '几只瓶罐并肩而立，柔和的灰调让时间慢了下来。'],
  waves: [3, '版画', '层叠的浪纹一版一版套印而成，秩序里藏着潮汐的节奏。'],
  town: [3, '版画', '屋顶沿着山坡铺开，每扇亮着的窗后都有一个家。'],
  tiles: [4, '抽象', '圆与方在格子里转身、相遇，像一段看得见的旋律。'],
  bands: [4, '抽象', '大片颜色悬浮在画布上，边缘柔软，适合久看。'],
  leaves: [5, '装饰', '舒展的枝叶衬着暖色的圆，为房间添一角常绿的风景。'],
  arches: [5, '装饰', '穿过一重重拱门，尽头是沙丘与落日。'],
};

export interface Painting {
  id: number;
  name: string;
  artist: Artist;
  style: ArtStyle;
  description: string;
  image: string;
  /** Of the picture, in pixels. */
  width: number;
  height: number;
  /**
   * Chooses the painter, and through motifs also the artist, style and description.
   */
  motif: Motif;
  /** The ground first, the darkest last. */
  colors: string[];
}

/**
 * The order fixes the ids, so new works belong at the end; a row put in the middle would shift the
 * id and image address of those after it. The name also feeds the random source in painting.ts, so
 * renaming a work can change its drawing. Colours are six hex values split by single spaces,
 * without #. Painters read them by index up to 5, so a shorter list can leave a colour undefined.
 */
const works: [name: string, motif: Motif, width: number, height: number, colors: string][] = [
  ['晨光', 'field', 600, 800, 'fbe3c0 a9cbe0 f6b26b d9c765 7fa05a 35563f'],
  ['庭院', 'leaves', 700, 700, 'f4ead9 e2a868 d9b8a0 8fa888 55795f 2c4a3c'],
  ['午后', 'bouquet', 600, 900, 'faf4e8 f2b8a2 e8806f f3cf72 8fb0b8 5c7d5a'],
  ['富春晓色', 'peaks', 560, 980, 'f3eee2 c8452f a9b5b2 7c8c8c 4d5e61 222b2e'],
  ['潮生', 'waves', 900, 640, 'f5ead3 d9533c a8c8cf 5b93ad 2b5f86 15334f'],
  ['圆舞曲', 'tiles', 600, 800, 'f2e9d8 e2a13b d1553b 7fa6a0 2e5d73 22272e'],
  ['睡莲时节', 'pond', 900, 700, 'b7d3d8 f5c2d0 9aa8d6 6fa7b0 6d9f6b 2f5f63'],
  ['沙丘之门', 'arches', 600, 840, 'f6e9da f0c08a e39a6b c96f4f 9c4f3c 5d3229'],
  ['寒梅', 'blossom', 560, 900, 'f4efe4 c9362e e8746a e9dcc0 6a5f55 26211e'],
  ['山城灯火', 'town', 640, 860, '27395c f7cf6b e58f65 6f86ad 465c87 1a2440'],
  ['静物三则', 'vessels', 860, 660, 'e6ded2 c9b8a6 c98f76 9fb0ad f4efe6 6f7780'],
  ['暖流', 'bands', 640, 800, 'c4472f f0a03c e9702f f6d38a a22f2a 5e1f22'],
  ['千里青绿', 'peaks', 1000, 560, 'ead9ac c9502f 9dbb9a 56a08f 2c7a8c 1d4a63'],
  ['薰衣草田', 'field', 900, 660, 'fbd9cf a7b6e6 fff0c2 b9a0d9 7d64b5 3b3f6b'],
  ['蓝色绣球', 'bouquet', 700, 700, 'f5f6f2 b5c8ec 7f9bd8 c9b3e0 d8c7a8 4f7a68'],
  ['月下海', 'waves', 600, 860, '1d2f4d f6e7b4 7fa3bd 4d7799 2f5478 16263f'],
  ['秋叶', 'leaves', 600, 840, 'f7efe2 ecc9a0 dfb7a4 dc9a45 bb5f35 6e3b2a'],
  ['海的比例', 'tiles', 700, 700, 'eef1ee bcd6d8 e9c46a 5fa3b3 2a6a8a 173049'],
  ['玉兰', 'blossom', 860, 620, '55808a fffaf0 f6dcd8 e8d9a8 4a4038 2a2422'],
  ['麦浪', 'field', 1000, 600, 'e8f0e0 6fa8d6 fff6d0 f0c94a d39a2c 4b6135'],
  ['海边小镇', 'town', 900, 680, 'bfe0e6 fff6df e2704a f7ead6 f0c48f 2f5d7c'],
  ['深蓝', 'bands', 600, 880, '1f3a63 4f86b8 2b5d96 c9dde6 16294a 0e1a30'],
  ['陶与柠檬', 'vessels', 640, 780, 'cfd8d0 b3a48e ecc444 5f8590 f5f0e4 b56a4c'],
  ['薄荷回廊', 'arches', 700, 700, 'f1f0e6 f3d9a4 b9d2bf 86b09f 55877c 2e5551'],
  ['烟雨', 'peaks', 900, 620, 'eef0ee d9a08a bcc6cc 8e9ca8 5f7080 2e3a47'],
  ['池上黄昏', 'pond', 620, 820, 'f2c9a0 fff0e6 e39a8a 9a86b0 6b8a5c 3d4a63'],
  ['虞美人', 'bouquet', 600, 800, 'fbf3ea f08a5d d9412f f7c59f 6f8fa6 55704a'],
  ['赤浪', 'waves', 700, 700, 'f7ecdc e8b04a f0bfa3 df8a68 bf4f3c 6e2a2a'],
  ['夜的花园', 'leaves', 620, 900, '1f3533 d9ae5f 35524b a9c4a4 6f9c82 e9dfc4'],
  ['积木', 'tiles', 900, 600, 'faf1e6 f2c1b0 e58b6d b7c4a1 dcae52 6b5a52'],
  ['桃夭', 'blossom', 700, 700, 'f7f1e8 ee9aa6 f8cdd0 dfe6d2 75604f 3a2e28'],
  ['春野', 'field', 700, 700, 'f3f6e4 9fd0e6 fffbe0 b9d66f 6fae5c 2f6247'],
  ['雪夜', 'town', 700, 700, '5a6f94 ffdf8f f4f6fa a9b4cc 8291b3 2b3550'],
  ['苔原', 'bands', 900, 640, 'd9d6c0 8fa078 c9b26a f1ecd9 5a7058 33453c'],
  ['白瓷', 'vessels', 700, 700, '4a5560 7a6a5c d9744a b9c6c9 f3f0e8 8fa39a'],
  ['玫瑰色的远方', 'arches', 600, 920, 'fbeeea fbd9a8 eeb5ac d48a94 9c5f7c 553a5c'],
  ['秋山', 'peaks', 640, 820, 'f6ead6 d0452c e0bd8c c98f58 96573a 4a2c24'],
  ['碧潭', 'pond', 700, 700, 'a9d1b8 fffdf0 e6e39a 5fa596 4f8f4f 1f4f4a'],
  ['向阳', 'bouquet', 640, 860, 'eef3f0 f7d154 eda52f fbe7a1 4f7fa3 5f7d3f'],
  ['黑白练习', 'tiles', 560, 840, 'f1ede4 d8d0c0 c4452f 9a958c 4a4846 1c1c1e'],
];

/** 6104 and 6105 are the ids of products. */
const idAt = (index: number) => 6101 + index + (index < 3 ? 0 : 2);

/**
 * Joins each row with what its motif says. Index 2 gets id 6103 and index 3 gets 6106, since idAt
 * steps over the two product ids. Works by one artist share the same artist object, so changing it
 * in place shows in each of them.
 */
export const paintings: Painting[] = works.map(([name, motif, width, height, colors], index) => {
  const [artist, style, description] = motifs[motif];
  const id = idAt(index);
  return {
    id,
    name,
    artist: artists[artist],
    style,
    description,
    image: `picture://painting/${id}`,
    width,
    height,
    motif,
    colors: colors.split(' ').map((hex) => `#${hex}`),
  };
});

/**
 * Compares as text, so 6101 and '6101' both match; an id that isn't found gives undefined.
 */
export const paintingOf = (id: unknown) => paintings.find((painting) => String(painting.id) === String(id));
