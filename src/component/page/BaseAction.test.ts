import { expect, test, vi } from 'vitest';
import { TypeCode } from '../common/constants/TypeCode';
import { BaseAction, type ListAnswer } from './BaseAction';

const answer = (list: string[], data?: ListAnswer['data']): ListAnswer<string> => ({
  code: 1,
  data: { list, pager: { totalPage: 3, pageCount: 20 }, ...data } as ListAnswer<string>['data'],
});

function listPage(firstIn: boolean) {
  const calls: string[] = [];
  const call =
    (name: string) =>
    (...args: unknown[]) =>
      void calls.push([name, ...args].join(' '));
  const state = { firstIn, dataList: ['a'], page: 2 };
  return {
    calls,
    state,
    refs: {
      loading: {
        stopAnimation: call('stop'),
        processContent: call('content'),
        processWrongCode: call('wrong'),
        processContentCode: call('code'),
        stop: call('end'),
      },
      toast: { show: call('toast'), close: call('close') },
    },
    setState: (change: object) => Object.assign(state, change),
  };
}

const sized = { totalPages: 3, pageCount: 0 };
test.each<[string, boolean, keyof typeof modes, ListAnswer<string>, object, string[]]>([
  [
    'first page',
    true,
    'refresh',
    answer(['b'], { pageCount: 20 }),
    { ...sized, pageCount: 20, firstIn: false, dataList: ['b'], page: 3, showLoading: false, request: false },
    ['stop'],
  ],
  ['empty first page', true, 'refresh', answer([]), { firstIn: true }, ['content 1']],
  ['failed first page', true, 'refresh', { code: 5, msg: '失败' }, { firstIn: true, dataList: ['a'] }, []],
  ['refresh', false, 'refresh', answer(['b']), { dataList: ['b'], page: 2, pageCount: 0 }, ['stop']],
  ['failed refresh', false, 'refresh', { code: 5, msg: '失败' }, { dataList: [] }, ['toast 失败 1000']],
  ['more before the first', true, 'more', answer(['b']), { dataList: ['b'], page: 2, firstIn: false }, []],
  ['more', false, 'more', answer(['b']), { ...sized, dataList: ['a', 'b'], page: 3 }, []],
  ['no more', false, 'more', answer([]), { dataList: ['a'] }, ['toast 没有更多了 1000', 'content 1']],
])('%s', (_, firstIn, mode, response, state, calls) => {
  const page = listPage(firstIn);
  BaseAction.handleCallBack(page, modes[mode], response);
  expect(page.state).toMatchObject(state);
  expect(page.calls).toEqual(calls);
});
const modes = { refresh: TypeCode.REFRESH, more: TypeCode.LOAD_MORE };

test('a page goes on only with the content of a response', () => {
  const page = listPage(false);
  const next = vi.fn();
  BaseAction.successCallBack(page, { code: 1, obj: {} }, next);
  BaseAction.successCallBack(page, { code: 5 }, next);
  BaseAction.successCallBack({ refs: {} }, { code: 5 }, next);
  expect(next).toHaveBeenCalledOnce();
  expect(page.calls).toEqual(['stop', 'wrong 5']);
});
