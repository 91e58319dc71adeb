import { drag } from '@sandbox/testing/drag';
import { eventually } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { FlatList, RefreshListView } from 'dovra-design';
import { PreListView } from 'pre_box';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ServiceError } from '@/services/request/ServiceError';
import { LoadView } from '../load';
import { KVListView } from './KVListView';
import { flatListProps, listProps, plainListProps } from './listProps';
import { type ListPage, type PagingOptions, pagedList } from './pagedList';
import { type PagedRows, usePagedList } from './usePagedList';

const offline = new ServiceError({ code: -1 }, '');
type Options = Partial<PagingOptions<string>>;

/** A list whose first page, a and b, has arrived. */
async function start(options: Options = {}, first: ListPage<string> = {}) {
  const calls = pendingCalls<ListPage<string>>();
  const scope = { isOpen: true };
  const list = pagedList(calls.request, { endsBy: 'emptyPage', ...options, scope, onChange() {} });
  list.load('old');
  await calls.resolve(0, { rows: ['a', 'b'], ...first });
  return { calls, list, scope };
}

test.for<[Options['endsBy'], ListPage<string>, ListPage<string>]>([
  ['totalPage', { totalPage: 2 }, { rows: ['c'], totalPage: 2 }],
  ['totalPage', { totalPage: 9 }, { rows: null, totalPage: 9 }],
  ['totalCount', { totalCount: 3 }, { rows: ['c'], totalCount: 3 }],
  ['hasNextPage', { hasNextPage: true }, { rows: ['c'], hasNextPage: false }],
  ['emptyPage', {}, { rows: [] }],
  [{ pageSize: 2 }, {}, { rows: ['c'] }],
])('ends by %j, and a refresh opens it again', async ([endsBy, first, last]) => {
  const { calls, list } = await start({ endsBy }, first);
  list.loadMore();
  await calls.resolve(1, last);
  list.loadMore();
  expect(list.state).toMatchObject({ data: ['a', 'b', ...(last.rows ?? [])], hasMore: false });
  list.refresh();
  await calls.resolve(2, { rows: ['x', 'y'], ...first });
  expect(list.state).toMatchObject({ data: ['x', 'y'], hasMore: true });
  expect(calls.args().map(([pageNo]) => pageNo)).toEqual([1, 2, 1]);
});

test('a page without payload ends the list, and the first one empties it', async () => {
  const { calls, list } = await start();
  list.loadMore();
  await calls.reject(1, new ServiceError({ code: 1 }, ''));
  expect(list.state).toMatchObject({ data: ['a', 'b'], hasMore: false, didLoadMoreFail: false });
  list.refresh();
  await calls.reject(2, new ServiceError({ code: 1 }, ''));
  expect(list.state).toMatchObject({ data: [], status: 'no_data' });
});

test('asks for one page at a time, and for a failed page again', async () => {
  const { calls, list } = await start({ firstPage: 0 });
  list.loadMore();
  list.loadMore();
  await calls.reject(1, offline);
  expect(list.state).toMatchObject({ data: ['a', 'b'], isLoadingMore: false, didLoadMoreFail: true });
  list.loadMore();
  await calls.resolve(2, { rows: ['c'] });
  list.loadMore();
  expect(calls.args().map(([pageNo]) => pageNo)).toEqual([0, 1, 1, 2]);
});

test.for(['refresh', 'load', 'replace'] as const)(
  '%s drops a pending page and holds back the next',
  async (name) => {
    const { calls, list } = await start();
    list.loadMore();
    list[name]();
    list.loadMore();
    await calls.resolve(2, { rows: ['x'] });
    await calls.resolve(1, { rows: ['late'] });
    expect(list.state.data).toEqual(['x']);
    expect(calls.args()).toHaveLength(3);
  },
);

test('the rows of a new query never follow those of the old one', async () => {
  const { calls, list } = await start();
  list.replace('new');
  await calls.reject(1, offline);
  expect(list.state.data).toEqual(['a', 'b']);
  list.loadMore();
  await calls.resolve(2, { rows: ['x'] });
  expect(calls.args()[2]).toEqual([1, 'new']);
  expect(list.state.data).toEqual(['x']);
});

test.for<[Options, 'refresh' | 'loadMore', meanwhile: number, status: string]>([
  [{}, 'refresh', 2, 'success'],
  [{ clearsOnRefresh: true }, 'refresh', 0, 'network_error'],
  [{}, 'loadMore', 2, 'success'],
])('with %j a failing %s shows %i rows and ends in %s', async ([options, name, meanwhile, status]) => {
  const { calls, list } = await start(options);
  list[name]();
  expect(list.state.data).toHaveLength(meanwhile);
  await calls.reject(1, offline);
  expect(list.state).toMatchObject({ status, isRefreshing: false, isLoadingMore: false });
  expect(list.state.data).toHaveLength(status === 'success' ? 2 : 0);
});

