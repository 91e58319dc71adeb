import type { ScreenProps } from 'pre_box';
import { isWeiXin } from '../wechat/isWeiXin';
import ColorAnalysisPage from './ColorAnalysisPage';

export default function WebColorAnalysisPage(props: ScreenProps) {
  return <ColorAnalysisPage {...props} isWeiXin={isWeiXin()} />;
}
