import { DataUtils } from 'pre_box';

export const ArrayHelper = {
  isInArr: DataUtils.isInArr,
  spliceArrElement: DataUtils.spliceArrElement,

  /** Whether a value from JSON is missing or a record without fields. */
  isJsonObjNull: (value: object | null | undefined): boolean => !value || Object.keys(value).length === 0,

  merge: <A, B>(a: readonly A[], b: readonly B[]): (A | B)[] => [...a, ...b],
};
