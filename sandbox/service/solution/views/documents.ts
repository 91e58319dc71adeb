/*
 * Prepares what a customer can keep or read outside the solution pages: a picture set with a goods
 * list for an ordered solution, and a sample contract for a version. Both build a PDF from text
 * blocks and the same goods table, which lists rooms in the order of the selection with its
 * changes applied. Building either view publishes its PDF as part of the call and returns the
 * result of that.
 */
import { houseOf, type Order } from '../../order/orders';
import type { PdfBlock } from '../../pdf/layOut';
import { publishPdf } from '../../pdf/publishPdf';
import type { World } from '../../World';
import { goodsOf, type Selection } from '../changes';
import { askedSolution, designsOf } from '../designs/solutions';
import type { OrderedSolution, Version } from '../Version';
import { tourUrl } from './detail';
import { planPicture, roomPictures } from './pictures';

/**
 * Groups the digits by thousands, so 123456 reads 123,456元.
 */
const yuan = (amount: number) => `${amount.toLocaleString('zh-CN')}元`;

/** Everything in a selection, as a table for a PDF. */
const goodsTable = (world: World, { rooms, changes }: Selection): PdfBlock => ({
  widths: [2, 5, 2, 3, 2],
  table: [
    ['空间', '商品', '品牌', '颜色', '数量'],
    ...designsOf(rooms).flatMap((design) =>
      goodsOf(world, design, changes).map(({ item, sku }) => [
        design.room.markName,
        sku.name,
        sku.brand,
        sku.color.name,
        item.quantity,
      ]),
    ),
  ],
});

/**
 * One picture per room, from the first angle; the whole house has none and simply drops out, and
 * the floor plan closes the list. The solution itself is passed as the view, so its changes show
 * in the pictures.
 */
export const offlineView = (world: World, solution: OrderedSolution) => ({
  offlineImgs: [
    ...designsOf(solution.rooms).flatMap((design) => roomPictures(world, design, solution).slice(0, 1)),
    planPicture(solution.solutionId),
  ],
  offlineDetailListUrls: [
    publishPdf(world, {
      title: `${solution.name}方案清单`,
      blocks: [`方案总价：${yuan(solution.price)}`, goodsTable(world, solution)],
    }),
  ],
  designPreviewUrl: tourUrl(solution.solutionId),
});

/** The contract as the customer reads it before submitting a version. */
export const contractTemplate = (world: World, order: Order, version: Version) =>
  publishPdf(world, {
    title: '置家服务合同（样本）',
    blocks: [
      `甲方：${houseOf(world, order).customerName}`,
      '乙方：Kelvra',
      { heading: '一、服务内容' },
      `乙方按“${askedSolution(version.solutionId).name}”方案为甲方提供设计、施工及家具配送安装服务。`,
      { heading: '二、合同价款' },
      `方案总价为${yuan(version.price)}，扣除Kel升级权益等优惠后为合同总价，已付定金抵作合同款。`,
      { heading: '三、商品清单' },
      goodsTable(world, version),
    ],
  });
