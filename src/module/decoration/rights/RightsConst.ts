/** Silver and bronze came later, so their numbers don't follow their rank. */
export const RightsGrade = {
  NULL: -9999,
  NEW_RIGHTS: -1,
  NORMAL: 0,
  GOLD: 1,
  PLATINUM: 2,
  DIAMONDS: 3,
  SILVER: 4,
  BRONZE: 5,
} as const;

export const RightsConst = { RightsGrade };
