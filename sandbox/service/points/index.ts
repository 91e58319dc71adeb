/*
 * Answers the points pages from the shared ledger: the account with its records, the daily sign-in
 * and the progress of tasks. Streaks and task counts are worked out from the ledger's entries at
 * each request and not stored here. Reading the sign-in information also books today's award if it
 * is missing, so that request changes the world. Entries are recognised by their title, which must
 * therefore equal the task's name.
 */
import type { User } from '../account/people';
import { DAY, dayText, timeText } from '../dates';
import { feature } from '../feature';
import type { Handlers } from '../handlers';
import { ledger, pointsOf } from '../order/ledger';
import { pageOf } from '../page';
import type { World } from '../World';
import { helpEntries, SIGN_IN, taskGroups } from './tasks';

/** For each day of a streak; an eighth day starts the week again. */
const signInAwards = [5, 5, 5, 10, 10, 20, 50];

/**
 * Newest first, with the higher id ahead when times are equal. The filter makes a new array, so
 * sorting leaves the ledger's own order alone.
 */
const entriesOf = (world: World, user: User) =>
  ledger(world)
    .filter(({ unit, userId }) => unit === 'points' && userId === user.id)
    .sort((one, other) => other.at - one.at || other.id - one.id);

const handlers: Handlers = {
  '/my/kvb': ({ pageNo, pageSize }, { world, user }) => {
    const { items, totalPages } = pageOf(entriesOf(world, user), pageNo, pageSize);
    // The sign moves into direction, so -30 is sent as direction 0 with amount 30.
    const list = items.map(({ title, at, amount }) => ({
      remark: title,
      createTimeStr: timeText(at),
      direction: amount < 0 ? 0 : 1,
      amount: Math.abs(amount),
    }));
    return {
      kvbAccountVo: { amount: pointsOf(world, user.id) },
      kvbRecordPage: { list, totalPage: totalPages },
    };
  },

  '/activityTask/queryUserSignInInfo': (_, { world, user, award }) => {
    const days = new Set(
      entriesOf(world, user).flatMap(({ title, at }) => (title === SIGN_IN ? dayText(at) : [])),
    );
    let continuousNum = 1;
    // Counting back begins with yesterday and today is taken as signed in, so the number is the
    // same before and after today's award.
    while (days.has(dayText(Date.now() - continuousNum * DAY))) continuousNum += 1;
    // Three earlier days give 4, index 3 and 10 points; seven earlier days give 8, index 0 and 5
    // points.
    const today = (continuousNum - 1) % signInAwards.length;
    // Booked once a day: a second request finds today's entry in the set.
    if (!days.has(dayText(Date.now()))) award(SIGN_IN, signInAwards[today]);
    return {
      activityTaskRecordDto: { continuousNum, awardIntegral: signInAwards[today] },
      signInDaysInfoList: signInAwards.map((integral, day) => ({
        integral,
        signInStatus: day <= today ? 1 : 0,
      })),
    };
  },

  '/activityTask/queryUserActivityTaskList': (_, { world, user }) =>
    taskGroups.map(({ taskTypeName, isDaily, tasks }) => {
      const counted = entriesOf(world, user).filter(
        ({ at }) => !isDaily || dayText(at) === dayText(Date.now()),
      );
      // Extra entries don't push a task past its goal: five entries for a task of three count as
      // 3.
      const activityTaskList = tasks.map((task) => ({
        ...task,
        finishedNumber: Math.min(
          task.finishNumber,
          counted.filter(({ title }) => title === task.taskName).length,
        ),
      }));
      return { taskTypeName, activityTaskList };
    }),

  '/dic/getKvbHelpDesc': () => ({ remarkList: helpEntries }),
};

export default feature({
  handlers,
  links: [
    // Its first opening of the day earns points.
    { link: 'rn://user/KelIntegralPage', allows: ['recovers by half'] },
    'rn://user/KelIntegralDetail',
    // Opening the points page is one of the tasks.
    { link: 'rn://user/KelIntegralTaskPage', allows: ['changed by rn://user/KelIntegralPage'] },
    'rn://user/KelIntegralInstructionsPage',
  ],
});
