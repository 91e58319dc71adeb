/*
 * Works out from a frame's content, and partly from the house, which texts and steps a stage
 * shows. `stageOf` picks the stage's builder from `stages` and calls it; the builders test the
 * data in a fixed order, and the first match wins. The confirming stage relies on
 * `confirmBlockType`, which `canChooseDesign` uses as well, so both judge an order alike. Nothing
 * is stored or carried out here: a step only names its exit. `nodesOf` and `nodeName` supply the
 * list of stages and their names, with local values where the service sends none.
 */
import type { ImageSourcePropType } from 'react-native';
import { Code } from '@/component/common/constants/Code';
import { ArrayHelper } from '@/component/common/utils/ArrayHelper';
import type { HouseInfo } from '../../house/HouseInfo';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import type { FrameContent, FrameNode } from '../../mainFrame/MainFrame';
import aboutUs from '../../res/images/node_about.png';
import check from '../../res/images/node_check.png';
import confirmCase from '../../res/images/node_confirm.png';
import delivery from '../../res/images/node_delivery.png';
import designHome from '../../res/images/node_design.png';
import maintenance from '../../res/images/node_maintenance.png';
import type { Exit } from './exits';

const { CONFIRM_BLOCK_TYPE, NODE_ID } = HomeFrameConst;
/**
 * Taken off its object, so it is called without `this`. It has to be true for an empty object as
 * well as for a missing one, since the service's empty blocks are treated as absent.
 */
const { isJsonObjNull } = ArrayHelper;

/** What a stage tells its owner, and what can be done there; the main step stands last. */
export interface Stage {
  title: string;
  text: string;
  /**
   * May be empty, for a stage in which the owner has nothing to do yet.
   */
  steps: [label: string, exit: Exit][];
}

/**
 * An id outside `NODE_ID` gives undefined here; there is no fallback as in `stageOf`.
 */
export const nodePictures: Record<number, ImageSourcePropType> = {
  [NODE_ID.aboutUs]: aboutUs,
  [NODE_ID.designHome]: designHome,
  [NODE_ID.confirmCase]: confirmCase,
  [NODE_ID.delivery]: delivery,
  [NODE_ID.check]: check,
  [NODE_ID.maintenance]: maintenance,
};

/**
 * A missing amount becomes NaN and null becomes 0, so neither counts as paid.
 */
const isPaid = ({ masterOrderInfo }: FrameContent) => Number(masterOrderInfo?.paidMoney) > 0;

/**
 * This and `SIGNING` are sub-statuses that `isSigned` looks at only while the order's status is
 * `Code.state_sign`; a higher status is signed whatever the sub-status.
 */
const NOT_SIGNED = 161;
const SIGNING = 162;

/** The signing of the contract is over. */
const isSigned = ({ orderStatus = 0, orderSubStatus = 0 }: Partial<HouseInfo>) =>
  orderStatus > Code.state_sign ||
  (orderStatus === Code.state_sign && ![NOT_SIGNED, SIGNING].includes(orderSubStatus));

/** One of `CONFIRM_BLOCK_TYPE`. */
export function confirmBlockType(content: FrameContent, house?: Partial<HouseInfo> | null): number {
  const { solutionInfo, deliveryInfo, masterOrderInfo } = content;
  // The order of the checks matters: without a chosen solution nothing else counts, and a filled
  // delivery block then outranks both signature and payment.
  if (!solutionInfo?.solutionId) return CONFIRM_BLOCK_TYPE.noSolution;
  if (deliveryInfo && !isJsonObjNull(deliveryInfo)) {
    // A missing status counts as 0, so a delivery block without one still waits for construction.
    const isBuilding = (deliveryInfo.hardOrderStatus ?? 0) >= Code.HARD_STATE_ONSTRUCT;
    return isBuilding ? CONFIRM_BLOCK_TYPE.inConstruction : CONFIRM_BLOCK_TYPE.waitConfirmConstruct;
  }
  // Without a house both statuses default to 0, which counts as not signed.
  if (!isSigned(house ?? {})) return CONFIRM_BLOCK_TYPE.waitConfirmSolution;
  // An unpaid amount of 5 gives `waitPay` and 0 gives `payAlready`; so does a missing amount,
  // because NaN > 0 is false.
  return Number(masterOrderInfo?.unpaidMoney) > 0
    ? CONFIRM_BLOCK_TYPE.waitPay
    : CONFIRM_BLOCK_TYPE.payAlready;
}

