/*
 * Holds the rules for cabinet selections: which option counts as chosen or standard, how a pick
 * enters the data and whether the data has changed. A cabinet's properties lie in two lists, and
 * an option's type tells which of them it belongs to. Input is left untouched; onSelect returns a
 * new list.
 */
import type { CabinetOption, CabinetProperty, CabinetTypeData } from '../types';

/**
 * Type 1 or undefined means dataList, any other number componentDataList.
 */
const listOf = (type = 1) => (type === 1 ? 'dataList' : 'componentDataList');
/**
 * Sensitive to key order, and blind to object keys whose value is undefined.
 */
const isSameJson = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

export class CabinetSelectionHelper {
  /** Tiles and tabs count a type's properties in this order. */
  static propertiesOf = (cabinet?: CabinetTypeData): CabinetProperty[] => [
    ...(cabinet?.dataList ?? []),
    ...(cabinet?.componentDataList ?? []),
  ];

  /**
   * A missing code becomes a dash on both sides, so a property without a selection matches an
   * option without a code.
   */
  static isChosen = (property: CabinetProperty, option: CabinetOption) =>
    (option.propertyValueCode ?? '-') === (property.selectPropertyValueCode ?? '-');

  /**
   * A missing isDefault counts as standard, a missing option does not.
   */
  static isStandard = (option?: CabinetOption) => Boolean(option) && (option?.isDefault ?? 1) === 1;

  static compareDataOrDataOriginal = isSameJson;

  static onSelect(
    list: CabinetTypeData[],
    option: CabinetOption,
    { cabinetTypeName }: CabinetTypeData,
  ): CabinetTypeData[] {
    const name = listOf(option.type);
    // The option's index counts within its own list, not across both: with 2 entries in dataList,
    // index 0 of type 2 changes the tile at place 2.
    const choose = (property: CabinetProperty, index: number) =>
      index === option.index
        ? { ...property, selectPropertyValueCode: option.propertyValueCode ?? '-' }
        : property;
    return list.map((cabinet) =>
      cabinet.cabinetTypeName === cabinetTypeName
        ? { ...cabinet, [name]: cabinet[name]?.map(choose) }
        : cabinet,
    );
  }

  /** Compares only the list that the last picked option belongs to. */
  static selectModalActionIsDisabled(
    working: CabinetTypeData[],
    saved: CabinetTypeData[],
    pressed: CabinetTypeData,
    type?: number,
  ): boolean {
    // If no name matches, the index is -1, both sides are undefined and compare as equal, and the
    // button is disabled.
    const at = working.findLastIndex(({ cabinetTypeName }) => cabinetTypeName === pressed.cabinetTypeName);
    return isSameJson(working[at]?.[listOf(type)], saved[at]?.[listOf(type)]);
  }
}
