/**
 * Holds the fixed texts and goals of the points pages: tasks grouped by whether they start afresh
 * each day, and the questions of the help page. The sign-in name is a shared constant because
 * ledger entries are matched to tasks by title.
 */
export const SIGN_IN = '每日签到';

/** A task counts the ledger's entries under its name, which the feature that awards them books. */
const task = (
  taskName: string,
  awardIntegral: number,
  icon: string,
  taskDesc: string,
  openUrl: string,
  finishNumber = 1,
) => ({
  taskName,
  awardIntegral,
  imageUrl: `picture://icon/${icon}`,
  taskDesc,
  openUrl,
  finishNumber,
});

export const taskGroups = [
  {
    taskTypeName: '每日任务',
    isDaily: true,
    tasks: [
      task(SIGN_IN, 5, 'KVF', '连续签到，积分逐日递增', 'rn://user/KelIntegralPage'),
      task('阅读文章', 5, 'MY_CONTRACT', '在生活频道读完一篇文章', 'rn://life/LifeHomePage'),
      task('分享文章', 10, 'ART_GALLERY', '把喜欢的文章分享给好友', 'rn://life/LifeHomePage'),
    ],
  },
  {
    taskTypeName: '装修任务',
    isDaily: false,
    tasks: [
      task('确认设计需求', 100, 'DESION_PROGRAM', '管家发来需求后，在订单里确认', ''),
      task('评价晒单', 20, 'MY_ORDER', '评价已收货的商品并同步晒家', 'rn://decoration/OrderList', 3),
    ],
  },
];

/**
 * The sign-in answer names 50 points for the seventh day, the last entry of signInAwards, so the
 * two must be changed together.
 */
export const helpEntries = [
  { question: '什么是Kel积分？', answer: 'Kel积分是Kelvra生活回馈给用户的奖励，100积分相当于1元。' },
  {
    question: '怎样获得积分？',
    answer: '每日签到、阅读和分享文章、确认设计需求、评价晒单都能获得积分，详见福利任务。',
  },
  {
    question: '连续签到有什么好处？',
    answer: '连续签到的天数越多，当天的积分越高，第7天可得50积分；中断后从第1天重新计算。',
  },
  { question: '积分会过期吗？', answer: '积分长期有效，不可转让，也不能兑换现金。' },
];
