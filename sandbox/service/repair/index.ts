/*
 * Serves the repair pages: it lists a person's homes and repair tasks, and takes new requests,
 * changes, cancellations and evaluations. Tasks live in one list per world, and a request reaches
 * them through the homes of the signed-in user. A task starts as submitted, staff actions raise
 * its status step by step to repaired, and an evaluation closes it. Its owner can edit or cancel
 * it only before the first of those steps.
 */
import { daysAgo, dayText } from '../dates';
import { type Call, number, Refusal, text } from '../endpoint';
import { feature } from '../feature';
import type { BodyOf, Handlers } from '../handlers';
import { hiddenMobile } from '../order/whole/facts';
import type { SampleLink, SampleLinks } from '../sampleLinks';
import type { StaffActions } from '../staffActions';
import { repairableHomes } from './homes';
import {
  APPOINTED,
  CANCELLED,
  EVALUATED,
  isInProgress,
  REPAIRED,
  recordOf,
  SUBMITTED,
  tasks,
  tasksOf,
} from './tasks';

/**
 * Values of taskType in a request. One that matches neither of these two edits the existing task.
 */
const NEW = 0;
const CANCEL = 2;

/**
 * Searches only the tasks of the caller's own homes, so another person's task id is refused in the
 * same words as an unknown one.
 */
function askedTask({ world, user }: Call, taskId: unknown) {
  const task = tasksOf(world, user).find((candidate) => candidate.taskId === text(taskId));
  if (!task) throw new Refusal('报修单不存在');
  return task;
}

/**
 * Checks and collects the fields that a person may set. The contact name may stay empty, but a
 * description, a mobile number and at least one picture are required. Id, status and time are left
 * out, so merging the result into a task on edit keeps them.
 */
function readApplication(body: BodyOf<'/maintain/addTask'>, { world, user }: Call) {
  const home = repairableHomes(world, user).find(({ orderId }) => orderId === number(body.orderId));
  if (!home?.fundProcessComplete) throw new Refusal('该房产暂时无法报修');
  const maintainUrls = Array.isArray(body.maintainUrls) ? body.maintainUrls.map(text) : [];
  const [questionDesc, linkMan, linkMobile] = [body.questionDesc, body.linkMan, body.linkMobile].map(text);
  if (!questionDesc || !linkMobile || !maintainUrls.length) throw new Refusal('请填写完整的报修信息');
  return {
    orderId: home.orderId,
    maintainAddress: home.maintainAddress,
    questionDesc,
    linkMan,
    linkMobile,
    maintainUrls,
  };
}

const handlers: Handlers = {
  '/maintain/getMaintainUserInfo': (_, { world, user }) => ({
    linkMan: user.nickName,
    linkMobile: user.mobile,
    maintainList: repairableHomes(world, user),
  }),
  '/maintain/queryMaintainRecordList': ({ orderId }, { world, user }) => ({
    list: tasksOf(world, user)
      .filter((task) => !orderId || task.orderId === number(orderId))
      .map(recordOf),
  }),
  '/maintain/queryMaintainRecordDetail': ({ taskId }, call) => {
    const task = askedTask(call, taskId);
    const { orderId, cancelMan, cancelDesc, linkMan, linkMobile, questionDesc, maintainUrls } = task;
    const hideLinkMobile = hiddenMobile(linkMobile);
    return {
      ...recordOf(task),
      orderId,
      cancelMan,
      cancelDesc,
      linkMan,
      linkMobile,
      hideLinkMobile,
      questionDesc,
      maintainUrls,
    };
  },
  '/maintain/judgeInProcess': ({ orderId }, { world, user }) =>
    tasksOf(world, user).some((task) => task.orderId === number(orderId) && isInProgress(task)),

  '/maintain/addTask': (body, call) => {
    const { world, user } = call;
    if (number(body.taskType) === NEW) {
      // The six seeded tasks end at BX860106, so the seventh becomes BX860107. This stays unique
      // because tasks are cancelled by status and not removed from the list.
      const taskId = `BX${860101 + tasks(world).length}`;
      // The application is read before the list changes, so a refusal leaves no half-made task.
      // Adding at the front keeps the newest first.
      tasks(world).unshift({ ...readApplication(body, call), taskId, taskStatus: SUBMITTED, at: Date.now() });
      return;
    }
    const task = askedTask(call, body.taskId);
    // Guards both cancelling and editing, which follow below.
    if (task.taskStatus !== SUBMITTED) throw new Refusal('客服已受理，如需变更请联系客服');
    if (number(body.taskType) === CANCEL)
      Object.assign(task, { taskStatus: CANCELLED, cancelMan: user.nickName });
    else Object.assign(task, readApplication(body, call));
  },
  '/maintain/addServiceEvaluation': (body, call) => {
    const task = askedTask(call, body.taskId);
    // Answers false instead of refusing. A second evaluation also ends here, because the first one
    // moves the status on to EVALUATED.
    if (task.taskStatus !== REPAIRED) return false;
    const stars = [
      body.overallSatisfactionStar,
      body.customerServiceStar,
      body.maintainServiceStar,
      body.maintainTimeStar,
      body.maintainQualityStar,
    ];
    task.evaluation = { stars: stars.map((value) => number(value)), comment: text(body.evaluationContent) };
    task.taskStatus = EVALUATED;
    return true;
  },
};

/**
 * Indexed by status minus one, which fits statuses 1 to 3, the ones that isInProgress lets
 * through.
 */
const nextSteps = ['Take on', 'Make an appointment for', 'Carry out'];

const staffActions: StaffActions = ({ world, user, order }) =>
  (user ? tasksOf(world, user) : []).filter(isInProgress).map((task) => ({
    label: `${nextSteps[task.taskStatus - 1]} repair ${task.taskId}`,
    isNext: task.orderId === order?.orderId && 'fallback',
    run() {
      // Taking on gives 2, the appointment 3 and the visit 4, after which the task drops out of
      // these actions. Reaching 3 also sets the visit to two days from now.
      task.taskStatus += 1;
      if (task.taskStatus === APPOINTED) task.subscribeTime = dayText(daysAgo(-2));
    },
  }));

const waits = ['never ends loading'];
const ofResident = (page: string, allows?: string[]): SampleLink => ({
  link: `rn://decoration/${page}`,
  user: 'resident',
  allows,
});

/**
 * The ids rely on the seeded tasks: BX860106 is newly submitted, BX860101 cancelled, and BX860103
 * repaired and so ready for an evaluation.
 */
const links: SampleLinks = [
  ofResident('RepairRecordPage', waits),
  // A link to the form opens the records, which lead on to it.
  { link: 'rn://decoration/RepairPage?localFrom=UserHomePage', allows: waits },
  ofResident('RepairPage?fromName=HomePage&orderId=10002316', waits),
  ofResident('RepairInfoPage?taskId=BX860106'),
  ofResident('RepairInfoPage?taskId=BX860101'),
  ofResident('EvaluateServePage?taskId=BX860103&maintainTime=2026-03-18'),
  ofResident('EvaluateServeSuccessPage', waits),
  'rn://decoration/RepairSubmitSuccessPage',
  'rn://decoration/GuaranteePolicyPage',
];

export default feature({ handlers, links, staffActions });
