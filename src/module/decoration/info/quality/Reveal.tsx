import { PageContainer, PageIndicatorStatus } from 'dovra-design';
import { type ReactNode, useEffect, useState } from 'react';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';

/** Mounts its content a moment after the tab has opened, so that the pictures don't stall the transition. */
export function Reveal({ children }: { children: ReactNode }) {
  const [showData, setShowData] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setShowData(true), HomeFrameConst.delayTime);
    return () => clearTimeout(timer);
  }, []);
  const status = showData ? PageIndicatorStatus.SUCCESS : PageIndicatorStatus.LOADING;
  return <PageContainer indicator={{ status }}>{children}</PageContainer>;
}
