/*
 * Drives the loader through answers that the tests settle by hand, in whatever order a case needs.
 * Most cases use `createLoader` directly and read `loader.state` after each settled call; two
 * mount small screens to cover `useLoad` and `LoadView` as well. The number given to `resolve` or
 * `reject` is the position of the request, counted from 0, so an unexpected extra request shifts
 * the later ones.
 */
import { mount } from '@sandbox/testing/mount';
import { pendingCalls } from '@sandbox/testing/pendingCalls';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ServiceError } from '@/services/request/ServiceError';
import { createLoader, type LoadOptions, LoadView, useLoad } from '.';
import { asPreloaded } from './preloaded';

const offline = new ServiceError({ code: -1 }, '');
const refused = new ServiceError({ code: 7, ext: { msg: '订单不存在' } }, '');

/**
 * Returns with request 0 already under way, as `load` is not awaited. With a preloaded response,
 * `calls` stays empty until something asks again.
 */
function start(options: LoadOptions<string | undefined> = {}) {
  const calls = pendingCalls<string | undefined>();
  const scope = { isOpen: true };
  const onChange = vi.fn();
  const loader = createLoader(calls.request, { ...options, scope, onChange });
  loader.load('A');
  return { calls, scope, onChange, loader };
}

// `retry` is not awaited: the loading view is shown synchronously, before the repeated request
// settles. The `TypeError` has no envelope, hence no message.
test.for([
  [offline, { status: 'network_error' }],
  [refused, { status: 'business_error', message: '订单不存在' }],
  [new TypeError('x is null'), { status: 'business_error', message: undefined }],
] as const)('a failure shows its state, and a retry repeats the request: %#', async ([error, state]) => {
  const { calls, loader } = start();
  await calls.reject(0, error);
  expect(loader.state).toMatchObject(state);
  loader.retry();
  expect(loader.state.status).toBe('loading');
  await calls.resolve(1, 'a');
  expect(calls.args()).toEqual([['A'], ['A']]);
  expect(loader.state).toEqual({ status: 'success', data: 'a', isRefreshing: false });
});

// The mere presence of `isEmpty` decides. With it, `send` turns such an answer into `no_data` and
// drops the old data; without it, the answer goes through `failed`, which keeps content that is
// already there.
test('an answer without payload means none: also instead of a list that was there, but not of a record', async () => {
  const none = new ServiceError({ code: 1 }, '');
  for (const isEmpty of [undefined, () => false]) {
    const { calls, loader } = start({ isEmpty });
    await calls.reject(0, none);
    expect(loader.state.status).toBe('no_data');
    loader.retry();
    await calls.resolve(1, 'a');
    loader.refresh();
    await calls.reject(2, none);
    expect(loader.state).toMatchObject(isEmpty ? { status: 'no_data' } : { status: 'success', data: 'a' });
  }
});

// `undefined` counts as empty before `isEmpty` is asked; 'none' is empty only because `isEmpty`
// says so.
test.for([undefined, 'none'])('the payload %s is empty', async (payload) => {
  const { calls, loader } = start({ isEmpty: (text) => text === 'none' });
  await calls.resolve(0, payload);
  expect(loader.state.status).toBe('no_data');
});

test('only the newest request counts, whether the older ones succeed or fail', async () => {
  const handlers = { onSuccess: vi.fn(), onError: vi.fn() };
  const { calls, loader } = start(handlers);
  loader.load('B');
  loader.load('C');
  // The newest settles first, so both older answers arrive late and would overwrite 'c' or call a
  // handler if they were not dropped.
  await calls.resolve(2, 'c');
  await calls.resolve(0, 'a');
  await calls.reject(1, offline);
  expect(loader.state).toMatchObject({ status: 'success', data: 'c' });
  expect([handlers.onSuccess.mock.calls, handlers.onError.mock.calls]).toEqual([[['c']], []]);
});

// The option matters only for the first load: once there is content, `failed` keeps the view
// without consulting it. 'keepLoading' stays on `loading` here because no session has been
// refused.
test.for([
  [undefined, 'network_error', 'success'],
  [() => ({ status: 'business_error' }) as const, 'business_error', 'success'],
  ['keepLoading', 'loading', 'success'],
] as const)(
  'with failure %s a failed load ends in %s, a failed refresh in %s',
  async ([failure, first, later]) => {
    const { calls, loader } = start({ failure });
    await calls.reject(0, offline);
    expect(loader.state.status).toBe(first);
    loader.retry();
    await calls.resolve(1, 'a');
    loader.refresh();
    expect(loader.state).toEqual({ status: 'success', data: 'a', isRefreshing: true });
    await calls.reject(2, offline);
    expect(loader.state).toMatchObject({ status: later, isRefreshing: false });
  },
);

test.for(['close', 'reset'])('after a %s nothing arrives and nothing is requested', async (end) => {
  const { calls, loader, scope, onChange } = start();
  if (end === 'close') scope.isOpen = false;
  else loader.reset();
  // `reset` itself reports the initial state, so the calls up to here are cleared first. The later
  // `refresh` then sends nothing: a closed scope stops it in one case, the forgotten arguments in
  // the other.
  onChange.mockClear();
  await calls.resolve(0, 'a');
  loader.refresh();
  expect(onChange).not.toHaveBeenCalled();
  expect(calls.args()).toHaveLength(1);
});

const orders = pendingCalls<string>();
const onOrder = vi.fn();

function Order({ id }: { id: number }) {
  const order = useLoad(() => orders.request(id), [id], { onSuccess: onOrder, isEmpty: (name) => !name });
  return (
    <LoadView {...order} emptyText="暂无订单">
      {(name) => <Text>{`${id}: ${name}`}</Text>}
    </LoadView>
  );
}

