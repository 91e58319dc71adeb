import { dayText } from '../dates';
import type { PlanName } from './plans';

export interface Zone {
  zoneId: number;
  zoneName: string;
  plans: PlanName[];
  buildings: number;
  floors: number;
  handoverDate: string;
}

export interface Community {
  buildingId: number;
  buildingName: string;
  address: string;
  zones: Zone[];
}

export interface City {
  cityId: number;
  cityName: string;
  provinceId: number;
  provinceName: string;
  communities: Community[];
}

/**
 * Cities; their communities with an address; their zones with floor plans, buildings, floors, and in how many months
 * they are handed over.
 */
const table = `
浙江省 330000 杭州市 330100
  云栖澜庭 西湖区转塘街道云河路18号
    一期 classic,family,suite 8 18 -6
    二期 suite,wide 6 26 3
  良渚拾光里 余杭区良渚街道古墩路1299号
    一期 compact,classic,family 12 11 -12
  钱江映月府 上城区望江街道之江路268号
    一期 suite,wide,villa 5 32 -3
浙江省 330000 宁波市 330200
  东湖晓筑 鄞州区首南街道它山堰路66号
    东区 classic,family 9 17 -7
江苏省 320000 南京市 320100
  紫麓山居 栖霞区仙林大道169号
    一期 family,suite,wide 10 18 -8
    二期 classic,suite 7 27 6
  江心云岸 建邺区江东中路388号
    一期 compact,classic,suite 6 33 -2
  秦淮旧里 秦淮区长乐路52号
    南苑 - 5 6 -208
江苏省 320000 苏州市 320500
  金鸡湖畔雅苑 工业园区星湖街218号
    一期 family,suite,villa 8 24 -5
  平江拾院 姑苏区人民路1520号
    一期 studio,compact 4 6 -13
上海市 310000 上海市 310100
  浦江晴川 浦东新区周浦镇康沈路960号
    一期 classic,family,suite 11 18 -17
  静安云邸 静安区灵石路709号
    一期 studio,compact,classic 4 28 -9
  松涛苑 松江区广富林路1188号
    西区 family,wide 14 14 -14
北京市 110000 北京市 110100
  西山晴雪 海淀区北清路81号
    一期 family,suite,wide 9 15 -1
  通惠新里 通州区新华东街256号
    一期 studio,compact,classic 12 21 -7
广东省 440000 广州市 440100
  珠江揽月 海珠区新滘中路168号
    一期 classic,family,suite 7 32 0
  白云山下 白云区云城西路88号
    一期 compact,family 8 28 -10
广东省 440000 深圳市 440300
  前海星河湾畔 南山区梦海大道5033号
    一期 studio,classic,suite 5 45 1
四川省 510000 成都市 510100
  锦里芳华 武侯区武侯祠大街231号
    一期 classic,family,suite 10 24 -6
  天府云锦 双流区天府大道南段1088号
    北区 suite,wide,villa 8 18 -3
湖北省 420000 武汉市 420100
  东湖听涛 武昌区东湖路152号
    一期 family,suite 9 33 -5
重庆市 500000 重庆市 500100
  两江天际 江北区北滨一路368号
    一期 classic,family,wide 6 42 -2
陕西省 610000 西安市 610100
  曲江书香里 雁塔区芙蓉东路99号
    一期 family,suite 8 26 -4
  曲江池南岸国际文化艺术社区 雁塔区曲江池南路与雁南五路交叉口东北角266号
    澜湾二期 family,suite,wide 12 33 -3
海南省 460000 三亚市 460200
`;

function endOfMonth(months: number): string {
  const now = new Date();
  return dayText(new Date(now.getFullYear(), now.getMonth() + months + 1, 0, 12).getTime());
}

export const cities: City[] = [];

for (const line of table.trim().split('\n')) {
  const [first, second, third, fourth, fifth] = line.trim().split(' ');
  const city = cities[cities.length - 1];
  if (line.startsWith('    ')) {
    const { buildingId, zones } = city.communities[city.communities.length - 1];
    zones.push({
      zoneId: buildingId * 10 + zones.length + 1,
      zoneName: first,
      plans: second === '-' ? [] : (second.split(',') as PlanName[]),
      buildings: Number(third),
      floors: Number(fourth),
      handoverDate: endOfMonth(Number(fifth)),
    });
  } else if (line.startsWith('  ')) {
    const buildingId = city.cityId + city.communities.length + 1;
    city.communities.push({ buildingId, buildingName: first, address: second, zones: [] });
  } else {
    cities.push({
      provinceName: first,
      provinceId: Number(second),
      cityName: third,
      cityId: Number(fourth),
      communities: [],
    });
  }
}
