import { useEffect, useRef } from 'react';
import { PageLoading } from '@/component/page';
import { ground, useGround } from './useGround';

/** Shown until what the page is about has come. */
export function GroundLoading({ onRetry }: { onRetry(): void }) {
  const { hasFailed } = useGround();
  const view = useRef<PageLoading>(null);
  useEffect(() => {
    if (hasFailed) view.current?.stop();
  }, [hasFailed]);
  const retry = () => {
    ground.setLoadingState({ hasFailed: false });
    onRetry();
  };
  return <PageLoading ref={view} refreshListener={retry} />;
}
