/*
 * Turns a plain text table into the comments of owners, pairing each row with a community by
 * position. It all runs once, when the module loads, so the dates count back from that moment. The
 * whole list is there for paging, and a short excerpt goes into the "about us" block.
 */
import { daysAgo, dayText } from '../dates';
import { coverage } from '../house/coverage';
import { cities } from '../house/regions';
import { styles } from '../solution/styles';

/** How many days ago, the stars, who, and what. Newest first, one for each community. */
const table = `
4 5 陈先生 从设计到入住一百天出头，进度每天都能在手机上看到，省心。
9 5 吴女士 设计师很耐心，方案改了三版，最后的收纳我妈特别满意。
11 5 赵女士 硬装细节做得好，瓷砖对缝很整齐，验收一次通过。
19 4 孙先生 整体满意。中间台风停工了四天，管家提前打了电话，也按约补上了进度。
26 5 李女士 价格透明，清单上写什么就装什么，没有增项。
38 5 欧阳女士 水电隐蔽工程都有照片留底。上周想在玄关加一个感应灯，翻出当时的照片，十分钟就找到了线管的位置。
41 5 郑先生 报修第二天师傅就上门了，售后靠谱。
57 5 冯女士 效果图和实景几乎一模一样，朋友来了都问是谁设计的。
63 5 蒋先生 老房子层高低，设计师没有做满吊，客厅反而显高了。
80 4 何女士 沙发晚到了一周，门店先借了一套给我们用，这个处理方式很加分。
92 5 许先生 人在外地，全靠直播看工地，回来直接验收。
97 5 沈女士 插座点位是拿着我家电器清单一个个对出来的，住了半年没拉过一根插线板。
115 5 韩先生 厨房按我的身高定的台面，做饭腰不酸了。
131 5 唐女士 保洁做得比我想的细，窗槽里都没有灰。
148 5 曹先生 同小区有三家都是在这里装的，去邻居家看过实景才下的单。
160 4 彭女士 选材花的时间比想象中多，建议大家早点去门店摸一摸样品。
183 5 魏先生 孩子房的甲醛检测报告贴在门后了，老人也放心。
201 5 丁女士 预算卡得死，设计师帮忙把钱花在看得见的地方。
214 5 罗先生 验收时挑了三处小毛病，当天就改完。
246 5 秦女士 猫洞、猫爬架、封窗都一起做了，谢谢理解养猫人的设计师。
270 5 潘先生 父母自己盯的装修，操作很简单，看照片点确认就行。
295 5 顾女士 入住快一年，柜门没有一扇需要重新调。
322 5 崔先生 第二套房子还是选了这里。
`;

/**
 * One entry per community, in the order of the cities. Its length caps the comments: surplus rows
 * are cut off, and communities beyond the last row get none.
 */
const homes = cities.flatMap(({ cityName, communities }) =>
  communities.map(({ buildingName }) => ({ cityName, buildingName })),
);

/** What owners say of their finished homes, newest first. */
export const comments = table
  .trim()
  .split('\n')
  .slice(0, homes.length)
  .map((row, index) => {
    // Fields are split at single spaces, so a comment must not contain one; whatever followed it
    // would be lost.
    const [days, stars, userName, comment] = row.split(' ');
    const { cityName, buildingName } = homes[index];
    // Everything varied comes from the index, so it is the same on each run. Index 3 gives
    // 133****5107, since 3 * 7369 % 9000 is 4107, and one picture; index 2 gives three.
    return {
      userName,
      mobileHide: `13${index % 10}****${1000 + ((index * 7369) % 9000)}`,
      headImgUrl: `picture://face/${userName.endsWith('先生') ? 'man' : 'woman'}-${index}`,
      projectName: `${cityName}${buildingName}`,
      comment,
      starNum: Number(stars),
      commentDate: dayText(daysAgo(Number(days))),
      imgList: ['living', 'bedroom', 'kitchen']
        .slice(0, (index % 3) + 1)
        .map((kind) => `picture://room/${styles[(index * 3) % styles.length].key}-${kind}-${index + 1}`),
    };
  });

/**
 * The table runs from newest to oldest, so the slice takes the three latest comments.
 */
export const aboutUs = {
  provinceNum: coverage.provinceNum,
  projectNum: coverage.projectNum,
  userNum: coverage.userNum,
  commentList: comments.slice(0, 3),
};
