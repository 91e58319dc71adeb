import type { Id } from '@/services';
import type { SolutionType } from '../decorate/DecorateConst';

interface SolutionHouse {
  orderId?: Id | null;
  houseTypeId?: Id | null;
  customerHouseId?: Id | null;
  zoneId?: Id | null;
  buildingId?: Id | null;
  houseName?: string | null;
}

export interface SolutionDetailParams {
  programId?: Id;
  solutionVersionId?: Id;
  orderId?: Id;
  /** Without it the page shows the kind that the model holds. */
  dataType?: SolutionType;
  experienceVirtual?: boolean;
  /** Another detail page opened this one. */
  isFromSelf?: boolean;
  /** A charity activity opened the page. */
  isActivity?: boolean;
  /** The design choice opened the page, so the bar offers to choose the solution instead of signing it. */
  choice?: { isSelected: boolean; onChoose(): void };
  houseInfo?: SolutionHouse;
  localFrom?: string;
  /** These three name the staff member who shares the solution. */
  morvel_userName?: string;
  morvel_tessikUserId?: Id;
  morvel_app?: boolean | string;
  /** Some openers pass these two; the page shows all rooms of any type. */
  solutionType?: number;
  roomIdList?: Id[];
}

/** The order of the demonstration house. */
export const DEMO_ORDER_ID = 10041520;

/** In a link a flag is text. */
export const isOn = (flag: unknown): boolean => !!flag && flag !== 'false';
