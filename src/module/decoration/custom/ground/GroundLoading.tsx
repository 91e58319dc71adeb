import './customGroundModel';
import { useEffect, useRef } from 'react';
import { PageLoading } from '@/component/page';
import { useVisitStore } from '../../store';
import { useGround } from './useGround';

/** Shown until what the page is about has come. */
export function GroundLoading({ onRetry }: { onRetry(): void }) {
  const { hasFailed } = useGround();
  const { customGroundModel: model } = useVisitStore().dispatch;
  const view = useRef<PageLoading>(null);
  useEffect(() => {
    if (hasFailed) view.current?.stop();
  }, [hasFailed]);
  // The next page that waits for something hasn't failed yet.
  useEffect(() => () => void model.setLoadingState({ hasFailed: false }), [model]);
  const retry = () => {
    model.setLoadingState({ hasFailed: false });
    onRetry();
  };
  return <PageLoading ref={view} refreshListener={retry} />;
}
