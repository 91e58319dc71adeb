import { jsonLink, type SampleLinks } from '../sampleLinks';

const community = { zoneId: 3301011, zoneName: '云栖澜庭(一期)', buildingId: 330101 };
const city = { cityId: 330100, cityName: '杭州市', provinceId: 330000, provinceName: '浙江省' };

export const links: SampleLinks = [
  { link: 'rn://decoration/HousePropertyPage', allows: ['never ends loading'] },
  // It asks for the city that it doesn't know, and shows a visitor no telephone number.
  { link: 'rn://decoration/PerfectApartmentPage', allows: ['shows "请选择所在城市"', 'asks for no log-in'] },
  'rn://decoration/PerfectApartmentPage?customerHouseId=7001',
  'rn://decoration/PerfectApartmentSuccessPage?orderId=10014210&fromLocal=PerfectApartmentPage',
  'rn://decoration/CityPick',
  jsonLink('decoration/HousePick', { buildings: { ...city, buildingList: [community] } }),
  jsonLink('decoration/ZoneMatchPage', { data: [community] }),
  'rn://decoration/SeeApartmentPage?type=1',
  'rn://decoration/SeeApartmentPage?orderId=10013633',
  { link: 'rn://decoration/SubmitApartmentPage', user: 'new' },
  'rn://decoration/EditApartmentPage?customerHouseId=7001',
  'rn://decoration/SubmitApartmentSuccessPage?orderId=10014210&orderStatus=1',
  'rn://decoration/NonApartmentPage',
];
