/*
 * Turns a soft item and its recorded choice into the model that a row is drawn from. `softRows`
 * picks the builder by the data the item carries: a curtain group, a cabinet or a piece of
 * furniture. The builders show the chosen product where there is one and the designed one
 * otherwise, and give a price only for a choice, since it is a difference from the design. They
 * change nothing themselves; the presses they attach lead to the action functions.
 */
import type { ImageSourcePropType } from 'react-native';
import { sameId } from '@/services';
import { DecorateAction } from '../../decorate/DecorateAction';
import { DecorateConst, ItemKind, ItemStatus } from '../../decorate/DecorateConst';
import { isSpaceSupportVisual } from '../../decorate/draft/spaces';
import { changePrice } from '../../decorate/kinds/itemKinds';
import type { Cabinet, Group, SoftAddOn, SoftSku } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { customizeCabinet, openCabinet, openGroup } from './hardActions';
import {
  CHOOSE_AGAIN,
  exactPrice,
  isOffShelf,
  type RowLabel,
  type RowModel,
  type RowState,
  type RowTarget,
  roundedPrice,
} from './RowModel';
import { onCurtainSelectionItemClick, onSoftSelectionItemClick } from './softActions';

/** Values of `showFreeFlag`. */
const GIFT = 2;
const GIFT_ON_OFFER = 4;
/**
 * Other flags, including the default 0, find no entry and leave the row without a badge.
 */
const badges: Record<number, ImageSourcePropType | undefined> = {
  [GIFT]: DecorateImages.gifts_big,
  [GIFT_ON_OFFER]: DecorateImages.recommended_small,
};

/**
 * Labels appear in the order in which the caller writes the keys: { customizable: true, visual:
 * false } gives ['customizable'].
 */
const labelsOf = (flags: Partial<Record<RowLabel, boolean>>) =>
  (Object.keys(flags) as RowLabel[]).filter((label) => flags[label]);

/**
 * ('吊灯', 2) gives '吊灯 x2', while a count of 1, 0 or undefined gives the bare title.
 */
const counted = (title = '', count = 1) => (count > 1 ? `${title} x${count}` : title);

/**
 * Mixes two sources on purpose: picture, brand, count and badge follow the sku in use, but whether
 * the item can be customized depends on the designed one.
 */
function furnitureRow(
  target: RowTarget,
  { replaced, spaceBedNotFit }: RowState,
  designed: SoftSku,
): RowModel {
  const { page, space, item } = target;
  const chosen = replaced?.furnitureSelected;
  const sku = chosen ?? designed;
  const { skuId, furnitureType, showFreeFlag = 0 } = sku;
  const title = chosen?.lastCategoryName ?? item.lastCategoryName;
  const isGone = isOffShelf(sku);
  const isCustomProduct = sku.productType === ItemKind.customFurniture;
  // A hidden brand leaves `false` in the description's list, which `filter(Boolean)` drops, so no
  // stray space remains before the name.
  const hidesBrand = isCustomProduct || sameId(item.lastCategoryId, DecorateConst.CUSTOMIZED_CURTAINS_ID);
  // Only mattress rows carry this hint, although the flag holds for the whole space. The off-shelf
  // warning takes precedence over it.
  const misfit =
    item.itemType === ItemKind.mattress && spaceBedNotFit ? '床垫尺寸与床不匹配，请更换' : undefined;
  const verb = designed.appCustomizable ? '定制' : '替换';
  // An off-shelf choice loses its price unless it is a gift: a difference of -30 is hidden with
  // flag 0 and shown with flag 2. The action is missing when the design is not customizable and
  // the item may not be replaced.
  return {
    mark: 'fixed',
    isOffShelf: isGone,
    product: {
      picture: sku.smallImage,
      badge: badges[showFreeFlag],
      title: counted(title, sku.itemCount),
      labels: labelsOf({
        customProduct: isCustomProduct,
        customizable: designed.furnitureType === 1,
        visual: item.visibleFlag === 1 && isSpaceSupportVisual(space),
      }),
      description: [!hidesBrand && sku.brand, sku.furnitureName].filter(Boolean).join(' '),
      price:
        chosen && (showFreeFlag === GIFT || !isGone)
          ? roundedPrice(changePrice(replaced, ItemStatus.replaced))
          : undefined,
      warning: isGone ? CHOOSE_AGAIN : misfit,
      open: () => page.navigation.navigate('SoftSkuDetailPage', { skuId, furnitureType, skuName: title }),
    },
    action:
      designed.appCustomizable || DecorateAction.isReplaceEnableSelection(item)
        ? {
            label: showFreeFlag === GIFT_ON_OFFER ? '可选择赠品' : verb,
            // Both skus go along, because the page needs the present choice and the callback
            // reports the change against the design.
            press: () => onSoftSelectionItemClick(target, sku, designed),
          }
        : undefined,
  };
}