test.for([
  [false, 'refresh', 'no_data'],
  [true, 'refresh', 'success'],
  [true, 'replace', 'no_data'],
] as const)(
  'with ignoresEmptyRefresh %s an empty %s ends in %s',
  async ([ignoresEmptyRefresh, name, status]) => {
    const { calls, list } = await start({ ignoresEmptyRefresh });
    list[name]();
    await calls.resolve(1, { rows: [] });
    expect(list.state.status).toBe(status);
  },
);

test('repeated and removed rows still count towards the total', async () => {
  const { calls, list } = await start({ endsBy: 'totalCount', keyOf: (row) => row }, { totalCount: 4 });
  list.loadMore();
  list.setData((rows) => rows.slice(1));
  await calls.resolve(1, { rows: ['b', 'c'], totalCount: 4 });
  expect(list.state).toMatchObject({ data: ['b', 'c'], hasMore: false });
});

test.for(['close', 'reset'])('no page arrives after a %s', async (end) => {
  const { calls, list, scope } = await start();
  list.loadMore();
  if (end === 'close') scope.isOpen = false;
  else list.reset();
  await calls.resolve(1, { rows: ['late'] });
  expect(list.state.data).not.toContain('late');
});

const row = (name: string) => <Text>{name}</Text>;

type ListView = (list: PagedRows<string>) => ReactNode;

function Cases({ room, view }: { room: string; view: ListView }) {
  const fetchPage = async (pageNo: number) => ({ rows: [`${room}${pageNo}`], totalPage: 2 });
  const list = usePagedList(fetchPage, [room], { endsBy: 'totalPage' });
  return <LoadView {...list}>{() => view(list)}</LoadView>;
}

test.for<[string, ListView]>([
  [
    'RefreshListView',
    (list) => <RefreshListView {...listProps(list)} renderItem={({ item }) => row(item)} />,
  ],
  ['FlatList', (list) => <FlatList {...flatListProps(list)} renderRow={row} />],
  ['PreListView', (list) => <PreListView {...plainListProps(list)} renderRow={row} />],
  [
    'KVListView',
    ({ data, refresh, loadMore }) => (
      <KVListView dataSource={data} refresh={refresh} loadMore={loadMore} renderRow={row} />
    ),
  ],
])('%s loads pages until the list ends, and starts over for another query', async ([, view]) => {
  const shown = () => document.body.textContent?.match(/(客厅|书房)\d/g);
  const { draw } = mount(<Cases view={view} room="客厅" />);
  await eventually(() => expect(shown()).toEqual(['客厅1', '客厅2']));
  draw(<Cases view={view} room="书房" />);
  await eventually(() => expect(shown()).toEqual(['书房1', '书房2']));
});

test('removing the last listed row starts over while the service has more', async () => {
  const { calls, list } = await start();
  list.setData(() => []);
  await calls.resolve(1, { rows: ['c'] });
  expect([list.state.data, calls.args()[1]]).toEqual([['c'], [1, 'old']]);
});

test('a page that cannot be read counts as a failure', async () => {
  const { calls, list } = await start({ keyOf: (row) => row.trim() });
  list.loadMore();
  await calls.resolve(1, { rows: [null as never] });
  expect(list.state).toMatchObject({ data: ['a', 'b'], isLoadingMore: false, didLoadMoreFail: true });
});

test('a renewal asks for all pages so far and replaces them at once, so that a removed row leaves no gap', async () => {
  const { calls, list } = await start({ endsBy: 'totalPage' }, { totalPage: 3 });
  list.loadMore();
  await calls.resolve(1, { rows: ['c', 'd'], totalPage: 3 });
  list.setData((rows) => rows.filter((name) => name !== 'a'));
  const renewal = list.renew();
  await calls.resolve(2, { rows: ['b', 'c'], totalPage: 3 });
  expect(list.state.data).toEqual(['b', 'c', 'd']);
  await calls.resolve(3, { rows: ['d', 'e'], totalPage: 3 });
  expect(await renewal).toBe(true);
  expect(list.state).toMatchObject({ data: ['b', 'c', 'd', 'e'], pagesLoaded: 2, hasMore: true });
  const failed = list.renew();
  await calls.reject(4, offline);
  expect([await failed, list.state.data.length]).toEqual([false, 4]);
});

const fetchUnsteadily = vi.fn(async (pageNo: number) => ({ rows: [`客厅${pageNo}`], totalPage: 2 }));

function UnsteadyList() {
  const list = usePagedList(fetchUnsteadily, [], { endsBy: 'totalPage' });
  const renderRow = (name: string) => <Text style={{ height: 900 }}>{name}</Text>;
  return (
    <LoadView {...list}>
      {() => (
        <View style={{ height: 800 }}>
          <PreListView {...plainListProps(list)} renderRow={renderRow} />
        </View>
      )}
    </LoadView>
  );
}

test('a next page that failed is asked for again with the next drag at the end', async () => {
  fetchUnsteadily.mockResolvedValueOnce({ rows: ['客厅1'], totalPage: 2 }).mockRejectedValueOnce(offline);
  mount(<UnsteadyList />);
  await eventually(() => expect(fetchUnsteadily).toHaveBeenCalledTimes(2));
  await drag(page.getByText('客厅1').element(), 0, -40);
  await eventually(() => expect(document.body.textContent).toContain('客厅2'));
});
