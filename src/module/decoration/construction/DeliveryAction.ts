import { Toast } from 'dovra-design';
import { failureStatus, type LoadStatus } from '@/component/load';
import type { NewestOnly } from '@/component/load/newestOnly';
import type { ChangingPage } from '@/component/page';
import { ask, FunNativeUtils, failText, type Id, listOf, sameId } from '@/services';
import {
  DeliveryService,
  type HardDetail,
  type NodeDetail,
  type NodeStatus,
  type OfOrder,
  type Verdict,
} from './DeliveryService';
import { type ConstructionNode, getNodeIndex, toNode } from './progress/ConstructionNode';

interface ProgressState {
  indicator: LoadStatus;
  hardDetail?: HardDetail;
  nodeStatusVos: ConstructionNode[] | null;
  /** The selected node. */
  nodeIndex: number;
  isLoadingNode?: boolean;
  /** The node that the open evaluation sheet is about. */
  evaluatedIndex?: number;
  isSatisfaction: boolean;
  isSending?: boolean;
  isShowResult?: boolean;
}

export interface ProgressPage extends ChangingPage<ProgressState> {
  readonly orderId?: Id;
  readonly hardRequests: NewestOnly;
  /** Set while the node that was asked for last is missing. */
  nodeFailure?: object;
}

export const initialProgress: ProgressState = {
  indicator: { status: 'loading' },
  nodeStatusVos: null,
  nodeIndex: 0,
  isSatisfaction: true,
};

const unavailable = '服务开小差';

function attachDetail(page: ProgressPage, index: number, nodeDetailData: NodeDetail) {
  page.setState(({ nodeStatusVos }) => ({
    nodeStatusVos:
      nodeStatusVos?.map((node, at) => (at === index ? { ...node, nodeDetailData } : node)) ?? null,
  }));
}

export class DeliveryAction {
  /** A failed reload leaves the content as it is, and resolves with false. */
  static async getHardDetail(page: ProgressPage): Promise<boolean> {
    const isNewest = page.hardRequests.begin();
    const isCurrent = () => isNewest() && page.scope.isOpen;
    if (!page.state.hardDetail) page.setState({ indicator: initialProgress.indicator });
    try {
      const hardDetail = await ask(DeliveryService.getHardDetail, { orderId: page.orderId });
      if (isCurrent()) DeliveryAction.operateHardDetail(page, hardDetail);
      return true;
    } catch (error) {
      if (isCurrent() && !page.state.hardDetail) page.setState({ indicator: failureStatus(error) });
      return false;
    }
  }

  static operateHardDetail(page: ProgressPage, hardDetail: HardDetail): void {
    const detailOf = ({ nodeId }: NodeStatus) =>
      page.state.nodeStatusVos?.find((node) => sameId(node.nodeId, nodeId))?.nodeDetailData ?? null;
    const nodes = listOf(hardDetail.nodeStatusVos).map((node, position) => ({
      ...toNode(node, position),
      // Shows until the newer one has arrived.
      nodeDetailData: detailOf(node),
    }));
    const nodeStatusVos = nodes.length ? nodes : null;
    const { hardStatus } = hardDetail.hardOrderDetailVo ?? {};
    // A node that the owner has chosen stays, until the work moves on.
    const hasMoved =
      !page.state.hardDetail || page.state.hardDetail.hardOrderDetailVo?.hardStatus !== hardStatus;
    const nodeIndex = hasMoved ? getNodeIndex(hardStatus, nodeStatusVos?.length) : page.state.nodeIndex;
    page.setState({ hardDetail, nodeStatusVos, nodeIndex, indicator: { status: 'success' } });
    if (nodeStatusVos && hardDetail.hardOrderDetailVo)
      DeliveryAction.getNodeDetail(page, nodeIndex, nodeStatusVos);
  }

  static async getNodeDetail(
    page: ProgressPage,
    index: number,
    nodes = page.state.nodeStatusVos,
  ): Promise<void> {
    const modify = { orderId: page.orderId, nodeId: nodes?.[index]?.nodeId };
    page.nodeFailure = undefined;
    const envelope = await DeliveryService.getNodeDetailV2.send(modify);
    if (!page.scope.isOpen) return;
    if (envelope.code === 1 && envelope.obj) attachDetail(page, index, envelope.obj);
    else {
      page.nodeFailure = envelope;
      Toast.info(failText(envelope, envelope.code === 1 ? '' : unavailable));
    }
    page.setState({ isLoadingNode: false });
  }

  static selectNode(page: ProgressPage, nodeIndex: number): Promise<void> {
    page.setState({ nodeIndex, isLoadingNode: true });
    return DeliveryAction.getNodeDetail(page, nodeIndex);
  }

  /** Sends the verdict of the open sheet. */
  static async confirmNode(page: ProgressPage, comment: string, onSaved: () => void): Promise<void> {
    const { nodeStatusVos: nodes, evaluatedIndex: index, isSatisfaction } = page.state;
    if (index === undefined || !nodes?.[index]) return;
    if (!isSatisfaction && comment === '') {
      FunNativeUtils.showToast('告诉我们哪些地方让您不满意吧', 'center');
      return;
    }
    const verdict: Verdict = {
      confirm: isSatisfaction ? 1 : 0,
      comment,
      orderId: page.orderId,
      nodeId: nodes[index].nodeId,
      nextNodeId: nodes[index + 1]?.nodeId ?? 0,
    };
    await page.scope.write(() => ask(DeliveryService.confirmNode, verdict, { mayBeEmpty: true }), {
      once: `accept node ${verdict.orderId} ${verdict.nodeId}`,
      onBusy: (isSending) => page.setState({ isSending }),
      done: '提交成功',
      async find() {
        const { orderId, nodeId } = verdict;
        const { ownerCheckStatus } = await ask(DeliveryService.getNodeDetailV2, { orderId, nodeId });
        return ownerCheckStatus ? { result: undefined } : undefined;
      },
      onError: (error) => Toast.info(failText(error, unavailable)),
      onSuccess() {
        // Ends the invitation even if the reload fails.
        attachDetail(page, index, { ...nodes[index].nodeDetailData, ownerCheckStatus: 1 });
        page.setState({ evaluatedIndex: undefined, isShowResult: true });
        onSaved();
      },
    });
  }

  /** Accepts the whole house, or reports a problem with it. */
  static finalCheck = DeliveryService.finalCheck.send;

  static getHardSchedule = (params: OfOrder) => ask(DeliveryService.getHardSchedule, params);

  static queryOrderRoadworkBroadcastList = (orderId: Id | undefined, pageNo: number) =>
    ask(DeliveryService.queryOrderRoadworkBroadcastList, { orderId, pageSize: 15, pageNo });
}
