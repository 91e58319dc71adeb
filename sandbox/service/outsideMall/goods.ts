export interface Goods {
  id: number;
  name: string;
  remark: string;
  price: number;
  picture: string;
}

const goods = (id: number, picture: string, name: string, remark: string, price: number): Goods => ({
  id,
  name,
  remark,
  price,
  picture: `/pictures/furniture/${picture}`,
});

/** What the shop sells, by the part of the home that it is for. */
export const shelves: Record<string, Goods[]> = {
  客厅焕新: [
    goods(101, 'sofa-cream', '云感三人位布艺沙发', '可拆洗科技布 · 三档软硬', 4299),
    goods(102, 'armchair-retro', '落日单人休闲椅', '榉木脚 · 包裹式靠背', 1280),
    goods(103, 'table-japanese', '原木圆形茶几', '整木台面 · 植物蜡油', 899),
    goods(104, 'lamp-modern', '暖光落地阅读灯', '三段调光 · 不伤眼', 369),
  ],
  好梦卧室: [
    goods(201, 'bed-nordic', '轻奢软包双人床', '1.8米 · 静音排骨架', 3680),
    goods(202, 'nightstand-japanese', '双抽床头柜', '缓冲滑轨 · 圆角防撞', 459),
  ],
  一餐一饭: [
    goods(301, 'dining-american', '六人位实木餐桌椅', '白橡木 · 一桌四椅', 5199),
    goods(302, 'plant-nordic', '客厅大型绿植', '含陶盆 · 到家养护指导', 268),
  ],
};

export const findGoods = (id: string): Goods | undefined =>
  Object.values(shelves)
    .flat()
    .find((candidate) => String(candidate.id) === id);
