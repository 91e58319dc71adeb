/*
 * Describes the mall's data as its components read it, and turns a category into the params of its
 * product list. Descriptive fields are optional, so readers have to cope with gaps, while ids and
 * the lists of `MallSections` are required.
 */
import type { Id } from '@/services';

export interface Artwork {
  worksId: Id;
  worksPicUrl?: string;
  worksName?: string;
  /**
   * A missing price is shown as a bare "¥" on the artwork cards.
   */
  price?: number;
  artistName?: string;
  /**
   * Width divided by height, so a value above 1 gives a picture that is wider than high.
   */
  widthHeightRatio?: number;
}

export interface ArtCategory {
  artCategoryId?: number;
  artCategoryName?: string;
}

export interface FrontCategory {
  frontCategoryName?: string;
  frontCategoryIcon?: string;
  frontCategoryImage?: string;
  artCategoryInfo?: ArtCategory[];
}

export interface Banner {
  picUrl?: string;
  bannerUrl?: string;
}

export interface ArtistRecommendation {
  recommendImage?: string;
  artistId: Id;
}

export interface MallSections {
  bannerList: Banner[];
  artList: Artwork[];
  artistRecommendInfoList: ArtistRecommendation[];
  frontCategoryInfoList: FrontCategory[];
}

/** The params of the category's product list; none for a category that has nothing to list. */
export const categoryParams = ({ frontCategoryName, artCategoryInfo }: FrontCategory) =>
  artCategoryInfo?.length ? { category: frontCategoryName, ids: JSON.stringify(artCategoryInfo) } : undefined;
