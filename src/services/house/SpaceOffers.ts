import type { Id } from '../request/Id';

/** One space as one scheme furnishes it. */
export interface SpaceDesign {
  programId?: Id;
  /** The design's own id. */
  roomId?: Id;
  /** The scheme's name. */
  name?: string;
  style?: string;
  category?: string;
  spaceName?: string;
  spaceSeriesId?: Id;
  spaceSeriesName?: string;
  headImgUrl?: string;
  furnitureNum?: number;
  spacePrice?: number | string;
  /** Per cent off when the whole scheme is taken. */
  programDiscount?: number;
}

export interface DesignSeries {
  seriesId?: Id;
  seriesName?: string;
  spaceProgramList?: SpaceDesign[];
}

export interface OfferedSpace {
  /** 1 is the living room. */
  spaceId?: Id;
  spaceName?: string;
  /** The spaces that take the same scheme when this one gets a design. */
  bindGroup?: (Id | { spaceId?: Id })[];
  spaceProgramList?: DesignSeries[];
}

/** The designs on offer for each space of a house type. */
export interface SpaceOffers {
  spaceList?: OfferedSpace[];
  bindDesc?: string;
}
