import { useEffect, useState } from 'react';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { readJson } from '@/component/common/utils/readJson';
import { type Id, sameId } from '@/services';
import type { RenderStatus } from '@/services/bus/RenderStatus';
import { useMessage } from '@/services/bus/useMessage';
import { useNewest } from '@/services/bus/useNewest';

/** Whose pictures are queued or being rendered. */
export type Waiting = 'nobody' | 'own' | 'other';

const isOver = (status?: Partial<RenderStatus>): boolean => status?.code === 2 || status?.code === 4;

export async function readRenderQueue(programId?: Id): Promise<Waiting> {
  const solutionId = await AppUtils.getMemoryCache('MQTT_RENDER_PROGRESS').catch(() => undefined);
  if (!solutionId) return 'nobody';
  if (sameId(solutionId, programId)) return 'own';
  // A finished picture waits for its own solution, and holds up no other.
  const record = await AppUtils.getMemoryCache('MQTT_DECORATION_RECORD').catch(() => undefined);
  return isOver(readJson(record)) ? 'nobody' : 'other';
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
  useMessage('MQTT_HOME_DECORATION_MESSAGE', (status) => {
    if (isOver(status)) setWaiting((last) => (last === 'other' ? 'nobody' : last));
  });
  return waiting;
}
