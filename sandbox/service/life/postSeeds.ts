import type { People, User } from '../account/people';
import { daysAgo } from '../dates';
import { articles } from './articles';

export type Writer = Pick<User, 'id' | 'nickName' | 'avatar'> & { level?: number };

export interface PostComment {
  commentId: number;
  writer: Writer;
  repliesTo?: Writer;
  text: string;
  at: number;
}

export interface Post {
  shareOrderId: number;
  writer: Writer;
  text: string;
  pictures: string[];
  at: number;
  cityName?: string;
  buildingAddress?: string;
  /** Praises from before this world began. */
  praiseCount: number;
  praisedBy: number[];
  comments: PostComment[];
  isDeleted?: boolean;
  /** An entry of the editors that leads to this article. */
  articleId?: number;
  /** A collection topic, or with `topicId` a story that was sent in for one. */
  topic?: { title: string; isOpen?: boolean; topicId?: number; awaitsEditors?: boolean };
}

export const OPEN_TOPIC = 6901;
const CLOSED_TOPIC = 6902;

export const official: Writer = { id: 1, nickName: '小Kel', avatar: 'picture://face/kel' };

export const neighbours: Writer[] = [
  '橘子汽水',
  '南窗',
  '老周的家',
  '一颗栗子',
  '麦麦妈',
  '木木夕',
  '慢半拍',
].map((nickName, index) => ({
  id: 2001 + index,
  nickName,
  avatar: `picture://face/neighbour${index}`,
  level: (index % 5) - 1,
}));

const texts = [
  '入住第30天。最喜欢傍晚的客厅，阳光刚好落在沙发上，猫比我先占了位置。',
  '从毛坯到入住98天，和效果图几乎一模一样，爸妈来看了都说省心。',
  '终于有了能两个人一起做饭的厨房，周末包了一顿饺子庆祝。',
  '当初纠结很久的配色，装出来比想象中还耐看。',
  '软装今天全部进场！师傅摆好才走，连包装都带下楼了。',
  '给自己留了一个看书的角落，下班回来能坐到半夜。',
  '女儿说这是全世界最好的房间，第一晚就肯自己睡了。',
  '小户型也能住得很宽敞，秘诀是柜子全部做到顶。',
  '搬家后第一次请朋友吃饭，八个人坐得下，被追着问是哪家装的。',
  '人在外地，全程看工地直播装完的。推开门那一刻有点想哭。',
  '阳台没有封，种了薄荷和月季，早上在这里喝咖啡。',
  '住满一年来交作业：没有开裂，没有返工，只是绿植又多了六盆。',
];
const closings = ['', '附上几张随手拍，没有滤镜。'];
const styles = ['nordic', 'cream', 'japanese', 'modern', 'retro', 'chinese', 'luxury', 'american'];
const rooms = ['living', 'dining', 'kitchen', 'bedroom', 'study', 'kids', 'balcony', 'bath'];
const homes = [['杭州市', '云栖澜庭'], ['南京市', '紫麓山居'], [], ['杭州市', '云栖雅苑']];
const pictureCounts = [3, 4, 1, 6, 2, 5];

const roomsOf = (index: number, count: number) =>
  Array.from(
    { length: count },
    (_, place) => `picture://room/${styles[index % styles.length]}-${rooms[(index + place) % rooms.length]}`,
  );

function talk(index: number, writer: Writer, at: number): PostComment[] {
  const [first, second] = [3, 4].map((step) => neighbours[(index + step) % neighbours.length]);
  const guest = first.id === writer.id ? second : first;
  return [
    { writer: guest, text: ['太好看了，请问墙面是什么颜色？', '好温馨！这面墙是什么色号呀？'][index % 2] },
    { writer, repliesTo: guest, text: '就是方案里自带的颜色，没有改过～' },
    { writer: official, text: '恭喜乔迁！愿新家的每一天都有好心情。' },
  ]
    .slice(0, 3 - (index % 4))
    .map((comment, place) => ({
      ...comment,
      commentId: 610_000 + index * 10 + place,
      at: at + (place + 1) * 600_000,
    }));
}

export function seedPosts({ owner, resident }: People): Post[] {
  const post = (
    shareOrderId: number,
    days: number,
    fields: Pick<Post, 'text' | 'pictures'> & Partial<Post>,
  ): Post => ({
    shareOrderId,
    writer: official,
    at: daysAgo(days, 18),
    praiseCount: 6 + ((shareOrderId * 37) % 90),
    praisedBy: [],
    comments: [],
    ...fields,
  });
  const writers = [resident, owner, ...neighbours];
  const ofOwners = Array.from({ length: 24 }, (_, index) => {
    const writer = writers[index % writers.length];
    const [cityName, buildingAddress] = homes[(index % writers.length) % homes.length];
    return post(6001 + index, index + 1, {
      writer,
      text: texts[index % texts.length] + closings[Math.floor(index / texts.length)],
      pictures: roomsOf(index, pictureCounts[index % pictureCounts.length]),
      cityName,
      buildingAddress,
      comments: talk(index, writer, daysAgo(index + 1, 18)),
    });
  });
  const ofEditors = [articles[12], articles[5]].map(({ articleId, title, pictures }, index) =>
    post(6801 + index, 4 + index * 9, { articleId, text: title, pictures }),
  );
  const stories = ['外婆的缝纫机，搬进了新家', '一张餐桌的十年', '两个人和一只猫的78㎡'].map((title, index) =>
    post(6911 + index, 6 + index, {
      writer: neighbours[index],
      text: texts[index * 4 + 1],
      pictures: roomsOf(index + 2, 2),
      topic: { title, topicId: OPEN_TOPIC },
    }),
  );
  const topics = [
    post(OPEN_TOPIC, 12, {
      text: '家里总有一个角落，藏着只有你们才懂的故事。\n拍下它，写几句话告诉我们。入选的故事会出现在下方的精选内容里。',
      pictures: ['picture://room/cream-dining'],
      topic: { title: '爱与家的故事', isOpen: true },
      comments: [
        {
          commentId: 619_001,
          writer: neighbours[4],
          text: '已投稿，写着写着把自己写感动了。',
          at: daysAgo(2),
        },
      ],
    }),
    post(CLOSED_TOPIC, 60, {
      text: '本期征集已经结束，谢谢每一位分享阳台的你。',
      pictures: ['picture://room/nordic-balcony'],
      topic: { title: '晒晒我家的阳台' },
    }),
  ];
  return [...ofOwners, ...ofEditors, ...stories, ...topics];
}
