import '../../decorate/models';
import { Toast } from 'dovra-design';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { readJson } from '@/component/common/utils/readJson';
import { ask, type Id, sameId } from '@/services';
import type { RenderDetails, RenderStatus } from '@/services/bus/RenderStatus';
import { renderTopic } from '@/services/mqtt/renderTopic';
import { spaceKey } from '../../decorate/draft/spaces';
import { readRenderQueue } from '../../solution/detail/useRenderQueue';
import type { VisitStore } from '../../store';
import { getCurrentViewPic, getViewId } from '../model/pictures';
import { getTabIndex } from '../model/spaces';
import '../model/visualSelectModel';
import { currentSpace, findSpace } from '../model/visualState';
import type { RenderRequestData, RenderTask, VisualSpace } from '../types';
import { type RenderAnswer, VisualSelectService } from '../VisualSelectService';
import { Linkage } from '../visualConstants';
import { visualEvents } from '../visualEvents';
import { RenderProgress } from './RenderProgress';
import { choicesIn, getItemNameFromSelect, getSkuDataForDR } from './renderRecords';
import {
  announceTopic,
  cancelListonMqtt,
  findTask,
  hidePopView,
  isAwaited,
  lastTaskOf,
  leaveRenderRunning,
  reconnect,
  runningTasks,
  setAsideTasks,
  setRenderTask,
  taskIdsOf,
} from './renderTasks';

interface RenderingPage {
  readonly isOpen: boolean;
  showControls(): void;
  /** The new picture is the one on screen, so no load will announce it. */
  onSamePicture(): void;
}

const Code = { progress: 1, done: 2, queued: 3, failed: 4 };
const REVERT = 2;

const isLinked = ({ linkageSpaceType: type }: VisualSpace) => type === Linkage.main || type === Linkage.sub;

const namesOf = ({ softSkuList, hardSkuList }: RenderRequestData) => ({
  soft: getItemNameFromSelect(softSkuList),
  hard: getItemNameFromSelect(hardSkuList),
});

async function post(requests: RenderRequestData[]): Promise<RenderAnswer[]> {
  const [{ roomId }] = requests;
  if (requests.length === 1)
    return [{ ...(await ask(VisualSelectService.actualImageDraw, requests[0])), betaRoomId: roomId }];
  return ask(VisualSelectService.actualImageDraws, {
    actualImageDrawRequestList: requests,
    currentRoomId: roomId,
  });
}

const answerTo = ({ request }: RenderTask, answers: RenderAnswer[]) =>
  answers.find((answer) => sameId(answer?.betaRoomId, request.roomId));

/** A page's renders: sends the requests, and applies the reports to the overlay and to the rooms. */
export class RenderSession {
  readonly progress: RenderProgress;
  private readonly owner = { isOpen: true };
  /** The furthest progress of each task, by which repeated and late ones are told. */
  private readonly reached = new Map<string, number>();
  /** Rooms whose overlay was closed during the render. They still get their pictures. */
  private readonly closedRooms = new Set<string>();

  constructor(
    private readonly page: RenderingPage,
    private readonly visit: VisitStore,
  ) {
    this.progress = new RenderProgress(
      () => {
        this.closedRooms.add(spaceKey(this.space ?? {}));
        page.showControls();
      },
      () => reconnect(lastTaskOf(this.space)?.request.topic),
    );
  }

  private get visual() {
    return this.visit.dispatch.visualSelectModel;
  }

  private get state() {
    return this.visit.getState().visualSelectModel;
  }

  private get solution() {
    return this.visit.getState().solutionDetailModel;
  }

  private get space(): VisualSpace | undefined {
    return currentSpace(this.state);
  }

  async sendRenderRequest(): Promise<void> {
    const { state, space } = this;
    if (!space) return;
    this.closedRooms.delete(spaceKey(space));
    const [request, partner] = [getSkuDataForDR(state, space), this.partnerOf(space)];
    if (!partner && !request.hardSkuList.length && !request.softSkuList.length) {
      const uri = getCurrentViewPic(state, request.roomId)?.pictureUrl;
      this.progress.closeComp(() => this.showPicture({ request, owner: this.owner, isRunning: false }, uri));
      return;
    }
    this.progress.runWaitingQueue();
    visualEvents.draw(namesOf(request));
    this.visual.noteRender();
    if (!partner) await this.draw([request]);
    else
      await this.draw([
        { ...request, requestFlag: 1 },
        { ...getSkuDataForDR(state, partner), requestFlag: 1, renderStatus: 0 },
      ]);
  }

