import { useEffect, useState } from 'react';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { readJson } from '@/component/common/utils/readJson';
import { type Id, sameId } from '@/services';
import { hearMessages } from '@/services/bus/hearMessages';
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

/** ms. Renders in the queue report as well: after that long, nothing more will come of this one. */
const LONGEST_SILENCE = 5 * 60_000;
let lastNews = Date.now();
const noteNews = () => {
  lastNews = Date.now();
};
hearMessages({ MQTT_HOME_DECORATION_MESSAGE: noteNews, visual_select_temp_rank: noteNews });

/** A finished picture waits to be seen in its own solution, but it holds up no other. */
export async function isRenderOver(): Promise<boolean> {
  if (Date.now() - lastNews > LONGEST_SILENCE) return true;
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
