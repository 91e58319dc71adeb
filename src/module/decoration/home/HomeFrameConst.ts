import type { HouseInfo } from '../house/HouseInfo';

interface HomeFrame {
  /** The route of the decoration home. */
  readonly homepage: 'HomePage';
  /** The house that the home shows; null without one. */
  selectedHouseInfo: HouseInfo | null;
}

/** What the pages of the bundle know of the decoration home. Only the home itself writes it. */
export const HomeFrameConst: HomeFrame = { homepage: 'HomePage', selectedHouseInfo: null };
