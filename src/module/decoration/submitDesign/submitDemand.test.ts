import { asked, host, startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { Toast } from 'dovra-design';
import { expect, onTestFinished, test, vi } from 'vitest';
import { PageScope } from '@/component/page';
import { ask } from '@/services';
import { DesignDemandRecordService } from './record/DesignDemandRecordService';
import { commitDemand } from './submitDemand';

const COMMIT = '/personalneed/commitDesignDemandV3';
const body = { orderId: 10014210, dnaId: 8002, submitType: 0 } as const;
const submitted = '提交设计需求成功';
const refusal = { answer: { code: 0, ext: { msg: '设计师正在为您设计方案' } } };
const lostOnItsWayBack = { noAnswer: true, afterWork: true };

test.for([
  { when: 'it arrives', answer: undefined, told: submitted, held: 1 },
  { when: 'it is refused', answer: refusal, told: refusal.answer.ext.msg, held: 0 },
  { when: 'only the response is lost', answer: lostOnItsWayBack, told: submitted, held: 1 },
  { when: 'it never arrives', answer: { noAnswer: true }, told: '系统异常，请稍后再试...', held: 0 },
])('a demand pressed twice is sent once, and the person told when $when', async ({ answer, told, held }) => {
  await startHost();
  // The service may send nobody's demands as no payload at all.
  await host.answers({ path: '/personalneed/queryStyleRecord', answer: { code: 1 } });
  const toast = vi.spyOn(Toast, 'info').mockImplementation(() => {});
  onTestFinished(() => toast.mockRestore());
  for (const isLeft of [false, true]) {
    toast.mockClear();
    if (answer) await host.answers({ path: COMMIT, ...answer });
    const scope = new PageScope();
    const leave = scope.attach();
    const navigation = { replace: vi.fn() };
    const sent = (await asked(COMMIT)).length;
    // Away from its page, a demand of the one page is told of too.
    const openFrom = isLeft ? '文章详情' : '流程入口';
    commitDemand({ navigation, scope }, body, openFrom);
    commitDemand({ navigation, scope }, body, openFrom);
    if (isLeft) leave();
    await eventually(() => expect(toast.mock.calls).toEqual([[told]]));
    expect(await asked(COMMIT)).toHaveLength(sent + 1);
    expect(navigation.replace).toHaveBeenCalledTimes(held && !isLeft ? 1 : 0);
    leave();
  }
  const { styleRecordList } = await ask(DesignDemandRecordService.queryStyleRecord, body);
  expect(styleRecordList).toHaveLength(held * 2);
});
