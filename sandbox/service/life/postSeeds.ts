/*
 * Builds the posts that a world's community starts with: those of home owners, entries that lead
 * to articles, stories, and the topics that stories were sent in for. The variety comes from
 * remainders of list positions, not from random numbers, so a position gives the same texts and
 * pictures each time, while dates are set through daysAgo. The result is grouped by kind and not
 * sorted; posts() in posts.ts puts it in order of date. Each kind has its own range of numbers,
 * and new entries must keep these apart.
 */
import type { People, User } from '../account/people';
import { daysAgo } from '../dates';
import { articles } from './articles';

/**
 * A person of the world fits here as well, and the seeds store that very object, so a nickname
 * changed on it shows in older posts too.
 */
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
  /**
   * posts() does not look at this flag, so a reader of its list has to skip deleted posts itself.
   */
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
  avatar: `picture://face/${index % 4 === 2 ? 'man' : 'woman'}-neighbour${index}`,
  level: (index % 5) - 1,
}));

const texts = [
  '终于有了能两个人一起做饭的厨房，周末包了一顿饺子庆祝。',
  '当初纠结很久的配色，装出来比想象中还耐看。',
  '软装今天全部进场！师傅摆好才走，连包装都带下楼了。',
  '给自己留了一个看书的角落，下班回来能坐到半夜。',
  '女儿说这是全世界最好的房间，第一晚就肯自己睡了。',
  '小户型也能住得很宽敞，秘诀是柜子全部做到顶。',
  '搬家后第一次请朋友吃饭，八个人坐得下，被追着问是哪家装的。',
  '人在外地，全程看工地直播装完的。推开门那一刻有点想哭。',
  '阳台没有封，种了薄荷和月季，早上在这里喝咖啡。',
  '从毛坯到入住98天，和效果图几乎一模一样。',
  '入住第30天。最喜欢傍晚的客厅，阳光刚好落在沙发上，猫比我先占了位置。',
];
const closings = ['', '附上几张随手拍，没有滤镜。', '有想问的尽管问，看到都会回。'];
const styles = ['nordic', 'cream', 'japanese', 'modern', 'retro', 'chinese', 'luxury', 'american'];
const rooms = ['living', 'dining', 'kitchen', 'bedroom', 'study', 'kids', 'balcony', 'bath'];
/** Where the neighbours live, if they tell. */
const homes = [
  ['南京市', '紫麓山居'],
  [],
  ['杭州市', '良渚拾光里'],
  ['苏州市', '金鸡湖畔雅苑'],
  [],
  ['成都市', '锦里芳华'],
  ['宁波市', '东湖晓筑'],
];
const pictureCounts = [3, 4, 1, 6, 2, 5];

/**
 * Starts at another room for each index and wraps around the eight rooms: roomsOf(6, 3) gives
 * balcony, bath and living, all in the style at place 6 and ending in "-7".
 */
const roomsOf = (index: number, count: number, style = styles[index % styles.length]) =>
  Array.from(
    { length: count },
    (_, place) => `picture://room/${style}-${rooms[(index + place) % rooms.length]}-${index + 1}`,
  );

const questions = [
  ['太好看了，请问墙面是什么颜色？', '就是方案里自带的颜色，没有改过～'],
  ['好温馨！请问是哪位设计师？', '设计师是门店安排的，特别有耐心。'],
  ['沙发好坐吗？家里有老人，想找硬一点的。', '偏硬，我爸坐了就不肯换位置。'],
  ['采光真好，是朝南吗？', '东南，上午最舒服。'],
];

/**
 * Makes a short talk below a post, cut to 3, 2, 1 or 0 comments as the index runs through
 * remainders 0 to 3. The guest comes from two neighbouring candidates, so that writers don't put
 * the question to themselves. Ids step by ten for each post, which leaves room for its three
 * comments: index 2 gives 610020. Comments follow the post at intervals of ten minutes.
 */
function talk(index: number, writer: Writer, at: number): PostComment[] {
  const [first, second] = [3, 4].map((step) => neighbours[(index + step) % neighbours.length]);
  const guest = first.id === writer.id ? second : first;
  const [question, answer] = questions[index % questions.length];
  return [
    { writer: guest, text: question },
    { writer, repliesTo: guest, text: answer },
    { writer: official, text: '谢谢分享！愿家里的每一天都有好心情。' },
  ]
    .slice(0, 3 - (index % 4))
    .map((comment, place) => ({
      ...comment,
      commentId: 610_000 + index * 10 + place,
      at: at + (place + 1) * 600_000,
    }));
}

export function seedPosts({ owner, resident }: People): Post[] {
  // The given fields are spread last, so they replace the defaults, such as the writer, the hour
  // or the empty comments. The praise count lies between 6 and 95 and depends on the number alone:
  // 6001 gives 6 + 7 = 13.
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
  // Writers and homes both repeat after seven, so a neighbour keeps the same home in each post.
  // The eleven texts and three closings pair up differently for 22 posts, so no text appears
  // twice.
  const ofOwners = [
    {
      writer: resident,
      text: '住满一年来交作业：没有开裂，没有返工，只是绿植又多了六盆。',
      pictures: roomsOf(0, 3, 'cream'),
      home: ['上海市', '浦江晴川'],
    },
    {
      writer: owner,
      text: '效果图出来了，爸妈看了都说省心，就照这个装！',
      pictures: roomsOf(1, 4, 'nordic'),
      home: ['杭州市', '云栖澜庭'],
    },
    ...Array.from({ length: 22 }, (_, index) => ({
      writer: neighbours[index % neighbours.length],
      text: texts[index % texts.length] + closings[index % closings.length],
      pictures: roomsOf(index + 2, pictureCounts[(index + 2) % pictureCounts.length]),
      home: homes[index % homes.length],
    })),
  ].map(({ home: [cityName, buildingAddress], ...fields }, index) => {
    // Hours fall between 9 and 21: index 1 gives 9 + 14 % 13 = 10 and minute 17. The talk needs
    // this same time to come after its post.
    const at = daysAgo(index + 1, 9 + ((index * 5 + 9) % 13), (index * 17) % 60);
    const comments = talk(index, fields.writer, at);
    return post(6001 + index, index + 1, { ...fields, at, cityName, buildingAddress, comments });
  });
  const ofEditors = [articles[12], articles[5]].map(({ articleId, title, pictures }, index) =>
    post(6801 + index, 4 + index * 9, { articleId, text: title, pictures }),
  );
  // Takes texts 1, 5 and 9; a fourth title would ask for number 13, past the end of the list.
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