  /** Restores the current room. One of a pair that was rendered keeps its picture until the pair is rendered again. */
  async oneKeyClearSpace(): Promise<void> {
    const { space } = this;
    if (!space) return;
    this.closedRooms.delete(spaceKey(space));
    const own = lastTaskOf(space, this.isOwn);
    const partner = lastTaskOf(this.partnerOf(space), this.isOwn)?.request;
    if (own?.isRunning) cancelListonMqtt([own]);
    this.visual.restoreCurrentSpace({ keepsPicture: !!partner });
    this.visual.restoreCurrentList();
    const restored = this.space;
    if (!partner || !restored) return;
    visualEvents.revertDraw(namesOf(partner));
    await this.draw(
      [getSkuDataForDR(this.state, restored), { ...partner, renderStatus: 0 }].map((request) => ({
        ...request,
        requestFlag: REVERT,
        viewId: getViewId(this.state, request.roomId),
        versionRoomId: this.getVersionRoomId(request.roomId),
      })),
    );
  }

  handleMQMsg({ code, message, taskId }: Partial<RenderStatus>): void {
    const task = findTask(taskId);
    if (!task?.isRunning || !message || !this.isOwn(task)) return;
    const isWatched = this.isWatched(task);
    if (code === Code.done && message.uri) this.finish(task, message.uri);
    else if (code === Code.done || code === Code.failed) this.fail(task, taskId);
    else if (!isWatched) return;
    else if (code === Code.progress) this.showProgress(message, task, taskId);
    else if (code === Code.queued && this.reached.has(String(task.taskId))) this.noteLife();
    else if (code === Code.queued) this.progress.runQueue(message.remainQueueCount ?? 0);
  }

  /** Sends the requests of running renders again: what has finished unheard comes in the response. */
  async askAgain(): Promise<void> {
    // One that has no id yet gets its own response.
    const tasks = this.runningTasks.filter(({ taskId }) => taskId);
    const partners = tasks.filter((task) => task.isPartner);
    await Promise.all(
      tasks
        .filter((task) => !task.isPartner)
        .map(async (task) => {
          const pair = task.request.requestFlag ? [task, ...partners] : [task];
          const answers = await post(pair.map(({ request }) => request)).catch((): RenderAnswer[] => []);
          for (const each of pair.filter(isAwaited)) {
            const { taskId, urlList } = answerTo(each, answers) ?? {};
            if (urlList?.length) this.finish(each, urlList[0]);
            else if (taskId) setRenderTask({ ...each, repeats: [...(each.repeats ?? []), taskId] });
          }
        }),
    );
  }

  /** Takes up the render that an earlier visit of this solution left running. */
  async handleMsgRecord(mayChangeRoom: boolean): Promise<void> {
    const isOwn = (await readRenderQueue(this.state.solutionId)) === 'own';
    const json = isOwn ? await AppUtils.getMemoryCache('MQTT_DECORATION_RECORD').catch(() => '') : '';
    const { space } = this;
    if (!this.page.isOpen) return;
    if (!isOwn || !space) {
      setAsideTasks(this.state.spaceDesignList);
      return;
    }
    hidePopView();
    const record = readJson<RenderStatus>(json);
    if (!record?.message) return;
    const { code, message, taskId } = record;
    const known = findTask(taskId);
    if (known?.owner.isOpen && known.owner !== this.owner) return;
    const inThisRoom = { request: getSkuDataForDR(this.state, space), taskId };
    const task: RenderTask = { ...inThisRoom, ...known, owner: this.owner, isRunning: true };
    setRenderTask(task);
    const tab = getTabIndex(this.state.spaceDesignList, task.request.roomId);
    if (mayChangeRoom && !task.isPartner && tab >= 0) this.visual.spaceTabClick(tab);

    if (code === Code.done) {
      cancelListonMqtt(this.runningTasks);
      const show = () => this.showPicture(task, message.uri);
      if (this.isWatched(task)) this.progress.closeCompForRecord(show);
      else show();
    } else if (code !== Code.progress) this.handleMQMsg(record);
    else if (this.isWatched(task)) this.progress.runProgressForRecord(message.progress ?? 0);
  }

  leave(): void {
    this.progress.stopAll();
    const { runningTasks } = this;
    this.owner.isOpen = false;
    if (runningTasks.every((task) => task.isPartner)) return;
    // Nothing leads back to a demonstration home, so its picture would be waited for without end.
    if (this.solution.experienceVirtual) cancelListonMqtt(runningTasks);
    else leaveRenderRunning(this.state.solutionId);
  }

