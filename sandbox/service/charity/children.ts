import { worldPart } from '../World';

/** Invented people and villages. */
const seeds = [
  ['小禾', '安徽省', '六安市', '青溪镇竹园村', '12'],
  ['小舟', '安徽省', '六安市', '青溪镇石桥村', '7'],
  ['朵朵', '安徽省', '安庆市', '白鹭乡杏花村', '31'],
  ['阿川', '贵州省', '毕节市', '云岭乡半坡村', '5'],
  ['苗苗', '贵州省', '铜仁市', '松溪镇茶山村', '18'],
  ['星星', '江苏省', '宿迁市', '柳集镇河西村', '46'],
  ['小树', '河南省', '信阳市', '稻香镇南湾村', '9'],
];

/** The children whose homes have no order yet. */
export const waitingChildren = worldPart(() =>
  seeds.map(([name, province, city, village, houseNo], index) => ({
    childrenId: 4101 + index,
    liveId: 4201 + index,
    name,
    mobile: `139****${2318 + index * 607}`,
    location: `${province} ${city}`,
    detailedAddress: `${village}${houseNo}号`,
    address: { type: 2, province, city, community: village, roomNo: houseNo },
  })),
);

/** The orders for children's homes. Whoever starts one is no customer by it. */
export const charityOrderIds = worldPart(() => new Set<number>());
