/*
 * Holds the packages on offer in four fixed lists: hard and soft, each as base and upgrade. Rows
 * are short tuples that become full records, stamped with the type and level of their list, from
 * which the choosing rules tell what a pressed record replaces. The list names are also the names
 * of the slots for chosen ids, so a page can use one key for both.
 */
import { staticPicture } from '../../info/staticPicture';
import type { PackageChoice } from './combinations';

export interface PackageRecord extends PackageChoice {
  setName: string;
  /** An amount followed by "元" or "元/m²". */
  price: string;
  /** Tags between "、" or "，". */
  lable: string;
  /** "-" for none. */
  style: string;
  picUrl: string;
  people: number;
  sellingPoints: string;
}

/**
 * Values are matched by position. Name, price, style and tags are all strings, so swapping two of
 * them still compiles.
 */
type Row = [
  setId: number,
  setName: string,
  price: string,
  style: string,
  lable: string,
  people: number,
  sellingPoints: string,
];

const packagesOf = (setType: number, setLevel: number, rows: Row[]): PackageRecord[] =>
  rows.map(([setId, setName, price, style, lable, people, sellingPoints]) => ({
    setId,
    setType,
    setLevel,
    setName,
    price,
    style,
    lable,
    people,
    sellingPoints,
    // A getter, so the address is worked out when it is read and not while the catalogue is being
    // built.
    get picUrl() {
      return staticPicture(`package_${setId}.png`);
    },
  }));

/**
 * An id must be unique across all four lists, because combinations are looked up by their ids
 * alone.
 */
export const PackageCatalogue = {
  hardBase: packagesOf(0, 0, [
    [
      100,
      '都市简约硬装包',
      '935元/m²',
      '现代',
      '全屋基装、厨卫全包、地暖',
      2386,
      '主材辅材人工全含，一价到底',
    ],
    [
      101,
      '米兰轻奢硬装包',
      '1379元/m²',
      '轻奢',
      '进口主材、定制橱柜、地暖',
      1524,
      '石纹大砖配金属线条，质感出众',
    ],
  ]),
  softBase: packagesOf(1, 0, [
    [300, '森林晨光软装包', '55573元', '北欧', '全屋家具、灯具、窗帘', 3102, '原木与棉麻，拎包即可入住'],
    [301, '米兰夜色软装包', '78922元', '轻奢', '全屋家具、灯具、饰品', 1278, '设计师成套搭配，高级感拉满'],
  ]),
  hardUpgrade: packagesOf(0, 1, [
    [200, '客厅墙布升级包', '1035元', '-', '无缝墙布，耐擦洗', 864, '客厅墙面由乳胶漆升级为墙布'],
    [201, '卫浴泡澡升级包', '3139元', '-', '含浴缸，含安装', 1139, '在卫生间加装浴缸，在家泡澡'],
  ]),
  softUpgrade: packagesOf(1, 1, [
    [400, '客厅休闲升级包', '2308元', '-', '实木边柜，艺术摆件', 952, '为客厅添一组边柜与摆件'],
    [401, '主卧氛围升级包', '1097元', '-', '落地灯，装饰画，绿植', 731, '让卧室更放松的灯光与陈设'],
  ]),
};
