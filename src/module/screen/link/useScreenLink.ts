import { useEffect, useRef } from 'react';
import { useNewest } from '@/services/bus/useNewest';
import { type LinkReport, ScreenMqtt } from './ScreenMqtt';

/** A link that lives as long as the component. It is there from the first effect on. */
export function useScreenLink(onReport: (report: LinkReport) => void, isCheckScreen = false) {
  const client = useRef<ScreenMqtt>(undefined);
  const report = useNewest(onReport);
  useEffect(() => {
    const link = new ScreenMqtt(report, isCheckScreen);
    client.current = link;
    return () => link.close();
  }, [report, isCheckScreen]);
  return client;
}
