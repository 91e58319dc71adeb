import type { ContrastFurniture, ContrastInfo, ContrastRoom } from './types';

/** Space name, then class name; a row has one cell for each solution. */
export type SoftTable = Map<string, Map<string, ContrastFurniture[][]>>;
export type PictureTable = Map<string, (ContrastRoom | undefined)[]>;
export type Introduction = Pick<ContrastInfo, 'solutionDesignIdea' | 'advantage'> & { tagList: string[] };
export type SolutionHead = Pick<ContrastInfo, 'solutionName' | 'solutionHeadImgURL'>;

export interface CompareTables {
  dnaList: SolutionHead[];
  spaceCompareList: SoftTable;
  imgCompareList: PictureTable;
  descCompareList: Introduction[];
}

// Cells are written by position, so a name that a solution repeats joins its cell and shifts no column.

const roomsOf = (solutions: ContrastInfo[]) =>
  solutions.flatMap(({ spaceList }, column) =>
    (spaceList ?? [])
      .filter(({ roomUsageName }) => roomUsageName !== '全屋')
      .map((space) => ({ column, name: space.roomUsageName ?? '', space })),
  );

function entryOf<Value>(map: Map<string, Value>, key: string, create: () => Value): Value {
  const value = map.get(key) ?? create();
  map.set(key, value);
  return value;
}

export function combSoftData(solutions: ContrastInfo[]): SoftTable {
  const table: SoftTable = new Map();
  for (const { column, name, space } of roomsOf(solutions)) {
    const rows = entryOf(table, name, () => new Map<string, ContrastFurniture[][]>());
    for (const { classTwoName, furnitureList } of space.furnitureClassifyList ?? []) {
      const row = entryOf(rows, classTwoName ?? '', () => solutions.map(() => []));
      row[column].push(...(furnitureList ?? []));
    }
  }
  return table;
}

export function combImgData(solutions: ContrastInfo[]): PictureTable {
  const table: PictureTable = new Map();
  for (const { column, name, space } of roomsOf(solutions)) {
    const row = entryOf(table, name, () => solutions.map(() => undefined));
    row[column] = {
      roomUsageName: name,
      roomHeadImgURL: row[column]?.roomHeadImgURL || space.roomHeadImgURL,
      roomImgList: [...(row[column]?.roomImgList ?? []), ...(space.roomImgList ?? [])],
    };
  }
  return table;
}

export const combDescData = (solutions: ContrastInfo[]): Introduction[] =>
  solutions.map(({ tagList, solutionDesignIdea, advantage }) => ({
    tagList: tagList ?? [],
    solutionDesignIdea,
    advantage,
  }));

export const compareTables = (solutions: ContrastInfo[]): CompareTables => ({
  dnaList: solutions.map(({ solutionName, solutionHeadImgURL }) => ({ solutionName, solutionHeadImgURL })),
  spaceCompareList: combSoftData(solutions),
  imgCompareList: combImgData(solutions),
  descCompareList: combDescData(solutions),
});
