import type { City } from '../HouseInfo';
import { pinyinOf } from './pinyinOf';

/** A row of the city list: the head of a letter, or a city. */
export type CityRow = { type: 1; letter: string } | { type: 2; letter: string; data: City };

/** The cities in the order of their pinyin, each run of one letter under a head of its own. */
export function decorateFlatCity(cities?: readonly City[] | null): CityRow[] {
  const sorted = (cities ?? [])
    .map((data) => {
      const pinyin = pinyinOf(data.cityName);
      return { data, pinyin, letter: pinyin.charAt(0) || '#' };
    })
    .sort((one, other) => one.pinyin.localeCompare(other.pinyin));

  return sorted.flatMap(({ data, letter }, index): CityRow[] => {
    const row: CityRow = { type: 2, letter, data };
    return letter === sorted[index - 1]?.letter ? [row] : [{ type: 1, letter }, row];
  });
}
