/**
 * Small checks on texts and arrays. The text checks answer undefined, not false, when the value is
 * no string; the two methods that remove elements change the caller's array and return that same
 * array.
 */
export class DataUtils {
  static isJSON(value: unknown): boolean | undefined {
    if (typeof value !== 'string') {
      console.log('It is not a string!');
      return undefined;
    }
    try {
      JSON.parse(value);
      return true;
    } catch {
      return false;
    }
  }

  static isInArr<T>(item: T, array: readonly T[] | null | undefined): boolean {
    return array?.some((element) => element === item) ?? false;
  }

  static spliceArrElement<T>(array: T[], item: T): T[] {
    // Runs backwards because `splice` moves later elements down; going forwards, the second of two
    // equal neighbours would be skipped.
    for (let index = array.length - 1; index >= 0; index--) {
      if (array[index] === item) array.splice(index, 1);
    }
    return array;
  }

  static clearArr<T>(array: T[]): T[] {
    array.length = 0;
    return array;
  }

  static isInStr(text: unknown, part: string): boolean | undefined {
    return typeof text === 'string' ? text.includes(part) : undefined;
  }
}