function curtainRow(target: RowTarget, { replaced }: RowState, designed: Group): RowModel {
  const chosen = replaced?.bomGroupSelected;
  // Fields of the chosen group win and those it lacks come from the design. A field that is
  // present but undefined still hides the designed value.
  const group = { ...designed, ...chosen };
  return {
    mark: 'fixed',
    product: {
      picture: group.groupImage,
      badge: badges[group.showFreeFlag ?? 0],
      title: group.categoryName,
      labels: labelsOf({
        customizable: !chosen,
        visual: group.visibleFlag === 1 && isSpaceSupportVisual(target.space),
      }),
      description: group.groupDesc,
      price: chosen ? exactPrice(changePrice(replaced, ItemStatus.replaced)) : undefined,
      open: () => openGroup(target, group),
    },
    action: {
      label: group.showFreeFlag === GIFT_ON_OFFER ? '可选择赠品' : '替换',
      press: () => onCurtainSelectionItemClick(target, group, designed),
    },
  };
}

function cabinetRow(target: RowTarget, { replaced }: RowState, designed: Cabinet): RowModel {
  // The item's own name and picture come first, and the group's step in only when they are
  // undefined.
  const { category, itemName = designed.groupName, itemImage = designed.groupImage } = target.item;
  // Unlike a curtain, a chosen cabinet is not merged with the designed one; the presses receive
  // one or the other whole.
  const chosen = replaced?.cabinetBomGroup;
  return {
    mark: 'fixed',
    product: {
      picture: designed.groupImage,
      title: category,
      labels: labelsOf({ customizable: !chosen }),
      description: itemName,
      price: chosen ? exactPrice(changePrice(replaced, ItemStatus.replaced)) : undefined,
      open: () => openCabinet(target, chosen ?? designed, itemName, itemImage),
    },
    action: { label: '定制', press: () => customizeCabinet(target, chosen ?? designed) },
  };
}

/**
 * Gives at most one row. An empty `bomGroupList` falls through to the next check, and an item with
 * none of the three gives no row.
 */
export function softRows(target: RowTarget, state: RowState): RowModel[] {
  const { bomGroupList, cabinetBomGroup, furnitureDefault } = target.item;
  if (bomGroupList?.[0]) return [curtainRow(target, state, bomGroupList[0])];
  if (cabinetBomGroup) return [cabinetRow(target, state, cabinetBomGroup)];
  return furnitureDefault ? [furnitureRow(target, state, furnitureDefault)] : [];
}

/** The editor only shows these: no press adds or drops one. */
export const softAddOnRow = (entry: SoftAddOn, isSelected: boolean): RowModel => ({
  mark: isSelected ? 'checked' : 'unchecked',
  product: {
    picture: entry.skuImgUrl,
    title: counted(entry.categoryName, entry.skuCount),
    description: isSelected ? entry.skuDesc : '默认不含，可以勾选',
    price: isSelected ? exactPrice(entry.priceDiff) : undefined,
  },
});
