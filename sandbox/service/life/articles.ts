/*
 * Holds the articles as compact rows and expands them into full records once, when the module
 * loads. Ids and praise counts follow from a row's position, and other modules also refer to
 * articles by position.
 */
import type { StyleKey } from '../solution/styles';

export interface Article {
  articleId: number;
  title: string;
  summary: string;
  pictures: string[];
  praiseCount: number;
}

type RoomKind = 'living' | 'bedroom' | 'kitchen' | 'dining' | 'study' | 'bath' | 'kids' | 'balcony';
type Row = [title: string, summary: string, ...pictures: `${StyleKey}-${RoomKind}`[]];

/**
 * Append new rows at the end: inserting one shifts the ids and praise counts of those after it,
 * and the places used by categories, authors and texts.
 */
const rows: Row[] = [
  [
    '98㎡三口之家，拆掉一面墙换来整个下午的阳光',
    '客餐厅打通以后，孩子的游戏角终于有了位置',
    'nordic-living',
    'nordic-dining',
    'nordic-kids',
  ],
  ['厨房动线做对了，每天少走两百步', '取、洗、切、炒、盛，五个步骤一条线', 'modern-kitchen'],
  [
    '原木风不等于全屋刷木色',
    '三种木纹、两种白，搭配比例一次说清',
    'japanese-living',
    'japanese-study',
    'japanese-bedroom',
  ],
  ['卫生间只有4㎡，也能做到干湿分离', '一块半高玻璃加一条地漏线就够了', 'cream-bath'],
  [
    '阳台别急着封，先想好谁用得最多',
    '洗衣区、花架和一把躺椅的三种排法',
    'nordic-balcony',
    'cream-balcony',
    'modern-balcony',
  ],
  ['新中式客厅的留白，是家具退后一步', '少一件茶几，多一幅山水', 'chinese-living'],
  [
    '儿童房从三岁用到十三岁的秘密',
    '床会长大，柜子会搬家，墙面留给孩子',
    'cream-kids',
    'american-kids',
    'modern-kids',
  ],
  ['全屋灯光不装主灯，晚上到底亮不亮', '照度表与八个点位的实测结果', 'luxury-living'],
  [
    '复古绿墙面配什么沙发才不显旧',
    '棕皮、藤编、胡桃木，三套现成答案',
    'retro-living',
    'retro-study',
    'retro-dining',
  ],
  ['收纳柜做到顶，打扫时间少一半', '柜门颜色跟墙走，小户型也不压抑', 'modern-bedroom'],
  [
    '把书房搬进客厅，一家人都在同一盏灯下',
    '两米长桌取代电视墙',
    'japanese-living',
    'nordic-study',
    'american-study',
  ],
  ['美式厨房的转角，藏着一台洗碗机', '预留水电位置的尺寸，装修前先记下', 'american-kitchen'],
  [
    '入住三个月回访：这五处钱花得最值',
    '来自云栖澜庭、紫麓山居等小区的业主',
    'cream-living',
    'luxury-bedroom',
    'modern-dining',
  ],
  ['卧室窗帘怎么选，先看你几点起床', '遮光率与面料垂感对照', 'luxury-bedroom'],
];

/**
 * The first row gets id 5001 and 1260 praises, the fourteenth 5014 and 1260 - 13 * 73 = 311. From
 * a nineteenth row on, the count would be negative.
 */
export const articles: Article[] = rows.map(([title, summary, ...pictures], index) => ({
  articleId: 5001 + index,
  title,
  summary,
  pictures: pictures.map((name) => `picture://room/${name}`),
  praiseCount: 1260 - index * 73,
}));
