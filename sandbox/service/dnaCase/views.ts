/*
 * Shapes solutions, designs and goods into the records that the pages read. Furnishing is the
 * shared core: it applies changes to a design and groups the goods into pieces, and the scheme,
 * design and room rows take their furniture counts from it. The furniture and upgrade builders
 * start from the choices in offers.ts and add prices and pictures. Items, models or kinds with
 * nothing to choose are dropped, so the pages get no empty groups.
 */
import type {
  Designer,
  Furniture,
  FurnitureGroup,
  RoomDesign,
  Scheme,
  SpaceDesign,
  UpgradePackage,
} from '@/module/decoration/dnaCase/types';
import { designerIn } from '../designCase/designers';
import { softProduct } from '../order/whole/contents';
import { type Sku, seededSkuOf } from '../solution/catalogue/skus';
import { type Change, goodsOf, pieceCount, piecesOf } from '../solution/changes';
import { ideas } from '../solution/designs/ideas';
import { type Item, Kind } from '../solution/designs/items';
import { askedSolution, type Design, type Solution } from '../solution/designs/solutions';
import { sumOf } from '../solution/money';
import { priceDiffOf } from '../solution/prices';
import type { Style } from '../solution/styles';
import { offeredVersion } from '../solution/Version';
import { roomPicture, skuPicture } from '../solution/views/pictures';
import type { World } from '../World';
import { alternativesOf, upgradeKinds, upgradesIn } from './offers';

export const HARD_AND_SOFT = '硬装+软装';
/** The catalogue has no discount for taking a whole scheme. */
export const NO_DISCOUNT = '0%';

/**
 * The bound is exclusive: a price level of 1.14 falls in series 1, and 1.15 already in series 2.
 */
export const seriesOf = ({ priceLevel }: Style) =>
  priceLevel < 1.15 ? { seriesId: 1, seriesName: '悦享' } : { seriesId: 2, seriesName: '臻享' };

/** Rows by series, in the order of their first row. */
export function bySeries<Row extends { style: Style }>(rows: Row[]) {
  // A Set keeps insertion order, which gives the order of the series. Price levels 1.2, 1.0 and
  // 1.3 yield series 2 with two members, then series 1 with one.
  const ids = new Set(rows.map(({ style }) => seriesOf(style).seriesId));
  return [...ids].map((id) => {
    const members = rows.filter(({ style }) => seriesOf(style).seriesId === id);
    // members[0] exists because each id was taken from one of the rows.
    return { series: seriesOf(members[0].style), members };
  });
}

export function designerOf({ key }: Style): Designer {
  const { designerId, name, works } = designerIn(key);
  return {
    designerId,
    designerName: name,
    designerLables: ideas[key].tags.slice(0, 2).join('、'),
    headImgUrl: works[1],
  };
}

/**
 * Kinds missing from this table get the flag 0 in pieceView.
 */
const bomFlags: Partial<Record<Kind, number>> = { [Kind.curtain]: 1, [Kind.softCabinet]: 102 };

const pieceView = (item: Item, sku: Sku): Furniture => ({
  ...softProduct({ item, sku }),
  skuId: sku.skuId,
  brand: sku.brand,
  price: sku.price,
  lastCategoryName: sku.category.name,
  bomFlag: bomFlags[item.kind] ?? 0,
});

/**
 * Changes are optional; without them the goods are worked out from the design alone.
 */
export function furnishing(world: World, design: Design, changes?: readonly Change[]) {
  const goods = goodsOf(world, design, changes);
  const pieces = piecesOf(goods).map((parts) => {
    // A piece may consist of several parts. The first part supplies the general fields and the
    // replacement count, while names and prices are combined: parts at 300 and 200 show as one
    // piece at 500, their names joined by a plus sign.
    const [{ item, sku }] = parts;
    return {
      isGift: sku.isGift,
      view: {
        ...pieceView(item, sku),
        furnitureName: parts.map((part) => part.sku.name).join('+'),
        price: sumOf(parts.map((part) => part.sku.price)),
        replaceCount: alternativesOf(design, item).length,
        ...(item.kind === Kind.softCabinet && {
          guiBomQueryList: parts.map((part) => ({
            groupId: part.sku.skuId,
            defaultGroupId: part.item.skuId,
            defaultGroupNum: part.item.quantity,
          })),
          roomHeadImage: roomPicture(world, design, { changes }),
        }),
      },
    };
  });
  // The number is counted from the goods before gifts are split off, so it need not equal the
  // length of furnitureList.
  return {
    spaceName: design.room.markName,
    furnitureNum: pieceCount(goods),
    furnitureList: pieces.filter(({ isGift }) => !isGift).map(({ view }) => view),
    giftList: pieces.filter(({ isGift }) => isGift).map(({ view }) => view),
  };
}

