import { type Body, Refusal, text } from '../endpoint';
import { worldPart } from '../World';

/** How far each picture is drawn, by task, as last told. */
export const renders = worldPart<Map<string, Body>>(() => new Map());

/** A phone hands back what it heard from the broker, so that the queue knows who still listens. */
export function recordRender(world: Parameters<typeof renders>[0], status: Body) {
  const taskId = text(status.taskId);
  if (!taskId) throw new Refusal('缺少任务编号');
  renders(world).set(taskId, status);
}
