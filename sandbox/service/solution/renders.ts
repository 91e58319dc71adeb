import { type Body, Refusal, text } from '../endpoint';
import { publish } from '../links';
import { type World, worldPart } from '../World';

/** The last reported progress of each render, by task. */
export const renders = worldPart<Map<string, Body>>(() => new Map());

/** A phone echoes what it received from the broker, so that the queue knows who still listens. */
export function recordRender(world: World, status: Body<'taskId'>) {
  const taskId = text(status.taskId);
  if (!taskId) throw new Refusal('缺少任务编号');
  renders(world).set(taskId, status);
}

const PROGRESS = 1;
const RESULT = 2;
const QUEUED = 3;
const FAILED = 4;
const STEP = 1500;

const progress = (nodeMessage: string, expectRatio: number, nextExpectRatio: number) => ({
  resourceType: PROGRESS,
  nodeMessage,
  expectRatio,
  nextExpectRatio,
  nextExpectTime: STEP / 1000,
});

export type RenderCourse = 'normal' | 'silent' | 'stalled' | 'failing';

/** Renders a picture, publishing the queue position, each step and the result on the topic. */
export function renderPicture(
  world: World,
  topic: string,
  picture: string,
  course: RenderCourse = 'normal',
): number {
  const taskId = world.newId();
  const news = [
    { resourceType: QUEUED, remainQueueCount: 2 },
    progress('正在布置场景', 10, 25),
    progress('正在计算光影', 35, 35),
    progress('正在输出效果图', 70, 30),
    { resourceType: RESULT, url: [picture] },
  ];
  const begun = news.slice(0, 2);
  const courses = { normal: news, silent: [], stalled: begun, failing: [...begun, { resourceType: FAILED }] };
  courses[course].forEach((message, index) => {
    setTimeout(() => publish(world, topic, { taskId, ...message }), (index + 1) * STEP);
  });
  return taskId;
}
