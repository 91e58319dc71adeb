import type { Id } from '@/services';
import type { HardSku, Item, RoomPicture, SoftSku, Space, SwitchGroup } from '../decorate/types';

/** An item of a room, with what is chosen for it. */
export interface Category extends Item {
  spaceDesignId?: Id;
  isSoft?: boolean;
  /** Changed in this visit. */
  isSelected?: boolean;
}

export interface VisualSpace extends Space {
  hardItemList: Category[];
  optionalSoftResponseList: Category[];
  /** The picture on screen; `headImage` without it. */
  actualImage?: string;
}

/** An entry of the SKU list: furniture, a material or a switch group. */
export type SkuEntry = HardSku & SoftSku & SwitchGroup & { placeholder?: boolean };

export interface SortChoice {
  data: 'DEFAULT' | 'PRICE' | 'SALES';
  lift: boolean;
}

/** The picks of one filter section by name, for tracking. */
export interface FilterNames {
  propertyName: string;
  propertyValue: string[];
}

export interface Prompt {
  visible: boolean;
  title?: string;
  subTitle: string;
  actions: { label: string; active?: boolean; action?(): void }[];
}

export interface ViewAngles {
  /** A stale picture lacks the latest changes. */
  imageListInfo: (RoomPicture & { isStale?: boolean })[];
  currentVisualAngle?: Id;
}

export interface RenderRecord {
  itemType?: number;
  superKey?: string;
  categoryId?: Id;
  skuId?: Id | null;
  craftId?: Id;
  newSkuId?: Id | null;
  newCraftId?: Id;
  lastCategoryId?: Id;
  lastCategoryName?: string;
}

export interface RenderRequestData {
  hardSkuList: RenderRecord[];
  softSkuList: RenderRecord[];
  roomId?: Id;
  linkageSpaceType?: number;
  viewId?: Id;
  topic?: string;
  experienceVirtual?: boolean;
  /** Of a linked pair: 1 renders it, 2 renders it again after one of its rooms was restored. */
  requestFlag?: 1 | 2;
  versionRoomId?: Id;
  renderStatus?: number;
}

/** The last render of a room. */
export interface RenderTask {
  request: RenderRequestData;
  /** The page that began it, or has taken it up after that one closed. */
  owner: { isOpen: boolean };
  /** Unknown until the service has responded. */
  taskId?: Id;
  /** The same render, begun again by the question after a lost connection. Whichever ends first brings the picture. */
  repeats?: Id[];
  /** Rendered only because its linked room was. */
  isPartner?: boolean;
  isRunning: boolean;
}

export interface SchemeIds {
  hardBase?: number;
  hardUpgrade?: number;
  softBase?: number;
  softUpgrade?: number;
  customBase?: number;
  customUpgrade?: number;
}
