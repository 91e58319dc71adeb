/*
 * Declares the server calls about schemes, their spaces and what can be added to them. Each static
 * field binds a path to the types of its body and payload, and callers use its send method and get
 * an envelope with code and obj. Nearly all payload fields are optional in the types, so callers
 * have to allow for missing lists.
 */
import { BaseService, type Id } from '@/services';
import type { ContrastInfoRecord } from '../../compare/solutions/types';
import type {
  AddBag,
  CustomerInfo,
  FurnitureGroup,
  HardStandardSpace,
  ReplaceRoom,
  SchemeDetail,
  SchemeList,
  SpaceDetail,
  UpgradePackage,
} from '../types';

/**
 * Taken off the class to keep the declarations short. It is therefore called without a this value,
 * and it must not come to depend on one.
 */
const { operation } = BaseService;

/**
 * The pair of ids that names a customer's house, shared by the bodies of the scheme list and the
 * comparison.
 */
interface OfHouse {
  houseProjectId?: Id;
  customerHouseId?: Id;
}

export class ProductProgramService extends BaseService {
  static getUserSpecificProgram = operation('/productprogram/getUserSpecificProgram')<
    OfHouse & { accessToken?: string },
    SchemeList
  >();
  static getProgramDetailById = operation('/productprogram/getProgramDetailById')<
    { orderId?: Id; orderType?: number; programId?: Id },
    SchemeDetail
  >();
  static getSpaceDetailById = operation('/productprogram/getSpaceDetailById')<
    { spaceId?: Id },
    SpaceDetail
  >();
  /**
   * The type of source admits no number but 1.
   */
  static queryHardStandardDetail = operation('/productprogram/queryHardStandardDetail')<
    { programId?: Id; orderId?: Id; source?: 1 },
    { spaceList?: HardStandardSpace[] }
  >();
  static getUserInfo = operation('/productprogram/getUserInfo')<{ customerHouseId: Id }, CustomerInfo>();
  static querySolutionStandardUpgrades = operation('/productprogram/querySolutionStandardUpgrades')<
    { orderType: number; programId?: Id; roomIdList: Id[] },
    { upgradesList?: UpgradePackage[] }
  >();
  /**
   * An element may be undefined, because for a whole-case order the list is built from a program
   * id that can be missing.
   */
  static queryAddBagByProgramIds = operation('/productprogram/queryAddBagByProgramIds')<
    { programIdList: (Id | undefined)[] },
    { addBagList?: AddBag[] }
  >();
  static queryOptionalSoftList = operation('/productprogram/queryOptionalSoftList')<
    { roomId?: Id; skuId?: Id },
    { optionalSoftList?: FurnitureGroup[] }
  >();
  /**
   * The literal types allow zero for both ids and nothing else. No payload type is given, so
   * callers should read just the code.
   */
  static judgeSolutionExtraInfo = operation('/productprogram/judgeSolutionExtraInfo')<{
    programId: 0;
    spaceId: 0;
  }>();
  static querySolutionExtraInfo = operation('/productprogram/querySolutionExtraInfo')<
    { roomIds: Id[]; programIds: Id[] },
    { optionalSoftSpaceList?: FurnitureGroup[] }
  >();
  static queryOptionalSpaceList = operation('/productprogram/queryOptionalSpaceList')<
    { programId?: Id },
    { replaceRoomList?: ReplaceRoom[] }
  >();
  static queryContrastInfo = operation('/productprogram/queryContrastInfo')<
    OfHouse & { zoneId?: Id; houseTypeId?: Id },
    ContrastInfoRecord
  >();
}

/**
 * Merges the class into the global ServiceCalls interface. This exists for the type checker and
 * adds nothing at run time.
 */
declare global {
  interface ServiceCalls {
    ProductProgramService: typeof ProductProgramService;
  }
}
