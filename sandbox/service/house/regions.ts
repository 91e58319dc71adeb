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

/** Cities; their communities with an address; their zones with floor plans, buildings, floors and handover. */
const table = `
浙江省 330000 杭州市 330100
  云栖澜庭 西湖区转塘街道云河路18号
    一期 classic,family,suite 8 18 2026-06-30
    二期 suite,wide 6 26 2027-03-31
  良渚拾光里 余杭区良渚街道古墩路1299号
    一期 compact,classic,family 12 11 2025-12-31
  钱江映月府 上城区望江街道之江路268号
    一期 suite,wide,villa 5 32 2026-09-30
浙江省 330000 宁波市 330200
  东湖晓筑 鄞州区首南街道它山堰路66号
    东区 classic,family 9 17 2026-05-31
江苏省 320000 南京市 320100
  紫麓山居 栖霞区仙林大道169号
    一期 family,suite,wide 10 18 2026-04-30
    二期 classic,suite 7 27 2027-06-30
  江心云岸 建邺区江东中路388号
    一期 compact,classic,suite 6 33 2026-10-31
  秦淮旧里 秦淮区长乐路52号
    南苑 - 5 6 2009-08-31
江苏省 320000 苏州市 320500
  金鸡湖畔雅苑 工业园区星湖街218号
    一期 family,suite,villa 8 24 2026-07-31
  平江拾院 姑苏区人民路1520号
    一期 studio,compact 4 6 2025-11-30
上海市 310000 上海市 310100
  浦江晴川 浦东新区周浦镇康沈路960号
    一期 classic,family,suite 11 18 2026-08-31
  静安云邸 静安区灵石路709号
    一期 studio,compact,classic 4 28 2026-03-31
  松涛苑 松江区广富林路1188号
    西区 family,wide 14 14 2025-10-31
北京市 110000 北京市 110100
  西山晴雪 海淀区北清路81号
    一期 family,suite,wide 9 15 2026-11-30
  通惠新里 通州区新华东街256号
    一期 studio,compact,classic 12 21 2026-05-31
广东省 440000 广州市 440100
  珠江揽月 海珠区新滘中路168号
    一期 classic,family,suite 7 32 2026-12-31
  白云山下 白云区云城西路88号
    一期 compact,family 8 28 2026-02-28
广东省 440000 深圳市 440300
  前海星河湾畔 南山区梦海大道5033号
    一期 studio,classic,suite 5 45 2027-01-31
四川省 510000 成都市 510100
  锦里芳华 武侯区武侯祠大街231号
    一期 classic,family,suite 10 24 2026-06-30
  天府云锦 双流区天府大道南段1088号
    北区 suite,wide,villa 8 18 2026-09-30
湖北省 420000 武汉市 420100
  东湖听涛 武昌区东湖路152号
    一期 family,suite 9 33 2026-07-31
重庆市 500000 重庆市 500100
  两江天际 江北区北滨一路368号
    一期 classic,family,wide 6 42 2026-10-31
陕西省 610000 西安市 610100
  曲江书香里 雁塔区芙蓉东路99号
    一期 family,suite 8 26 2026-08-31
海南省 460000 三亚市 460200
`;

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
      handoverDate: fifth,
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
