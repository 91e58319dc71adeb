import { daysAgo, dayText } from '../dates';
import { cities } from '../house/regions';
import { styles } from '../solution/styles';

const texts = [
  '从设计到入住一百天出头，进度每天都能在手机上看到，省心。',
  '设计师很耐心，方案改了三版，最后的收纳我妈特别满意。',
  '硬装细节做得好，瓷砖对缝很整齐，验收一次通过。',
  '软装是整套搭配的，搬进来直接就能住，孩子的房间最惊喜。',
  '价格透明，清单上写什么就装什么，没有增项。',
  '水电隐蔽工程都有照片留底，以后检修不用愁。',
  '报修第二天师傅就上门了，售后靠谱。',
  '效果图和实景几乎一模一样，朋友来了都问是谁设计的。',
];
const names = ['陈先生', '吴女士', '赵女士', '孙先生', '李女士', '钱先生', '郑女士', '冯先生', '蒋女士'];

const homes = cities.flatMap(({ cityName, communities }) =>
  communities.map(({ buildingName }) => ({ cityName, buildingName })),
);

/** What owners say of their finished homes, newest first. */
export const comments = homes.map(({ cityName, buildingName }, index) => ({
  userName: names[index % names.length],
  mobileHide: `138****${1000 + ((index * 737) % 9000)}`,
  headImgUrl: `picture://face/comment-${index}`,
  projectName: `${cityName}${buildingName}`,
  comment: texts[index % texts.length],
  starNum: 5,
  commentDate: dayText(daysAgo(4 + index * 9)),
  imgList: ['living', 'bedroom', 'kitchen']
    .slice(0, (index % 3) + 1)
    .map((kind) => `picture://room/${styles[(index * 3) % styles.length].key}-${kind}-${index}`),
}));

export const aboutUs = {
  provinceNum: new Set(cities.map(({ provinceId }) => provinceId)).size,
  projectNum: homes.length,
  userNum: 12860,
  commentList: comments.slice(0, 3),
};
