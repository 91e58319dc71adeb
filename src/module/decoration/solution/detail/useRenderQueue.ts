import { useEffect, useState } from 'react';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { readJson } from '@/component/common/utils/readJson';
import { type Id, sameId } from '@/services';
import type { RenderStatus } from '@/services/bus/RenderStatus';
import { useMessage } from '@/services/bus/useMessage';
import { useNewest } from '@/services/bus/useNewest';

/** Whose pictures are queued or being rendered. */
export type Waiting = 'nobody' | 'own' | 'other';

export async function readRenderQueue(programId?: Id): Promise<Waiting> {
  const solutionId = await AppUtils.getMemoryCache('MQTT_RENDER_PROGRESS').catch(() => undefined);
  if (!solutionId) return 'nobody';
  return sameId(solutionId, programId) ? 'own' : 'other';
}

/** A finished picture waits to be seen in its own solution, but it holds up no other. */
export async function isRenderOver(): Promise<boolean> {
  const json = await AppUtils.getMemoryCache('MQTT_DECORATION_RECORD').catch(() => undefined);
  const code = readJson<RenderStatus>(json)?.code;
  return code === 2 || code === 4;
}

/** `onOwn` runs each time a check finds this solution in the queue. */
export function useRenderQueue(programId?: Id, onOwn?: () => void): Waiting {
  const [waiting, setWaiting] = useState<Waiting>('nobody');
  const checkIsCurrentPage = useNewest(async () => {
    const found = await readRenderQueue(programId);
    setWaiting(found);
    if (found === 'own') onOwn?.();
  });
  useEffect(() => void checkIsCurrentPage(), [checkIsCurrentPage]);
  useMessage('visual_select_temp_rank', checkIsCurrentPage);
  useMessage('SOLUTION_DETAIL_INFO_PAGE_BACK', checkIsCurrentPage);
  return waiting;
}