test('a screen goes from error over retry to content, and never shows one order under another', async () => {
  const { draw } = mount(<Order id={1} />);
  await orders.reject(0, refused);
  await page.getByText('订单不存在').click();
  await expect.poll(orders.args).toHaveLength(2);
  await orders.resolve(1, '客厅');
  await expect.element(page.getByText('1: 客厅')).toBeVisible();

  draw(<Order id={2} />);
  // New `deps` create a new loader within the same render, so the old name is gone before request
  // 2 is answered.
  expect(document.body.textContent).not.toContain('客厅');
  await orders.resolve(2, '');
  await expect.element(page.getByText('暂无订单')).toBeVisible();

  draw(<Order id={3} />);
  // Unmounting closes the scope while request 3 is pending. Its answer must not reach `onOrder`,
  // whereas the empty name of order 2 did, since an empty payload is still a success.
  draw(null);
  await orders.resolve(3, '书房');
  expect(orders.args()).toEqual([[1], [1], [2], [3]]);
  expect(onOrder.mock.calls).toEqual([['客厅'], ['']]);
});

test('a preloaded response is there at once, or comes like any other; only a retry asks again', async () => {
  const early = pendingCalls<string | undefined>();
  const [quick, slow, failing] = [1, 2, 3].map(() => asPreloaded(early.request()));
  // Has to settle before `start`, because `createLoader` looks for an arrived response just once,
  // on creation.
  await early.resolve(0, 'quick');
  expect(start({ preloaded: quick }).loader.state).toMatchObject({ status: 'success', data: 'quick' });

  const late = start({ preloaded: slow });
  expect(late.loader.state.status).toBe('loading');
  await early.resolve(1, 'slow');
  expect(late.loader.state).toMatchObject({ status: 'success', data: 'slow' });

  const failed = start({ preloaded: failing });
  await early.reject(2, offline);
  expect(failed.loader.state.status).toBe('network_error');
  expect(failed.calls.args()).toEqual([]);
  failed.loader.retry();
  await failed.calls.resolve(0, 'again');
  expect(failed.loader.state).toMatchObject({ status: 'success', data: 'again' });
});

// `load` goes by what had arrived on creation, not by what is there now. Otherwise it would take
// 'a' for already shown and leave the loading view up.
test('a response that arrives between the first render and the first load still shows', async () => {
  const early = pendingCalls<string | undefined>();
  const loader = createLoader(early.request, { preloaded: asPreloaded(early.request()), onChange() {} });
  await early.resolve(0, 'a');
  await loader.load();
  expect(loader.state).toMatchObject({ status: 'success', data: 'a' });
});

const rooms = pendingCalls<string>();

function Rooms() {
  const list = useLoad(rooms.request);
  return (
    <>
      <Text>{list.isRefreshing ? '刷新中' : '已刷新'}</Text>
      <LoadView {...list}>{(name) => <Text onPress={list.refresh}>{name}</Text>}</LoadView>
    </>
  );
}

test('a refresh that fails ends its spinner and keeps the content', async () => {
  mount(<Rooms />);
  await rooms.resolve(0, '客厅');
  await page.getByText('客厅').click();
  await expect.element(page.getByText('刷新中')).toBeVisible();
  // The quick check of the spinner above needs request 1 to be still pending, so it fails only
  // now.
  await rooms.reject(1, offline);
  await expect.element(page.getByText('已刷新')).toBeVisible();
  expect(document.body.textContent).toContain('客厅');
});

// Unlike `refresh`, a renewal leaves `isRefreshing` false while it runs, and its failure is told
// only by the resolved value.
test('a renewal replaces what is shown when it arrives, and a failed one changes nothing', async () => {
  const { calls, loader, onChange } = start();
  await calls.resolve(0, 'a');
  const renewal = loader.renew();
  expect(loader.state).toEqual({ status: 'success', data: 'a', isRefreshing: false });
  await calls.resolve(1, 'b');
  expect([await renewal, loader.state.data]).toEqual([true, 'b']);
  const failed = loader.renew();
  await calls.reject(2, offline);
  expect([await failed, loader.state]).toEqual([
    false,
    { status: 'success', data: 'b', isRefreshing: false },
  ]);
  expect(onChange).toHaveBeenCalled();
});

test('a press gets what is there or under way, and asks again only for what is missing', async () => {
  const { calls, loader } = start();
  // Called while request 0 is pending, `need` waits for it and sends request 1 only once that has
  // failed. The failed renewal further down does not matter to it, as the data are still there.
  const first = loader.need();
  await calls.reject(0, offline);
  expect(calls.args()).toHaveLength(2);
  await calls.resolve(1, 'a');
  expect([await first, await loader.need()]).toEqual(['a', 'a']);
  const renewal = loader.renew();
  await calls.reject(2, offline);
  await renewal;
  expect(await loader.need()).toBe('a');

  const failing = start();
  await failing.calls.reject(0, offline);
  const second = failing.loader.need();
  // The expectation is attached before the rejection happens, so that it is never unhandled. The
  // error is that of the second request, not the earlier `offline`.
  await Promise.all([expect(second).rejects.toBe(refused), failing.calls.reject(1, refused)]);
});

// `need` loops over `pending`: when request 0 ends as stale, the data are still missing and the
// renewal is pending, so it waits again. A single wait would return `undefined`.
test('a press waits for the request that has taken the place of the one under way', async () => {
  const { calls, loader } = start();
  const needed = loader.need();
  void loader.renew();
  await calls.resolve(0, 'old');
  await calls.resolve(1, 'new');
  expect(await needed).toBe('new');
});
