/**
 * Holds the fixed texts of a vote and its list of winners as plain data, with names and phone
 * numbers already masked.
 */
export const rules = {
  introduce:
    '参赛作品均为设计师今年完成的全屋方案。投票结束后，得票最多的三套作品获得“年度最佳设计”称号，我们还将从参与投票的用户中抽取幸运奖。',
  rule: '1. 登录后即可投票，每套作品限投一票；\n2. 可以为多套作品投票，投出后不能撤回；\n3. 以不正当方式获得的票数无效。',
};

export const winners = [
  { awards: '一等奖 扫地机器人', list: [{ mobile: '139****2716', name: '陈**', houseName: '云栖澜庭' }] },
  {
    awards: '二等奖 全棉四件套',
    list: [
      { mobile: '137****0582', name: '赵**', houseName: '云栖澜庭' },
      { mobile: '186****9341', name: '孙**', houseName: '紫麓山居' },
    ],
  },
];