/** The service takes another design until the contract is made, or the present one is paid in full. */
export const canChooseDesign = (content: FrameContent, house?: Partial<HouseInfo> | null): boolean => {
  const type = confirmBlockType(content, house);
  // A signed order has left `waitConfirmSolution` and so fails here. Before that, sub-status 162
  // or an unpaid amount of exactly 0 rules out a change, while an unknown amount doesn't.
  return (
    type === CONFIRM_BLOCK_TYPE.noSolution ||
    (type === CONFIRM_BLOCK_TYPE.waitConfirmSolution &&
      house?.orderSubStatus !== SIGNING &&
      content.masterOrderInfo?.unpaidMoney !== 0)
  );
};

/**
 * Needs an entry for each value that `confirmBlockType` can return, since `confirmStage` looks it
 * up without a fallback.
 */
const confirmStages: Record<number, Stage> = {
  [CONFIRM_BLOCK_TYPE.noSolution]: {
    title: '方案确认，从选一个喜欢的家开始',
    text: '确认方案后，清单、合同与付款都会列在这里',
    steps: [['去设计新家', 'designNode']],
  },
  [CONFIRM_BLOCK_TYPE.waitConfirmSolution]: {
    title: '方案已选定，核对清单后即可签约',
    text: '商品与工艺逐项列明，合同以这份清单为准',
    steps: [
      ['查看方案', 'solution'],
      ['核对并确认清单', 'confirmList'],
    ],
  },
  [CONFIRM_BLOCK_TYPE.waitPay]: {
    title: '合同已签署，支付后即可排期开工',
    text: '清单与您确认的方案完全一致',
    steps: [
      ['查看清单', 'list'],
      ['去支付', 'pay'],
    ],
  },
  [CONFIRM_BLOCK_TYPE.payAlready]: {
    title: '款项已付清，正在为您安排开工',
    text: '施工计划排定后会第一时间通知您',
    steps: [
      ['查看方案', 'solution'],
      ['查看清单', 'list'],
    ],
  },
  [CONFIRM_BLOCK_TYPE.waitConfirmConstruct]: {
    title: '方案已确认，施工计划已排定',
    text: '材料与施工队已锁定，开工前会再次提醒您',
    steps: [
      ['查看方案', 'solution'],
      ['查看清单', 'list'],
    ],
  },
  [CONFIRM_BLOCK_TYPE.inConstruction]: {
    title: '方案已确认，新家正按它施工',
    text: '施工中的每一项都以这份清单为准',
    steps: [
      ['查看方案', 'solution'],
      ['查看清单', 'list'],
    ],
  },
};

/** Delivery waits for the full payment and for the confirmed checklist, in either order. */
const signingStages = {
  waitBoth: {
    title: '合同已生成，请付款并确认清单',
    text: '付清款项、确认清单后，即可排期开工',
    steps: [
      ['核对并确认清单', 'confirmList'],
      ['去支付', 'pay'],
    ],
  },
  waitPayment: {
    title: '清单已确认，付清款项即可排期开工',
    text: '合同与您确认的清单完全一致',
    steps: [
      ['查看合同', 'contract'],
      ['去支付', 'pay'],
    ],
  },
  waitChecklist: {
    title: '款项已付清，请核对并确认清单',
    text: '采购与施工都以这份清单为准',
    steps: [
      ['查看合同', 'contract'],
      ['核对并确认清单', 'confirmList'],
    ],
  },
} satisfies Record<string, Stage>;

