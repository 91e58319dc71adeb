import { asked, host, startHost, told } from '@sandbox/testing';
import { Message } from 'dovra-design';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { AppUtils } from '@/component/common/utils/AppUtils';
import type { RenderStatus } from '@/services/bus/RenderStatus';
import { solutions } from '../../decorate/decorate.testing';
import { store } from '../../store';
import { visual, visualState } from '../model/visualSelectModel';
import { currentSpace } from '../model/visualState';
import { openCategory, openRoom, openVisual, pickAnother, saveVisual } from '../visualSelect.testing';
import { RenderStep } from './RenderProgress';
import { RenderSession } from './RenderSession';
import { lastTaskOf, taskIdsOf } from './renderTasks';
import { progressLines } from './VisualRenderProgress';

const roomNamed = (name: string) =>
  visualState().spaceDesignList.filter((space) => space.spaceUsageName === name)[0];
const taskOf = (name: string) => lastTaskOf(roomNamed(name))?.taskId;

const report = (room: string, code: RenderStatus['code'], details = {}): RenderStatus => ({
  code,
  taskId: taskOf(room),
  message: { uploadData: {}, ...details },
});

function openSession() {
  const session = new RenderSession({ isOpen: true, showControls() {}, onSamePicture() {} }, store.current());
  onTestFinished(() => session.progress.stopAll());
  return session;
}

async function render(room: string, category: string) {
  const session = openSession();
  await openCategory(room, category);
  const sku = pickAnother();
  await session.sendRenderRequest();
  return { session, sku };
}

beforeEach(async () => {
  await startHost({ user: 'owner' });
  await host.staff('Renderer stays silent');
  await openVisual();
  store.dispatch.renderTaskModel.replace([]);
});

test('a picture goes to its own room, without an overlay over another', async () => {
  const { session } = await render('主卧', '吊灯');
  session.progress.giveUp();
  openRoom('书房');
  const study = roomNamed('书房').actualImage;
  session.handleMQMsg(report('主卧', 1, { progress: 0.3 }));
  session.handleMQMsg(report('主卧', 2, { uri: 'bedroom' }));
  expect([roomNamed('主卧').actualImage, roomNamed('书房').actualImage, session.progress.state.show]).toEqual(
    ['bedroom', study, false],
  );
});

test('of two pages over one another, each gets the picture that it asked for', async () => {
  const below = await render('主卧', '吊灯');
  const firstReport = report('主卧', 2, { uri: 'below' });
  const visit = store.open();
  await openVisual('7300000000000000003', 3044);
  const above = await render('主卧', '吊灯');
  await above.session.handleMsgRecord(true);
  for (const status of [report('主卧', 2, { uri: 'above' }), firstReport])
    for (const { session } of [below, above]) session.handleMQMsg(status);
  for (const { session } of [below, above]) session.progress.dismissProgress();
  expect(roomNamed('主卧').actualImage).toBe('above');
  visit.close();
  expect(roomNamed('主卧').actualImage).toBe('below');
});

test('an overlay that was closed stays closed until the next render, and its picture still comes', async () => {
  const { session } = await render('主卧', '吊灯');
  const isShown = () => session.progress.state.show;
  session.progress.giveUp();
  session.handleMQMsg(report('主卧', 3, { remainQueueCount: 2 }));
  session.handleMQMsg(report('主卧', 1, { progress: 0.3 }));
  expect(isShown()).toBe(false);
  session.handleMQMsg(report('主卧', 2, { uri: 'bedroom' }));
  expect([roomNamed('主卧').actualImage, isShown()]).toEqual(['bedroom', false]);

  await session.sendRenderRequest();
  session.handleMQMsg(report('主卧', 1, { progress: 0.3 }));
  expect(isShown()).toBe(true);
});

test('reports of another task, overtaken ones and those after the result change nothing', async () => {
  const { session } = await render('主卧', '吊灯');
  const { progress } = session;
  const { renderStep } = progress.state;
  session.handleMQMsg({ ...report('主卧', 4), taskId: 1 });
  expect(progress.state.renderStep).toBe(renderStep);
  session.handleMQMsg(report('主卧', 1, { expectRatio: 35, nodeMessage: 'second' }));
  session.handleMQMsg(report('主卧', 1, { expectRatio: 10, nodeMessage: 'first' }));
  expect(progress.state.desc).toBe('second');
  const run = vi.spyOn(progress, 'runProgress');
  session.handleMQMsg(report('主卧', 1, { expectRatio: 35, progress: 0.2, nodeMessage: 'second' }));
  // Only the time for which it may be silent starts over.
  expect(run.mock.lastCall).toEqual([expect.any(Number), 0, 'second']);
  session.handleMQMsg(report('主卧', 2, { uri: 'done' }));
  progress.dismissProgress();
  session.handleMQMsg(report('主卧', 3, { remainQueueCount: 2 }));
  session.handleMQMsg(report('主卧', 2, { uri: 'again' }));
  expect([roomNamed('主卧').actualImage, progress.state.show]).toEqual(['done', false]);
});