/**
 * The scheme is shown in its offered version, and orderId is just passed through to the row. With
 * no discount, price and discountPrice are the same amount.
 */
export function schemeRow(world: World, solution: Solution, orderId?: number): Scheme {
  const { price } = offeredVersion(solution);
  const allImages = solution.designs.map((design) => roomPicture(world, design));
  return {
    programId: solution.solutionId,
    orderId,
    name: solution.name,
    style: solution.style.name,
    price,
    discount: NO_DISCOUNT,
    discountPrice: price,
    headImgUrl: allImages[0],
    allImages,
    tagList: ideas[solution.style.key].tags,
    category: HARD_AND_SOFT,
    furnitureNum: solution.designs.reduce(
      (count, design) => count + furnishing(world, design).furnitureNum,
      0,
    ),
  };
}

export function designRow(world: World, design: Design): SpaceDesign {
  const { seriesId, seriesName } = seriesOf(design.style);
  return {
    programId: design.solutionId,
    roomId: design.designId,
    name: askedSolution(design.solutionId).name,
    style: design.style.name,
    category: HARD_AND_SOFT,
    spaceName: design.room.markName,
    spaceSeriesId: seriesId,
    spaceSeriesName: seriesName,
    headImgUrl: roomPicture(world, design),
    furnitureNum: furnishing(world, design).furnitureNum,
    spacePrice: design.price,
    programDiscount: 0,
  };
}

export const roomDesign = (world: World, design: Design, isDefault: boolean): RoomDesign => ({
  spaceId: design.designId,
  spaceName: design.room.markName,
  spaceUseName: `${askedSolution(design.solutionId).name}${design.room.name}`,
  spaceStyleName: design.style.name,
  spaceSeriesName: seriesOf(design.style).seriesName,
  roomImgUrl: roomPicture(world, design),
  roomFurnitureNum: furnishing(world, design).furnitureNum,
  roomSalePrice: design.price,
  isDefault: isDefault ? 1 : 0,
});

export const furnitureGroups = (world: World, design: Design): FurnitureGroup[] =>
  design.items.flatMap((item) => {
    // Fixed furniture, items without a SKU and categories that cannot be replaced all give an
    // empty list, and returning [] lets flatMap drop the item.
    const alternatives = alternativesOf(design, item);
    if (!item.skuId || alternatives.length === 0) return [];
    // The item's own SKU must stay first: queryOptionalSoftList identifies a group by it. It gets
    // parentSkuId 0, and the alternatives point back to it. If the own SKU is 5001, an alternative
    // 5002 has parentSkuId 5001 and its price difference from the item.
    return {
      spaceId: design.designId,
      roomId: design.designId,
      spaceName: design.room.markName,
      spaceUseName: `${design.room.markName}${item.name}`,
      category: item.name,
      visualImg: roomPicture(world, design),
      furnitureList: [seededSkuOf(item.skuId), ...alternatives].map((sku, index) => ({
        ...pieceView(item, sku),
        parentSkuId: index === 0 ? 0 : item.skuId,
        price_diff: priceDiffOf(item, sku),
      })),
    };
  });

/** A package for each kind that can be bettered, with an item for each model and its colours as SKUs. */
export const upgradePackages = (designs: Design[]): UpgradePackage[] =>
  upgradeKinds.flatMap((kind) => {
    const upgrades = upgradesIn(designs, kind);
    const upgradeItems = kind.category.models.flatMap((name, model) => {
      // The position in the category's models is the model number that the SKUs carry, so
      // reordering the names would mislabel them.
      const ofModel = upgrades.filter(({ sku }) => sku.model === model);
      // Keeps the first upgrade of each colour. They arrive cheapest first, so grey at 200, oak at
      // 300 and grey at 500 leave grey at 200 and oak at 300.
      const colors = ofModel.filter(
        (upgrade) => upgrade === ofModel.find(({ sku }) => sku.color === upgrade.sku.color),
      );
      if (colors.length === 0) return [];
      // The spuId joins category and model: category 12 and model 3 give 123. It stays unique
      // while model numbers are below 10. At most four colours are listed, the cheapest ones.
      return {
        name,
        spuId: kind.category.id * 10 + model,
        roomDesc: `适用于${colors[0].roomNames.join('、')}`,
        skuInfos: colors.slice(0, 4).map(({ sku, fee }) => ({
          skuId: sku.skuId,
          pvsName: sku.color.name,
          pvsValue: skuPicture(sku),
          upgradeFee: fee,
          upgradeCostFee: fee,
          discountUpgradeFee: fee,
        })),
      };
    });
    return upgradeItems.length > 0 ? { type: kind.type, upgradeTitle: kind.title, upgradeItems } : [];
  });
