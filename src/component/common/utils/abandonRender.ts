import { AppUtils } from '@/component/common/utils/AppUtils';

/** Nobody waits for the running render any more: its progress leaves the phone's screen. */
export function abandonRender(): void {
  AppUtils.removeMemoryCache('MQTT_RENDER_PROGRESS');
  AppUtils.updatePopView({ type: 2, param: {} });
  AppUtils.updatePopView({ type: 5, param: {} });
}
