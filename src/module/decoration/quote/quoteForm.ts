import type { HousePatternEntry, QuoteQuery } from './QuoteApi';

/** In the order of the configuration's ids, 1 to 5. */
const units = ['室', '厅', '厨', '卫', '阳台'];

export const usualLabels = ['2室', '1厅', '1卫'];

export const cleanArea = (text: string): string =>
  text
    .replace(/[^\d.]/g, '0.')
    .replace(/^\./, '')
    .replace(/\..*/, (fraction) => `.${fraction.replaceAll('.', '')}`)
    .replace(/^(\d+\.\d\d).*/, '$1');

export function pickerColumns(config: readonly HousePatternEntry[]): string[][] {
  if (!config.length) return usualLabels.map((label) => [label]);
  return units.map((unit, index) => {
    const counts = config.find((entry) => entry?.id === index + 1)?.optionList ?? [];
    return counts.filter(Number.isInteger).map((count) => `${count}${unit}`);
  });
}

/** The five counts. They are read by unit, since the wheel has only three columns without a configuration. */
export const countsOf = (labels: readonly string[]): string[] =>
  units.map((unit) => labels.find((label) => label.endsWith(unit))?.slice(0, -unit.length) ?? '0');

export function queryOf({ area, chamber, hall, kitchen, toilet, balcony, orderNum }: QuoteQuery): QuoteQuery {
  return { area, chamber, hall, kitchen, toilet, balcony, orderNum };
}

/** What the owner must still enter, if anything. */
export function missingInput({ area, chamber, hall, toilet }: QuoteQuery): string | undefined {
  if (area < 0) return '请输入你家的面积';
  if (Math.min(chamber, hall, toilet) < 0) return '请选择你家的户型';
}
