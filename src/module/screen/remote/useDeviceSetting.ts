import { useLoad } from '@/component/load';
import type { Id } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import type { DeviceProperties } from '../records';
import { GalleryService } from '../service/GalleryService';

export interface DeviceParams {
  macId: string;
  facilityId: Id;
}

/** One of a screen's settings, from the service and then from what the remote controller hears. */
export function useDeviceSetting<Setting>(facilityId: Id, read: (properties: DeviceProperties) => Setting) {
  const setting = useLoad(() => GalleryService.queryUserDevice(facilityId).then(read), [facilityId]);
  useEvent('RemoteControllerRefresh', (properties) => setting.setData(() => read(properties)));
  return setting;
}
