import type { Navigation } from 'pre_box';
import type { ImageSourcePropType } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { spaceKey } from '../../decorate/draft/spaces';
import type { Item, SelectionMaps, Space } from '../../decorate/types';
import type { EditorStore } from '../editorStore';

/** What the rows need of the editor page. */
export interface RowPage {
  editor: EditorStore;
  navigation: Pick<Navigation, 'navigate'>;
}

/** An item as designed, in its space. */
export interface RowTarget {
  page: RowPage;
  space: Space;
  item: Item;
}

/** The item's records in the selection maps. */
interface ItemRecords {
  replaced?: Item;
  added?: Item;
  removed?: Item;
}

export interface RowState extends ItemRecords {
  readingMode: boolean;
  isOrder: boolean;
  orderSubStatus: number;
  spaceBedNotFit: boolean;
}

export interface RowProduct {
  picture?: string;
  placeholder?: ImageSourcePropType;
  /** In the corner of the picture. */
  badge?: ImageSourcePropType;
  title?: string;
  labels?: RowLabel[];
  description?: string;
  count?: string;
  price?: string;
  warning?: string;
  hint?: string;
  open?(): void;
}

export type RowLabel = 'customProduct' | 'customizable' | 'visual';

/** All that a row shows and does. */
export interface RowModel {
  mark?: 'fixed' | 'checked' | 'unchecked';
  toggle?(): void;
  /** The item's name, in a column of its own. */
  name?: string;
  isNameBold?: boolean;
  isOffShelf?: boolean;
  product: RowProduct;
  child?: RowProduct;
  /** Reading mode hides an action unless it is harmless. */
  action?: { label: string; press(): void; isHarmless?: boolean };
}

export function recordsOfItem(
  maps: SelectionMaps,
  space: Space,
  { superKey }: Item,
  side: 'hard' | 'soft',
): ItemRecords {
  const recordIn = (name: keyof SelectionMaps) => maps[name].get(spaceKey(space))?.get(String(superKey));
  if (side === 'soft')
    return { replaced: recordIn('softSelectionReplaceMap'), added: recordIn('softAddBagMap') };
  return {
    replaced: recordIn('hardSelectionReplaceMap') ?? recordIn('hardPackageReplaceMap'),
    added: recordIn('hardAddBagMap'),
    removed: recordIn('hardDeleteMap'),
  };
}

export const OFF_SHELF = '此商品已下架';
export const CHOOSE_AGAIN = '此商品已下架，请重新选择';

export const isOffShelf = (product?: { compareStatus?: number } | null): boolean =>
  product?.compareStatus === 1;

const signed = { sign: 'always', unit: '元', missing: '+0元' } as const;
export const exactPrice = (value?: number | null) => amount(value, signed);
export const roundedPrice = (value?: number | null) => amount(value, { ...signed, decimals: 1 });
export const groupedPrice = (value?: number | null) => amount(value, { ...signed, grouped: true });
