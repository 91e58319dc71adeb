import { firstPinyinOf } from '../community/pinyinOf';
import type { Province } from '../HomeBuildingService';

/** By the pinyin of their first characters; provinces that share it stay as they came. */
export const sortProvinces = (provinces: readonly Province[]): Province[] =>
  provinces
    .map((province) => ({ province, initial: firstPinyinOf(province.provinceName) }))
    .sort((one, other) => one.initial.localeCompare(other.initial))
    .map(({ province }) => province);
