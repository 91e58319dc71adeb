/*
 * Turns an order into the paperwork it should have at its present stage, as titled blocks ready
 * for PDF layout. The templates say from which stage a document exists and which stage counts as
 * its signing, and each builds its own clauses from the order. contractsOf selects the templates
 * by stage, then wraps the clauses between a block naming the parties and a signature block.
 * Nothing is stored here, so each call reflects the order as it stands.
 */
import { steward } from '../construction/phases';
import { dayText } from '../dates';
import { softList } from '../decorationHome/softList';
import { listed } from '../house/houseViews';
import { depositPaidFor } from '../order/ledger';
import { houseOf, type Order } from '../order/orders';
import { finalPriceOf } from '../order/price';
import { hasReached, reachedAt, type Stage } from '../order/stages';
import { customerNameOf } from '../order/whole/facts';
import type { PdfBlock, PdfDocument } from '../pdf/layOut';
import type { World } from '../World';

/**
 * The locale is fixed so that grouping doesn't depend on the machine: 128000 becomes 128,000元.
 */
const yuan = (amount: number) => `${amount.toLocaleString('en-US')}元`;

interface Template {
  title: string;
  /** The stage in which it is drawn up, and the one by which it is signed. */
  from: Stage;
  signedAt: Stage;
  isOffline?: boolean;
  clauses(order: Order, world: World): PdfBlock[];
}

const templates: Template[] = [
  {
    title: '置家服务合同',
    from: 'signing',
    signedAt: 'signed',
    // The second row is the final price less the deposit, so that the first two rows add up to the
    // third: a price of 200,000 with 5,000 paid leaves 195,000.
    clauses: (order, world) => [
      { heading: '第一条 服务内容' },
      `乙方按甲方确认的“${order.solution?.name}”方案，提供设计、硬装施工、软装配送与安装的整体服务。`,
      { heading: '第二条 合同价款' },
      {
        table: [
          ['款项', '金额', '支付时间'],
          ['定金', yuan(depositPaidFor(world, order.orderId)), '预定时'],
          ['合同款', yuan((finalPriceOf(order) ?? 0) - depositPaidFor(world, order.orderId)), '排期开工前'],
          ['合同总价', yuan(finalPriceOf(order) ?? 0), ''],
        ],
      },
      '合同总价为闭口价。除甲方书面确认的变更外，乙方不得另行收费。',
      { heading: '第三条 工期' },
      '工期以应用内的施工计划为准。因乙方原因延期的，每延期一日按合同总价的万分之二向甲方支付违约金。',
      { heading: '第四条 验收' },
      '施工分为开工交底、水电、瓦木、竣工四个节点。每个节点由乙方监理验收合格后邀请甲方评价；甲方提出问题的，乙方应及时整改。',
      { heading: '第五条 保修' },
      '自竣工之日起，表面工程与软装家具保修两年，水电等隐蔽工程保修五年。乙方在收到报修后24小时内响应。',
      { heading: '第六条 争议解决' },
      '因本合同发生争议的，双方应协商解决；协商不成的，可向房屋所在地人民法院起诉。本合同的电子文本与纸质文本具有同等效力。',
    ],
  },
  {
    title: '软装采购合同',
    from: 'signing',
    signedAt: 'signed',
    // Flattens rooms into one row per product, repeating the room name. Without soft furnishing
    // details the table keeps just its heading row.
    clauses: (order, world) => [
      { heading: '第一条 商品清单' },
      {
        table: [
          ['空间', '商品', '规格', '数量'],
          ...(softList(world, order).orderSoftDetailResultDto?.softRoomInfos ?? []).flatMap(
            ({ roomName, skuInfos }) =>
              skuInfos.map((item) => [roomName, item.productName, item.productSize, item.productCount]),
          ),
        ],
        widths: [1, 3, 3, 1],
      },
      { heading: '第二条 配送与安装' },
      '以上商品的价款已计入置家服务合同总价。硬装完工后，乙方负责配送、安装并清理包装。商品如有破损或与清单不符，乙方免费更换。',
    ],
  },
  {
    title: '定金协议',
    from: 'deposited',
    signedAt: 'deposited',
    // Both stages are the same, so this agreement doesn't appear before the stage that signs it.
    clauses: (order, world) => [
      { heading: '第一条 定金' },
      `甲方向乙方支付定金${yuan(depositPaidFor(world, order.orderId))}，用于预定上述房屋的设计与置家服务。签订置家服务合同后，定金全额抵作合同款。`,
      { heading: '第二条 设计服务' },
      '乙方收到定金后为甲方安排设计师，根据甲方提交的需求出具全屋方案。签约前，甲方可以调整方案与选材。',
      { heading: '第三条 退还' },
      '签订置家服务合同前甲方取消订单的，乙方在3个工作日内将定金原路退回。',
    ],
  },
  {
    title: '开工交底确认单',
    from: 'building',
    signedAt: 'building',
    isOffline: true,
    // Takes nothing from the order: the results are fixed text. The offline mark sends it to a
    // separate list in the reply.
    clauses: () => [
      { heading: '交底事项' },
      {
        table: [
          ['事项', '结果'],
          ['图纸与现场尺寸核对', '一致'],
          ['开关、插座与给排水点位', '已确认'],
          ['成品保护与物业手续', '已完成'],
        ],
      },
      `项目监理：${steward.name}`,
    ],
  },
];

/**
 * Keeps the order of the templates, which matters to callers that take the first contract.
 */
const templatesOf = (order: Order) => templates.filter(({ from }) => hasReached(order.stage, from));

/**
 * Counts offline documents too, and does so without building any clauses.
 */
export const contractCount = (order: Order) => templatesOf(order).length;

/** The contracts that an order has by now, filled in from its house and solution. */
export function contractsOf(world: World, order: Order): (PdfDocument & { isOffline?: boolean })[] {
  const customerName = customerNameOf(world, order);
  const { buildingAddress, roomAddress } = listed(world, houseOf(world, order));
  return templatesOf(order).map(({ title, signedAt, isOffline, clauses }) => {
    // Serves as both flag and date: without a value, the last block states when the contract takes
    // effect instead of showing signatures.
    const signed = reachedAt(order, signedAt);
    const blocks = [
      `订单编号：${order.orderId}\n甲方（客户）：${customerName}\n乙方（服务方）：Kelvra生活科技有限公司\n房屋地址：${buildingAddress}${roomAddress}`,
      ...clauses(order, world),
      { heading: '签署' },
      signed
        ? `甲方：${customerName}（已签署）\n乙方：Kelvra（已签章）\n日期：${dayText(signed)}`
        : '本合同自甲方付清合同款并确认清单之日起生效。',
    ];
    return { title, blocks, isOffline };
  });
}
