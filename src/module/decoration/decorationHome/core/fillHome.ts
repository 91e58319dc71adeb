import type { MainFrame, MasterOrderInfo } from '../../mainFrame/MainFrame';
import type { FrameHomeState, HomeView } from '../HomeView';
import { endRefresh } from './refreshing';
import { rightsModal } from './rights';

/** The order and grade for the rights dialog, which is due when the owner has switched house. */
export function noteRightsOrder(
  page: HomeView,
  { orderId, gradeId, orderStatus }: Pick<MasterOrderInfo, 'orderId' | 'gradeId' | 'orderStatus'>,
): void {
  page.update({
    showRightsModalOrderId: orderId,
    showRightsModalGradeId: gradeId,
    showRightsModalOrderStatus: orderStatus,
  });
  if (!page.state.isClickSelectHouse) return;
  rightsModal.showRightsModalNotificationAction(page);
  page.update({ isClickSelectHouse: false });
}

/** Shows a frame, be it fresh or kept by the host. */
export function fillHome(page: HomeView<FrameHomeState>, frame: MainFrame): void {
  const { mainNodeResponse, contentResponse, banner = null } = frame;
  noteRightsOrder(page, contentResponse?.masterOrderInfo ?? {});
  page.update({
    focusNodeId: mainNodeResponse?.focusNode?.nodeId,
    nodeList: mainNodeResponse?.nodeList ?? [],
    data: frame,
    showLoading: false,
    banner,
  });
  endRefresh(page, '刷新成功');
}
