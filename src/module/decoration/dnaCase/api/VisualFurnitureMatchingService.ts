import { BaseService, type Id } from '@/services';

export class VisualFurnitureMatchingService extends BaseService {
  static isSupportSKU = BaseService.operation('/visualFurnitureMatching/isSupportSKU')<
    { programId: Id | null },
    { supportSKU?: boolean }
  >();
  static spaceImg = BaseService.operation('/visualFurnitureMatching/spaceImg')<
    { solutionId?: Id | null; roomId?: Id; skuIdList: Id[]; width: number },
    { imgs?: string[] }
  >();
}

declare global {
  interface ServiceCalls {
    VisualFurnitureMatchingService: typeof VisualFurnitureMatchingService;
  }
}