  /** The first request is the current room's, a second its linked room's. */
  private async draw(rooms: RenderRequestData[]): Promise<void> {
    const topic = await renderTopic();
    if (!this.page.isOpen) return;
    const { experienceVirtual } = this.solution;
    const requests = rooms.map((request) => ({ ...request, topic, experienceVirtual }));
    const { owner } = this;
    const tasks = requests.map((request, index) => ({
      request,
      owner,
      isPartner: index > 0,
      isRunning: true,
    }));
    for (const task of tasks) setRenderTask(task);
    announceTopic(topic);
    const answers = await post(requests).catch((): RenderAnswer[] => []);
    for (const task of tasks.filter(isAwaited)) this.accept(task, answerTo(task, answers));
  }

  private accept(sent: RenderTask, { taskId, tips, urlList }: RenderAnswer = {}): void {
    const [task, uri] = [{ ...sent, taskId }, urlList?.[0]];
    setRenderTask(task);
    if (uri) this.finish(task, uri);
    else if (!taskId) {
      cancelListonMqtt([task]);
      if (!task.isPartner && this.page.isOpen) Toast.info('出图请求失败，请稍后重试');
    } else if (this.isWatched(task)) {
      if (task.request.requestFlag === REVERT) this.progress.runWaitingQueue();
      this.progress.setTips(tips ?? []);
    }
  }

  private finish(task: RenderTask, uri: string): void {
    cancelListonMqtt([task]);
    if (this.isWatched(task)) this.progress.closeComp(() => this.showPicture(task, uri));
    else if (this.page.isOpen) this.showPicture(task, uri);
  }

  private fail(task: RenderTask, failedId?: Id): void {
    const [taskId, ...repeats] = taskIdsOf(task).filter((id) => !sameId(id, failedId));
    if (taskId) {
      const reached = this.reached.get(String(task.taskId));
      if (reached !== undefined) this.reached.set(String(taskId), reached);
      setRenderTask({ ...task, taskId, repeats });
      return;
    }
    cancelListonMqtt([task]);
    if (this.isWatched(task)) this.progress.runQueueFail();
  }

  private showPicture(task: RenderTask, uri?: string): void {
    if (!this.hasSameChoices(task.request)) return;
    const { roomId, viewId, requestFlag } = task.request;
    const { space, visual } = this;
    const isSame = !uri || uri === (space?.actualImage ?? space?.headImage);
    if (uri) visual.replaceSpaceImg({ roomId, uri });
    if (uri && requestFlag !== REVERT) visual.changeCurrentImageMap({ roomId, viewId, uri });
    if (!task.isPartner) visual.clearGreenPoint(roomId);
    if (isSame && this.isWatched(task)) this.page.onSamePicture();
  }

  /** A picture may come when what it shows has been replaced or discarded. */
  private hasSameChoices(request: RenderRequestData): boolean {
    const room = findSpace(this.state.spaceDesignList, request.roomId);
    return !!room && choicesIn(request) === choicesIn(getSkuDataForDR(this.state, room));
  }

  private partnerOf(space: VisualSpace): VisualSpace | undefined {
    if (!isLinked(space)) return undefined;
    return this.state.spaceDesignList.find(
      (each) => isLinked(each) && each.linkageSpaceType !== space.linkageSpaceType,
    );
  }

  private getVersionRoomId(roomId?: Id): Id | undefined {
    const rooms = this.solution.solutionData?.solutionRoomDetailVoList;
    return rooms?.find(({ newRoomId }) => sameId(newRoomId, roomId))?.roomId;
  }

  private get runningTasks(): RenderTask[] {
    return runningTasks().filter(this.isOwn);
  }

  /** Whether this page began the task, or one that has closed and showed the same solution. */
  private readonly isOwn = ({ owner, request }: RenderTask): boolean =>
    owner === this.owner || (!owner.isOpen && !!findSpace(this.state.spaceDesignList, request.roomId));

  /** Whether the overlay follows the task. */
  private isWatched({ isPartner, request: { roomId } }: RenderTask): boolean {
    const isOnScreen = sameId(roomId, this.space?.spaceDesignId);
    return this.page.isOpen && !isPartner && isOnScreen && !this.closedRooms.has(String(roomId));
  }

  /** A report that a newer one has overtaken is dropped. One that repeats the newest shows that the render goes on. */
  private showProgress(
    { expectRatio, duration = 0.1, progress = 0, nodeMessage }: RenderDetails,
    task: RenderTask,
    taskId?: Id,
  ) {
    const key = String(task.taskId);
    const reached = this.reached.get(key) ?? -1;
    if (expectRatio != null && expectRatio < reached) {
      if (!sameId(taskId, task.taskId)) this.noteLife();
      return;
    }
    if (expectRatio != null) this.reached.set(key, expectRatio);
    this.progress.runProgress(duration, expectRatio === reached ? 0 : progress, nodeMessage);
  }

  /** A repeat is further back than what the overlay shows, but it may be the one that ends. */
  private noteLife(): void {
    this.progress.runProgress(0.1, 0, this.progress.state.desc);
  }
}
