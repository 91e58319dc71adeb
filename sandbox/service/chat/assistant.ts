/*
 * Supplies what the chat assistant says: sample messages of several types, replies chosen by
 * keywords, and the owner's past conversation. assistantReply picks a topic for an incoming
 * message, while earlierTalk gives whole days of turns for seeding a new conversation. Both yield
 * bare Content; ids, times and direction are added when addRow stores it.
 */
import type { HistoryRow } from '@/module/im/chat/ChatService';
import { publishPdf } from '../pdf/publishPdf';
import { writePdf } from '../pdf/writePdf';
import type { World } from '../World';

/**
 * The transcript is not part of the message: addRow takes it out and keeps it aside until the user
 * asks for the voice message as text.
 */
export type Content = Pick<HistoryRow, 'msgType' | 'content' | 'extras'> & { transcript?: string };

/**
 * Leaves msgType out, as addRow fills in 1, the type whose words assistantReply reads.
 */
const say = (content: string): Content => ({ content });

const picture = (room: string): Content => ({
  msgType: 3,
  extras: { fileUrl: `picture://room/${room}`, imgWidth: 1200, imgHeight: 800 },
});

const voice: Content = {
  msgType: 34,
  extras: { fileUrl: 'media://voice-message.wav', voicelength: 3000 },
  transcript: '您好，瓷砖明天上午送到工地，管家会现场验货。',
};

const video: Content = {
  msgType: 43,
  extras: {
    fileUrl: 'media://design.webm',
    thumbUrl: 'picture://room/modern-living',
    imgWidth: 640,
    imgHeight: 360,
  },
};

const card: Content = {
  msgType: 49,
  extras: {
    fileName: 'Kelvra服务流程',
    description: '从量房、设计到交付入住，每一步做什么、要多久，一页看懂。',
    thumburl: 'picture://room/nordic-living-33',
    appRouter: 'rn://decoration/ServiceProcessPage',
  },
};

const careGuide = {
  title: '新家入住保养指南',
  blocks: [
    '恭喜您即将入住新家。以下建议能让墙面、地板和家具长久如新。',
    { heading: '一、通风' },
    '交付后请每天开窗通风两小时以上，柜门和抽屉一并打开，持续一个月。',
    { heading: '二、日常保养' },
    {
      table: [
        ['部位', '方法', '周期'],
        ['木地板', '拧干的拖把顺纹擦拭', '每周'],
        ['布艺沙发', '吸尘，坐垫翻面', '每月'],
        ['五金铰链', '紧固螺丝，点少量润滑油', '每半年'],
      ],
    },
  ],
};

/**
 * A function, unlike the samples above, because publishing needs a world. The guide is written a
 * second time just to learn its size in bytes, so title, content and size all follow careGuide.
 */
const file = (world: World): Content => ({
  msgType: 44,
  extras: {
    fileName: `${careGuide.title}.pdf`,
    fileType: 'PDF',
    fileUrl: publishPdf(world, careGuide),
    fileSize: writePdf(careGuide).byteLength,
  },
});

export const samples = { video, file };

/**
 * The first pattern that matches wins, so the order matters: “设计图片” gets the picture and not the
 * answer on designs. Keep the g flag off these patterns, since test would then remember its
 * position from one message to the next.
 */
const topics: [RegExp, Content | ((world: World) => Content)][] = [
  [/图片/, picture('nordic-living')],
  [/语音/, voice],
  [/视频/, video],
  [/文件/, file],
  [/卡片/, card],
  [/撤回/, say('抱歉，这条消息发错了。')],
  [/支付|付款|定金|尾款|贷款/, say('您可以在“我的-收银台”查看待支付金额，支持支付宝、微信和银行卡支付。')],
  [/工地|施工|进度|验收/, say('施工进度每天更新，您可以在订单里点“施工进度”查看当天的工地播报。')],
  [/方案|设计|风格|户型/, say('设计师会在提交需求后的3天内出方案，方案完成后我会第一时间通知您。')],
  [/维修|报修|漏水|坏/, say('已为您记录，您也可以在“我的-极速报修”上传照片，管家会在24小时内联系您。')],
];

export function assistantReply(world: World, { msgType, content = '' }: Content): Content {
  // A missing msgType ends here as well, so pass a stored row, in which addRow has set the type.
  if (msgType !== 1) return say('收到啦，小Kel这就帮您看一下～');
  const reply =
    topics.find(([words]) => words.test(content))?.[1] ??
    say('您好，我是小Kel。回复“图片”“语音”“视频”“文件”或“卡片”，我把相应的资料发给您。');
  // The function of a topic runs only once the topic is chosen, so a question about payment
  // publishes no PDF.
  return typeof reply === 'function' ? reply(world) : reply;
}

/** The owner's conversation so far: the days since, then the owner and the assistant in turns. */
export function earlierTalk(world: World): [number, ...Content[]][] {
  // Speakers are not named: seed gives turns 0, 2, 4 to the owner and 1, 3, 5 to the assistant.
  // Adding or dropping a single turn in the middle swaps the speakers of all turns after it in
  // that day.
  const day = (age: number, ...turns: (string | Content)[]): [number, ...Content[]] => [
    age,
    ...turns.map((turn) => (typeof turn === 'string' ? say(turn) : turn)),
  ];
  // Days must run from the oldest to the newest, here from 44 days ago to 2. addRow never lets
  // time go back, so a day out of order would be squeezed in right after the row before it.
  return [
    day(
      44,
      '你好，我想了解一下整装',
      '您好，我是小Kel。整装包含硬装、家具和软装，交付后拎包就能入住。',
      '大概是怎样的流程？',
      card,
      '谢谢，我先看看',
      '好的，有问题随时找我～',
    ),
    day(
      40,
      '定金可以退吗？',
      '签约前定金可以全额退还，请放心。',
      '已经付好了',
      '收到！接下来请提交设计需求，说说每个房间想怎么用。',
    ),
    day(
      37,
      '书房想兼做客房，可以吗',
      '可以的，设计师会考虑沙发床或榻榻米。',
      '家里有猫，沙发要耐抓',
      '已备注：优先选择猫抓布面料。',
      '方案多久能出？',
      '一般3个工作日内。',
    ),
    day(
      22,
      '方案看到了，客厅有效果图吗',
      picture('nordic-living'),
      '很喜欢这个色调',
      '这是原木配雾绿的搭配，采光好的客厅特别合适。',
      '有没有实景视频？',
      video,
    ),
    day(
      15,
      '沙发能换成转角的吗',
      '可以，在方案里点“选配”就能更换，差价会实时显示。',
      '地板也能换？',
      '地板、墙漆、窗帘都可以换。',
      '换了之后工期会变吗',
      '标准产品不影响工期，定制产品会多7到10天。',
    ),
    day(
      9,
      '另一套房的瓷砖什么时候到？',
      voice,
      '需要我到现场吗',
      '不需要，验货照片会发在工地播报里。',
      '周末能去工地看看吗',
      '当然可以，请提前一天告诉管家，现场备有安全帽。',
    ),
    day(
      4,
      '入住前要通风多久？',
      '建议至少一个月，交付时会附空气检测报告。',
      '有保养说明吗',
      file(world),
      '收到',
      '不客气～',
    ),
    day(
      2,
      '合同在哪里签？',
      '确认方案清单后，在订单页就能在线签署。',
      '好的，我这两天看一下',
      '好的，签约后管家会联系您确定开工日期。',
      '👌',
    ),
  ];
}
