/*
 * Declares the calls that ask whether a program supports SKU matching and fetch pictures of a room
 * with given SKUs.
 */
import { BaseService, type Id } from '@/services';
import type { HardReplacement } from '../../decorate/api/solutionCalls';

export class VisualFurnitureMatchingService extends BaseService {
  /**
   * The programId key is required but may be null, so a caller without a program has to say so.
   */
  static isSupportSKU = BaseService.operation('/visualFurnitureMatching/isSupportSKU')<
    { programId: Id | null },
    { supportSKU?: boolean }
  >();
  static spaceImg = BaseService.operation('/visualFurnitureMatching/spaceImg')<
    {
      solutionId?: Id | null;
      roomId?: Id;
      /**
       * The SKUs are required, while the solution, the room and the hard replacements can be left
       * out.
       */
      skuIdList: Id[];
      replaceHardSkuIds?: HardReplacement[];
      /** Of the picture, in pixels. */
      width: number;
    },
    { imgs?: string[] }
  >();
}

declare global {
  interface ServiceCalls {
    VisualFurnitureMatchingService: typeof VisualFurnitureMatchingService;
  }
}
