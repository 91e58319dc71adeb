/*
 * Keeps the repair tasks of a world and turns them into the records that the pages show. The list
 * is seeded from a table in which a row's position decides its status. Tasks refer to a home by
 * order id, and access for a user is worked out from that.
 */
import type { User } from '../account/people';
import { daysAgo, dayText, timeText } from '../dates';
import { type World, worldPart } from '../World';
import { repairableHomes } from './homes';

/**
 * Status 2, taken on, lies between these two and has no constant; it is reached by counting up.
 */
export const SUBMITTED = 1;
export const APPOINTED = 3;
export const REPAIRED = 4;
export const EVALUATED = 5;
export const CANCELLED = 6;

export interface Task {
  taskId: string;
  taskStatus: number;
  orderId: number;
  maintainAddress: string;
  at: number;
  linkMan: string;
  linkMobile: string;
  questionDesc: string;
  maintainUrls: string[];
  subscribeTime?: string;
  cancelMan?: string;
  cancelDesc?: string;
  evaluation?: { stars: number[]; comment: string };
}

/**
 * Title and explanation per status, looked up at status minus one.
 */
const wording = [
  ['提交申请', '申请已提交，客服将在24小时内与您联系'],
  ['客服受理', '客服已受理，正在为您安排维修师傅'],
  ['报修预约', '已预约上门时间，请保持电话畅通'],
  ['上门维修', '师傅已上门维修，请对本次服务作出评价'],
  ['维修完成', '本次报修已完成，感谢您的评价'],
  ['已取消', '本次报修申请已取消'],
];

const seeds: [days: number, problem: string, ...crafts: string[]][] = [
  [1, '主卧窗边的墙面出现一条细裂纹，大约40厘米长。', 'wall-1', 'wall-2'],
  [2, '厨房水槽下方的角阀有轻微渗水。', 'water-2'],
  [4, '客厅电视墙左侧的插座没有电。', 'power-2', 'power-1'],
  [9, '卫生间门口有两块地砖空鼓，踩上去有响声。', 'tile-2', 'tile-1', 'tile-3'],
  [65, '次卧门口的地板收边条翘起。', 'floor-2'],
  [120, '餐厅吊顶的灯带不亮。', 'ceiling-2'],
];

/** Newest first. The resident has one in every state. */
export const tasks = worldPart<Task[]>((world) => {
  // The resident's earlier homes are always in the list, so there is a first home to take.
  const { resident } = world.people;
  const [{ orderId, maintainAddress }] = repairableHomes(world, resident);
  // The first row becomes BX860106 with status 1, the last BX860101 with status 6. A visit falls
  // six days after the request: the one made 4 days ago has it 2 days ahead, the one made 9 days
  // ago had it 3 days ago.
  return seeds.map(([days, questionDesc, ...crafts], index) => ({
    taskId: `BX${860106 - index}`,
    taskStatus: index + 1,
    orderId,
    maintainAddress,
    at: daysAgo(days, 9 + index, 7 * index + 5),
    linkMan: resident.nickName,
    linkMobile: resident.mobile,
    questionDesc,
    maintainUrls: crafts.map((name) => `picture://craft/${name}`),
    ...(index + 1 === CANCELLED
      ? { cancelMan: 'Kelvra客服', cancelDesc: '经电话指导，重新插好灯带电源后已恢复' }
      : { subscribeTime: index + 1 >= APPOINTED ? dayText(daysAgo(days - 6)) : undefined }),
  }));
});

/**
 * Homes are worked out anew on each call, so a task becomes visible or hidden along with its home.
 */
export function tasksOf(world: World, user: User): Task[] {
  const homes = repairableHomes(world, user);
  return tasks(world).filter((task) => homes.some(({ orderId }) => orderId === task.orderId));
}

/**
 * True for statuses 1 to 3. recordOf relies on this when it looks up the next title, as an
 * evaluated task would otherwise be followed by the cancelled one.
 */
export const isInProgress = ({ taskStatus }: Task) => taskStatus < REPAIRED;

export const recordOf = (task: Task) => ({
  taskId: task.taskId,
  taskStatus: task.taskStatus,
  taskStatusDesc: wording[task.taskStatus - 1][0],
  nextTaskStatusDesc: isInProgress(task) ? wording[task.taskStatus][0] : '',
  praiseDesc: wording[task.taskStatus - 1][1],
  maintainTime: timeText(task.at).slice(0, 16),
  maintainAddress: task.maintainAddress,
  subscribeTime: task.subscribeTime,
});
