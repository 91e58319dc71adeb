import { cities } from './regions';

/** How far the service reaches, as every page and poster tells it. */
export const coverage = {
  provinceNum: new Set(cities.map(({ provinceId }) => provinceId)).size,
  projectNum: cities.flatMap(({ communities }) => communities).length,
  userNum: 12_860,
  designerNum: 160,
};