test('a linked pair is rendered together from the chosen angle, and again when one room is restored', async () => {
  await host.staff('Renderer has the picture at once');
  visual.changeAngle(2);
  const { session, sku } = await render('客厅', '沙发');
  session.progress.dismissProgress();
  expect(roomNamed('客厅').actualImage).toMatch(new RegExp(`living/2/.*${sku.skuId}`));

  await session.oneKeyClearSpace();
  session.progress.dismissProgress();
  expect(roomNamed('客厅').actualImage).toBe(roomNamed('客厅').headImage);
  expect(await asked('/productprogram/rtx/actualImageDraws')).toMatchObject(
    [1, 2].map((requestFlag) => ({
      actualImageDrawRequestList: [
        { requestFlag, linkageSpaceType: 1, topic: expect.stringMatching(/^[\da-f]{64}$/) },
        { requestFlag, linkageSpaceType: 2 },
      ],
    })),
  );
});

test.for([
  ['saved', 'later'],
  ['discarded', 'as designed'],
])('a picture that comes after the visit shows up if its choices were %s', async ([end, picture]) => {
  const { session } = await render('主卧', '吊灯');
  const versionId = end === 'saved' ? await saveVisual() : undefined;
  session.leave();
  expect(await AppUtils.getMemoryCache('MQTT_RENDER_PROGRESS')).toBe('3042');
  expect(told('showDecorationPopView')).toHaveLength(1);

  AppUtils.setMemoryCache('MQTT_DECORATION_RECORD', JSON.stringify(report('主卧', 2, { uri: 'later' })));
  await openVisual('7300000000000000003', 3044);
  await openSession().handleMsgRecord(true);
  await openVisual(versionId);
  const asDesigned = roomNamed('主卧').actualImage;
  const next = openSession();
  await next.handleMsgRecord(true);
  next.progress.dismissProgress();
  const { spaceUsageName, actualImage } = currentSpace(visualState()) ?? {};
  expect([spaceUsageName, actualImage]).toEqual(['主卧', picture === 'later' ? picture : asDesigned]);
  expect(await AppUtils.getMemoryCache('MQTT_RENDER_PROGRESS')).toBeFalsy();
});

test('a picture of choices that have been discarded meanwhile is not shown', async () => {
  const { session } = await render('主卧', '吊灯');
  const { actualImage } = roomNamed('主卧');
  const task = report('主卧', 2, { uri: 'late' });
  pickAnother(1);
  session.progress.giveUp();
  session.handleMQMsg(task);
  expect(roomNamed('主卧').actualImage).toBe(actualImage);
});

test('a render that nobody has heard of after 5 s is announced again', async () => {
  const { session } = await render('主卧', '吊灯');
  const send = vi.spyOn(Message, 'sendMessage').mockImplementation(() => {});
  vi.useFakeTimers();
  session.progress.runWaitingQueue();
  vi.advanceTimersByTime(5000);
  vi.useRealTimers();
  const topic = expect.stringMatching(/^[\da-f]{64}$/);
  expect(send.mock.calls).toEqual([
    ['mqtt_reconnect', {}],
    ['MQTT_HOME_DECORATION_LISTEN_TOPIC', { topic }],
  ]);
  send.mockRestore();
});

test('after a lost connection a running render goes on, and brings its picture', async () => {
  const { session } = await render('主卧', '吊灯');
  const { progress } = session;
  session.handleMQMsg(report('主卧', 1, { expectRatio: 60, nodeMessage: '渲染灯光' }));
  const first = report('主卧', 2, { uri: 'first' });
  await session.askAgain();
  const [, repeat] = taskIdsOf(lastTaskOf(roomNamed('主卧'))!);
  for (const [code, message] of [
    [3, { remainQueueCount: 2 }],
    [1, { expectRatio: 10, nodeMessage: '排队结束' }],
    [4, {}],
  ] as const)
    session.handleMQMsg({ ...report('主卧', code, message), taskId: repeat });
  expect(progress.state).toMatchObject({ renderStep: RenderStep.rendering, desc: '渲染灯光', fail: false });
  session.handleMQMsg(first);
  progress.dismissProgress();
  expect(roomNamed('主卧').actualImage).toBe('first');
});

test('a render that was silent for too long and then goes on says so', async () => {
  const { session } = await render('主卧', '吊灯');
  const line = () => progressLines(session.progress.state, false).join();
  const lights = report('主卧', 1, { expectRatio: 40, nodeMessage: '渲染灯光' });
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  session.handleMQMsg(lights);
  vi.advanceTimersByTime(20_000);
  expect(line()).toContain('渲染灯光失败，请你重试');
  session.handleMQMsg(report('主卧', 3, { remainQueueCount: 1 }));
  expect(line()).toMatch(/^渲染灯光 \(/);
});

test('a picture whose report was missed comes when the render is asked for again', async () => {
  const { session, sku } = await render('主卧', '吊灯');
  await host.staff('Renderer has the picture at once');
  await session.askAgain();
  session.progress.dismissProgress();
  expect(roomNamed('主卧').actualImage).toContain(String(sku.skuId));
  await session.askAgain();
  expect(await asked('/productprogram/rtx/actualImageDraw')).toHaveLength(2);
});

test('a render of a demonstration home ends with the visit', async () => {
  const { session } = await render('主卧', '吊灯');
  solutions.setExperienceVirtual(true);
  session.leave();
  expect(await AppUtils.getMemoryCache('MQTT_RENDER_PROGRESS')).toBeFalsy();
  expect(told('showDecorationPopView')).toHaveLength(0);
});
