import { Message } from 'dovra-design';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { abandonRender } from '@/component/common/utils/abandonRender';
import { type Id, sameId } from '@/services';
import { presentIds } from '../../decorate/draft/spaces';
import { store } from '../../store';
import { findSpace } from '../model/visualState';
import type { RenderTask, VisualSpace } from '../types';
import './renderTaskModel';

const { dispatch, getState } = store;

export const runningTasks = (): RenderTask[] => getState().renderTaskModel.filter((task) => task.isRunning);

export const setRenderTask = (task: RenderTask): void => void dispatch.renderTaskModel.set(task);

export const lastTaskOf = (
  space?: VisualSpace,
  isOwn: (task: RenderTask) => boolean = () => true,
): RenderTask | undefined =>
  getState().renderTaskModel.findLast(
    (task) => sameId(task.request.roomId, space?.spaceDesignId) && isOwn(task),
  );

export const taskIdsOf = ({ taskId, repeats = [] }: RenderTask): Id[] => presentIds([taskId, ...repeats]);

export const findTask = (taskId?: Id): RenderTask | undefined =>
  getState().renderTaskModel.find((task) => taskIdsOf(task).some((id) => sameId(id, taskId)));

/** False once the room has been rendered again or restored. */
export const isAwaited = (task: RenderTask): boolean => runningTasks().includes(task);

/**
 * Forgets what closed pages have rendered of this solution. Another one's still tell to which room a late picture
 * belongs.
 */
export function setAsideTasks(spaces: VisualSpace[]): void {
  dispatch.renderTaskModel.replace(
    getState()
      .renderTaskModel.filter(({ owner, request }) => owner.isOpen || !findSpace(spaces, request.roomId))
      .map((task) => (task.owner.isOpen ? task : { ...task, isRunning: false })),
  );
}

/** The host's pop view is only for an owner who has left the page. */
export const hidePopView = () => AppUtils.updatePopView({ type: 2, param: {} });

const listenTo = (topic: string) => Message.sendMessage('MQTT_HOME_DECORATION_LISTEN_TOPIC', { topic });

export function announceTopic(topic: string): void {
  // The last report of an earlier task must not be replayed for this one.
  AppUtils.removeMemoryCache('MQTT_DECORATION_RECORD');
  hidePopView();
  listenTo(topic);
}

/** The home bundle may have started after it was told the topic. */
export function reconnect(topic?: string): void {
  Message.sendMessage('mqtt_reconnect', {});
  if (topic) listenTo(topic);
}

/** Ends the wait for these tasks. */
export function cancelListonMqtt(tasks: RenderTask[]): void {
  for (const task of tasks) setRenderTask({ ...task, isRunning: false });
  if (runningTasks().every((task) => task.isPartner)) {
    abandonRender();
    Message.sendMessage('visual_select_temp_rank', {});
  }
  if (!runningTasks().length) Message.sendMessage('MQTT_UNSUBCRIBE_TOPIC', {});
}

/** From here on, the host and the solution's page show the progress. */
export function leaveRenderRunning(solutionId?: Id): void {
  AppUtils.setMemoryCache('MQTT_RENDER_PROGRESS', String(solutionId));
  AppUtils.showPopView();
  Message.sendMessage('visual_select_temp_rank', {});
}