/**
 * Only `waitConfirmSolution` is divided further, by what is still open; the other block types map
 * straight to their entry.
 */
function confirmStage(content: FrameContent, house?: Partial<HouseInfo> | null): Stage {
  const type = confirmBlockType(content, house);
  if (type !== CONFIRM_BLOCK_TYPE.waitConfirmSolution) return confirmStages[type];
  // The service drops the block once the owner has confirmed the checklist.
  if (!content.confirmSolutionInfo) return signingStages.waitPayment;
  if (content.masterOrderInfo?.unpaidMoney === 0) return signingStages.waitChecklist;
  // Here the checklist is still open and the amount isn't known to be settled. Sub-status 162 with
  // 5 unpaid gives `waitBoth`; with 161 the general text for the block stays.
  return house?.orderSubStatus === SIGNING ? signingStages.waitBoth : confirmStages[type];
}

function designStage(content: FrameContent): Stage {
  // The deposit comes first: until something is paid, neither a finished design nor a submitted
  // demand is looked at.
  if (!isPaid(content)) {
    return {
      title: '交定金，锁定您的专属设计师',
      text: '设计师会按您的户型与生活习惯，量身设计新家',
      steps: [
        ['服务流程', 'process'],
        ['去交定金', 'pay'],
      ],
    };
  }
  // Tested before the demand, so a ready design is presented whatever state the demand is in.
  if (content.exclusiveSolutionInfo?.solutionId) {
    return {
      title: '您的专属方案出炉啦',
      text: '看看效果图与清单，喜欢就可以确认',
      steps: [
        ['查看需求', 'demand'],
        ['查看方案', 'exclusiveSolution'],
      ],
    };
  }
  if (isJsonObjNull(content.designDemandInfo)) {
    return {
      title: '告诉设计师，您想住进怎样的家',
      text: '三步填好设计需求，大约需要5分钟',
      steps: [['提交设计需求', 'demand']],
    };
  }
  return content.designDemandInfo?.isFinished
    ? {
        title: '新家的设计已完成',
        text: '当时提交的设计需求，可以随时回来看看',
        steps: [['查看设计需求', 'demand']],
      }
    : {
        title: '设计师正在设计您的新家',
        text: '方案完成后会第一时间通知您',
        steps: [['查看设计需求', 'demand']],
      };
}

function deliveryStage({ deliveryInfo }: FrameContent): Stage {
  const { hardOrderStatus: hard = 0, softOrderStatus: soft = 0 } = deliveryInfo ?? {};
  if (isJsonObjNull(deliveryInfo)) {
    return { title: '开工后，每天的进度都在这里', text: '硬装施工、软装配送，一目了然', steps: [] };
  }
  const isFurnishing = hard >= Code.HARD_STATE_OVER;
  // The last step is the main one, so hard work leads until it is over; reversing then puts the
  // soft progress last. The array is built anew on each call, so reversing it in place affects no
  // other stage.
  const steps: Stage['steps'] = [
    ['软装进度', 'softProgress'],
    ['硬装进度', 'hardProgress'],
  ];
  if (isFurnishing) steps.reverse();
  // Both parts have to be over. Soft work that ends first doesn't finish the stage.
  if (isFurnishing && soft >= Code.SOFT_STATE_OVER) {
    return { title: '施工与配送已全部完成', text: '过程中的每一步都留有记录', steps };
  }
  if (isFurnishing) return { title: '硬装已完工，家具正在送来', text: '送货前一天会与您约定时间', steps };
  return hard >= Code.HARD_STATE_ONSTRUCT
    ? { title: '新家正在施工中', text: '工地每天更新照片，随时可以看', steps }
    : { title: '施工计划已排定，准备开工', text: '开工前一天会通知您', steps };
}

