/*
 * Serves the page on which a customer looks through proposed product changes, reads the agreement
 * and confirms. Requests find the order first, then the batches within that order; the views and
 * the contract both draw on replacementsOf and amountOfBatch, so they show the same goods and sum.
 * Confirming checks the whole selection before anything is written. Staff can add a new waiting
 * batch while the order is between signing and checking.
 */
import type { ProductChangeBatch } from '@/module/decoration/productChange/ProductChangeBatch';
import { timeText } from '../dates';
import { type Call, number, Refusal } from '../endpoint';
import { isShared } from '../family/families';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { listed } from '../house/houseViews';
import { askedOrder, houseOf, type Order, orders } from '../order/orders';
import { hasReached } from '../order/stages';
import { publishPdf } from '../pdf/publishPdf';
import type { Sku } from '../solution/catalogue/skus';
import { idsOf } from '../solution/requests';
import { skuPicture } from '../solution/views/pictures';
import type { StaffActions } from '../staffActions';
import type { World } from '../World';
import {
  ApplyStatus,
  amountOfBatch,
  type Batch,
  batches,
  batchesOf,
  confirmBatches,
  isWaiting,
  nextProposal,
  replacementsOf,
} from './batches';

const Indicate = { added: 0, removed: 1 };

/** The customer's order with the newest waiting batch, else with the newest batch. */
function likeliestOrder({ world, user }: Call): Order | undefined {
  const own = orders(world).filter(({ ownerId }) => isShared(world, user, ownerId));
  const theirs = batches(world).filter((batch) => own.some(({ orderId }) => orderId === batch.orderId));
  // Relies on the list's order; a waiting batch wins over a newer decided one. Without batches the
  // id is undefined and no order matches.
  const batch = theirs.find(isWaiting) ?? theirs[0];
  return own.find(({ orderId }) => orderId === batch?.orderId);
}

function askedBatch(world: World, order: Order, batchId: unknown): Batch {
  // Only this order's batches are searched, so an id belonging to another order is refused like an
  // unknown one.
  const batch = batchesOf(world, order).find((each) => each.batchId === number(batchId));
  if (!batch) throw new Refusal('变更单不存在');
  return batch;
}

function customerOf(world: World, order: Order) {
  const { customerName, buildingAddress, roomAddress } = listed(world, houseOf(world, order));
  return {
    orderNum: String(order.orderId),
    customerName,
    customerAddress: `${buildingAddress}${roomAddress}`,
  };
}

const productName = ({ brand, name }: Sku) => `${brand} ${name}`;

/**
 * Each replacement gives two entries, the added product before the removed one. The time of
 * decision is sent as confirmTime for rejected batches as well.
 */
const batchView = (world: World, batch: Batch): ProductChangeBatch => ({
  batchId: batch.batchId,
  applyStatus: batch.status,
  createTime: timeText(batch.createdAt).slice(0, 16),
  confirmTime: batch.decidedAt ? timeText(batch.decidedAt).slice(0, 16) : undefined,
  changeAmount: amountOfBatch(world, batch),
  contractName: '《商品变更协议》',
  skuList: replacementsOf(world, batch).flatMap((line) =>
    (['added', 'removed'] as const).map((side) => ({
      indicate: Indicate[side],
      image: skuPicture(line[side]),
      productName: productName(line[side]),
      specifications: `${line.room} ${line[side].color.name} ${line[side].material} ×${line.item.quantity}`,
    })),
  ),
});

function contractOf(world: World, order: Order, batch: Batch) {
  const { orderNum, customerName, customerAddress } = customerOf(world, order);
  // The sign chooses the verb and the number is printed without it: -1200 reads as 减少1,200元, and 0
  // as 增加0元.
  const amount = amountOfBatch(world, batch);
  // Four cells a row, to fit the heading row and the four widths below.
  const rows = replacementsOf(world, batch).map(({ room, removed, added, item }) => [
    room,
    productName(removed),
    productName(added),
    item.quantity,
  ]);
  return {
    title: '商品变更协议',
    blocks: [
      `订单编号：${orderNum}\n甲方（客户）：${customerName}\n乙方（服务方）：Kelvra生活科技有限公司\n房屋地址：${customerAddress}`,
      { heading: '第一条 变更内容' },
      { table: [['空间', '删除商品', '新增商品', '数量'], ...rows], widths: [1, 3, 3, 1] },
      { heading: '第二条 变更价款' },
      `合同总价${amount < 0 ? '减少' : '增加'}${Math.abs(amount).toLocaleString('en-US')}元，多退少补。`,
      { heading: '第三条 生效' },
      '本协议自甲方在应用内确认之时起生效。置家服务合同的其他条款不变。',
    ],
  };
}

const handlers: Handlers = {
  '/productOrder/queryProductChangeList': ({ orderNum }, call) => {
    const { world } = call;
    // The order number is optional here; without one the customer's likeliest order is shown.
    const order = orderNum ? askedOrder(call, orderNum) : likeliestOrder(call);
    // Having no order with a batch is a normal case and gets an empty page, not a refusal.
    if (!order) return { orderNum: '', customerName: '', customerAddress: '', productChangeList: [] };
    const productChangeList = batchesOf(world, order).map((batch) => batchView(world, batch));
    return { ...customerOf(world, order), productChangeList };
  },
  '/productOrder/customerConfirm': ({ batchIds, orderNum, status }, call) => {
    const order = askedOrder(call, orderNum);
    // Repeats are removed first, or the changes of a batch named twice would be handed over twice.
    const named = [...new Set(idsOf(batchIds))].map((id) => askedBatch(call.world, order, id));
    // Confirming is the sole decision accepted: another status, or an empty selection, is refused.
    if (number(status) !== ApplyStatus.confirmed || named.length === 0)
      throw new Refusal('请选择要确认的变更');
    // One decided batch refuses the whole selection, which also stops a second confirmation of the
    // same batches.
    if (!named.every(isWaiting)) throw new Refusal('该变更已处理');
    confirmBatches(call.world, order, named);
  },
  '/orderContract/preview/changeOrder': ({ orderNum, batchId }, call) => {
    const { world } = call;
    const order = askedOrder(call, orderNum);
    return { fileUrl: publishPdf(world, contractOf(world, order, askedBatch(world, order, batchId))) };
  },
};

const staffActions: StaffActions = ({ world, order }) => {
  // Open from signed up to, but not including, checking.
  if (!order || !hasReached(order.stage, 'signed') || hasReached(order.stage, 'checking')) return [];
  // Worked out when the actions are listed; without a proposal the entry is undefined instead of
  // an action.
  const change = nextProposal(world, order);
  return [
    change && {
      label: 'Propose a product change',
      // Added in front to keep the newest first, which likeliestOrder depends on; void drops the
      // length that unshift returns.
      run: () =>
        void batches(world).unshift({
          batchId: world.newId(),
          orderId: order.orderId,
          status: ApplyStatus.waiting,
          changes: [change],
          createdAt: Date.now(),
        }),
    },
  ];
};

export default feature({
  handlers,
  staffActions,
  links: ['rn://decoration/CommodityChange', { link: 'rn://decoration/CommodityChange', user: 'new' }],
});
