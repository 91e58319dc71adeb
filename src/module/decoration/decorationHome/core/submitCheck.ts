import { DURATION } from 'pre_box';
import { MainFrameService } from '../../mainFrame/MainFrameService';
import type { HomeView } from '../HomeView';
import { updateLoadingStatus } from './updateLoadingStatus';

/** The owner accepts the finished home, or says what is wrong with it. */
export function submitCheck(page: HomeView, comment: string, confirm: 0 | 1, reload: () => void): void {
  const { orderId } = page.state;
  const tell = (text: string) => {
    page.refs.toast?.show(text, DURATION.LENGTH_SHORT);
    updateLoadingStatus(page, false);
  };
  updateLoadingStatus(page, true);
  MainFrameService.deliveryFinalCheck(
    page,
    { orderId, comment, confirm },
    () => {
      reload();
      tell('提交成功');
    },
    ({ ext }) => tell(ext?.msg || '提交失败'),
  );
}