/**
 * Steps are offered only between completion and acceptance: an empty block means it is too early,
 * and `isChecked` means it is done.
 */
const checkStage = ({ checkInfo }: FrameContent): Stage =>
  isJsonObjNull(checkInfo)
    ? { title: '完工后，邀请您逐项验收', text: '不满意的地方，我们马上整改', steps: [] }
    : checkInfo?.isChecked
      ? { title: '您已验收通过，欢迎回家', text: '感谢您把家交给我们', steps: [] }
      : {
          title: '新家已全部完工，请您验收',
          text: '对照方案逐项检查，有问题马上处理',
          steps: [
            ['反馈问题', 'feedback'],
            ['验收通过', 'accept'],
          ],
        };

const maintenanceStage = ({ maintenanceInfo }: FrameContent): Stage =>
  isJsonObjNull(maintenanceInfo)
    ? { title: '入住以后，我们一直都在', text: '报修、保养，在这里一键预约', steps: [] }
    : { title: '家里有小问题？交给我们', text: '说清情况，师傅按约上门', steps: [['一键报修', 'repair']] };

/**
 * The content plays no part, which lets this builder serve unknown nodes too. Without a house,
 * adding one becomes the main step.
 */
const aboutStage = (_: FrameContent, house?: Partial<HouseInfo> | null): Stage => ({
  title: '把家交给我们',
  text: '设计、施工、家具，一站式到家',
  steps: house
    ? [['了解服务流程', 'process']]
    : [
        ['了解服务流程', 'process'],
        ['添加我的房产', 'addHouse'],
      ],
});

/**
 * `checkStage`, `maintenanceStage` and `aboutStage` are constants read while the module loads, so
 * this table has to stand below them.
 */
const stages: Record<number, (content: FrameContent, house?: Partial<HouseInfo> | null) => Stage> = {
  [NODE_ID.aboutUs]: aboutStage,
  [NODE_ID.designHome]: designStage,
  [NODE_ID.confirmCase]: confirmStage,
  [NODE_ID.delivery]: deliveryStage,
  [NODE_ID.check]: checkStage,
  [NODE_ID.maintenance]: maintenanceStage,
};

/** An unknown node falls back to the stage that presents the service. */
export const stageOf = (
  nodeId: number | undefined,
  content: FrameContent,
  house?: Partial<HouseInfo> | null,
): Stage => (stages[nodeId ?? 0] ?? aboutStage)(content, house);

/**
 * Used by `nodeName` when the service's name is missing or empty; an id unknown here as well takes
 * the name of `aboutUs`.
 */
const nodeNames: Record<number, string> = {
  [NODE_ID.aboutUs]: '关于我们',
  [NODE_ID.designHome]: '设计新家',
  [NODE_ID.confirmCase]: '确认方案',
  [NODE_ID.delivery]: '施工交付',
  [NODE_ID.check]: '新家验收',
  [NODE_ID.maintenance]: '售后维保',
};

/** The service's name for the stage, else our own. */
export const nodeName = (nodeId = 0, nodeList: (FrameNode | null)[] = []): string =>
  nodeList.find((node) => node?.nodeId === nodeId)?.nodeName ||
  nodeNames[nodeId] ||
  nodeNames[NODE_ID.aboutUs]!;

/** The stages to show. A frame that came without them has all that we know. */
export function nodesOf(nodeList: (FrameNode | null)[]): (FrameNode & { nodeId: number })[] {
  // Drops null entries and nodes whose id is missing or 0: `[null, {}, { nodeId: 4 }]` leaves only
  // the node 4.
  const known = nodeList.flatMap((node) => (node?.nodeId ? [{ ...node, nodeId: node.nodeId }] : []));
  // One usable node is enough to keep the service's list; the local ids are never mixed into it.
  return known.length ? known : Object.values(NODE_ID).map((nodeId) => ({ nodeId }));
}
