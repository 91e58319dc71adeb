import { uncheckedRoute } from '@kelvra/platform';
import { startHost, type TestHost } from '@sandbox/testing';
import { adapter } from '@sandbox/testing/adapter';
import { eventually } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { NavigatorStack, PreRouterUtils, type ScreenProps } from 'pre_box';
import { Component } from 'react';
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { servers } from '@/services/address/servers';
import { HttpUtil } from '@/services/request/HttpUtil';
import { readBaseRequest } from '@/services/session/baseRequest';
import { backRule } from './backRule';
import { type BundleConfig, createBundleRoot } from './createBundleRoot';
import { createModel } from './createModel';
import { createStore } from './createStore';
import { byPageIndex, byRouteUrl, type LaunchProps } from './firstRoute';
import { type ScreenTable, unsupportedRoute } from './routeTable';

let host: TestHost;
let root: Root;
let place: HTMLElement;
let events: string[];
/** The props that each page was last rendered with. */
let pages: Record<string, ScreenProps>;

/** Logs its lifecycle, and sets a param during construction, as pages do with `backPressed`. */
function page(name: string) {
  return class extends Component<ScreenProps> {
    constructor(props: ScreenProps) {
      super(props);
      events.push(`new ${name}`);
      props.navigation.setParams({ made: 1 });
      props.navigation.addListener('didFocus', () => events.push(`focus ${name}`));
      props.navigation.addListener('didBlur', () => events.push(`blur ${name}`));
    }
    componentWillUnmount() {
      events.push(`gone ${name}`);
    }
    render() {
      pages[name] = this.props;
      const { params } = this.props.navigation.state;
      if (params?.isBroken) throw new Error('broken');
      return <Text>{`${name} ${JSON.stringify(params)}`}</Text>;
    }
  };
}

const routes: ScreenTable = {
  ...Object.fromEntries(
    ['A', 'B', 'C'].map((name) => [name, { screen: async () => ({ default: page(name) }) }]),
  ),
  ...unsupportedRoute,
};

const config: BundleConfig = {
  name: 'decoration',
  routes,
  dispatchRouter: byRouteUrl(uncheckedRoute('A')),
  firstParams: 'both',
  handleBack: backRule({ homeRoute: uncheckedRoute('A') }),
};

/** Mounts the root and returns a function that gives it other launch props. */
async function open(launch: LaunchProps = {}, own: Partial<BundleConfig> = {}) {
  const BundleRoot = createBundleRoot({ ...config, ...own });
  const show = (props: LaunchProps) => {
    root.render(<BundleRoot {...props} />);
    return new Promise((resolve) => setTimeout(resolve, 20));
  };
  show(launch);
  await eventually(() => expect(NavigatorStack.currentRoutes()).toBeDefined());
  return show;
}

const shows = (text: string) => eventually(() => expect(place.textContent).toContain(text));
const happened = (...expected: string[]) => eventually(() => expect(events).toEqual(expected));
const stack = () =>
  NavigatorStack.currentRoutes()
    ?.map(({ routeName }) => routeName)
    .join(' ');

beforeEach(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  events = [];
  pages = {};
  host = await startHost();
  place = document.createElement('div');
  place.style.cssText = 'display: flex; height: 600px';
  document.body.append(place);
  root = createRoot(place);
});
afterEach(() => {
  root.unmount();
  place.remove();
  vi.restoreAllMocks();
});

test('pages get focus and blur events, and returning to one merges its params', async () => {
  await open({ app_router: 'rn://decoration/A?x=1' });
  await shows('A {"x":"1","fromNative":true,"made":1}');
  await happened('new A', 'focus A');

  pages.A.navigation.navigate(uncheckedRoute('B'), { done: () => {} });
  await happened('new A', 'focus A', 'blur A', 'new B', 'focus B');
  expect(pages.B.screenProps).toEqual({ x: '1', fromNative: true, index: 1 });

  events = [];
  pages.B.navigation.navigate(uncheckedRoute('A'), { x: 2 });
  await shows('A {"x":2,"fromNative":true,"made":1}');
  await happened('blur B', 'focus A', 'gone B');
});

test('a page that replaces itself is made anew, also twice within one second', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  await open();
  await happened('new A', 'focus A');
  for (const time of [1, 2]) {
    events = [];
    PreRouterUtils.replacePage(pages.A.navigation, uncheckedRoute('A'), { time });
    await eventually(() => expect(events).toContain('new A'));
    await eventually(() => expect(events).toContain('gone A'));
    await shows(`A {"time":${time},"made":1}`);
    expect(pages.A.navigation.state.key).toMatch(/^A\d{10}000$/);
    expect(pages.A.screenProps?.index).toBe(0);
  }
  expect(stack()).toBe('A');
  vi.useRealTimers();
});

test('two steps back at once, and back to a named page', async () => {
  await open();
  await shows('A ');
  const { navigation } = pages.A;
  for (const name of ['B', 'C', 'B']) navigation.push(uncheckedRoute(name));
  await shows('B ');
  expect(stack()).toBe('A B C B');
  navigation.goBack(null);
  navigation.goBack(null);
  expect(stack()).toBe('A B');
  PreRouterUtils.popToPage(navigation, uncheckedRoute('A'), { data: 7 });
  await shows('"data":7');
  expect(stack()).toBe('A');
});

const subject = createModel({ state: '', reducers: { set: (_, name: string) => name } });
const { store, useStore, addModel } = createStore<{ subject: typeof subject }>();
addModel({ subject });

function SubjectPage({ navigation }: ScreenProps) {
  pages[navigation.state.routeName] = { navigation };
  return <Text>{`${navigation.state.routeName}: ${useStore((root) => root.subject)}.`}</Text>;
}

test('a route that begins a visit has models of its own, which the pages over it share', async () => {
  const screen = async () => ({ default: SubjectPage });
  await open({}, { store, routes: { A: { screen }, B: { screen, beginsVisit: true }, C: { screen } } });
  await shows('A: .');
  store.dispatch.subject.set('one');
  pages.A.navigation.push(uncheckedRoute('B'));
  await shows('B: .');
  store.dispatch.subject.set('two');
  pages.B.navigation.push(uncheckedRoute('C'));
  await shows('C: two.');
  await shows('A: one.');
  pages.C.navigation.pop(2);
  expect(store.getState().subject).toBe('one');
});

test('other launch props open a new stack, unless no page can be read from them', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const show = await open(
    { extra_int_rn: 1 },
    {
      dispatchRouter: byPageIndex({
        1: () => ({ routeName: uncheckedRoute('A') }),
        2: () => new Promise(() => {}),
        14: () => undefined,
      }),
    },
  );
  await shows('A ');
  pages.A.navigation.navigate(uncheckedRoute('B'));
  await shows('B ');
  const unreadable: LaunchProps[] = [
    { extra_int_rn: 2 },
    { extra_int_rn: 14 },
    ...[
      'native://user/login',
      'rn://decoration',
      'rn://decoration/A?jsonObj=null',
      'rn://decoration/A?jsonObj={"x":',
      `h5://${'/?&='.repeat(10_000)}`,
      { toString: null },
      undefined,
    ].map((app_router) => ({ extra_int_rn: 100, app_router: app_router as string })),
  ];
  for (const launch of unreadable) {
    await show(launch);
    expect(stack()).toBe('A B');
  }

  await show({ extra_int_rn: 100, app_router: 'rn://decoration/C?jsonObj={"text":"a&b?c=d"}' });
  await shows('C {"text":"a&b?c=d","fromNative":true,"made":1}');
  expect(stack()).toBe('C');

  for (const name of ['toString', 'constructor', '__proto__', 'a', '']) {
    await show({ extra_int_rn: 100, app_router: `rn://decoration/${name}` });
    await eventually(() => expect(stack()).toBe('NoRouterEmptyPage'));
    expect(NavigatorStack.decorationStack).toHaveLength(1);
  }
  await shows('当前版本不支持，请更新APP并重启');
});

const broken = '页面出错了，非常抱歉！ 点击屏幕重试';

test('a page that breaks leaves the others as they are, opens anew at a tap, and closes by the back key', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  await open();
  await shows('A ');
  const backPressed = () => {};
  pages.A.navigation.navigate(uncheckedRoute('B'), { backPressed });
  await shows('B ');
  pages.B.navigation.setParams({ isBroken: true });
  await shows('页面出错了');
  pages.B.navigation.setParams({ isBroken: false });
  events = [];
  press(broken);
  await happened('new B', 'blur B', 'focus B');
  pages.B.navigation.setParams({ isBroken: true });
  await shows('页面出错了');
  await eventually(() =>
    expect(NavigatorStack.currentRoutes()?.at(-1)?.params?.backPressed).not.toBe(backPressed),
  );
  host.back();
  await eventually(() => expect(place.textContent).not.toContain('页面出错了'));
  await shows('A {"made":1}');
});

test('a page whose script has not come asks for it again at a tap', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const screen = vi.fn(async () => ({ default: page('B') })).mockRejectedValueOnce(new Error('offline'));
  await open({}, { routes: { ...routes, B: { screen } } });
  await shows('A ');
  pages.A.navigation.navigate(uncheckedRoute('B'));
  await shows('页面出错了');
  press(broken);
  await shows('B ');
});

test('the back key asks the page, goes one page back, and leaves the app from its home page', async () => {
  await open();
  await shows('A ');
  const asked = vi.fn();
  pages.A.navigation.navigate(uncheckedRoute('B'), { backPressed: asked });
  await shows('B ');
  host.back();
  expect(asked).toHaveBeenCalledOnce();
  pages.B.navigation.setParams({ backPressed: 'text from a link' });
  await shows('text from a link');
  host.back();
  expect(stack()).toBe('A');
  host.back();
  host.back();
  const calls = host.log.map(({ operation, args }) => `${operation} ${args}`);
  expect(calls.slice(-3)).toEqual(['popTracker 1', 'showToast 再按一次退出应用,bottom', 'exitApp ']);
});

test('the back key leaves a page that handles it itself, but whose screen is still loading', async () => {
  const loading = { screen: () => new Promise<never>(() => {}) };
  const handleBack = backRule({ selfHandled: [uncheckedRoute('B')] });
  await open({}, { routes: { ...routes, B: loading }, handleBack });
  await shows('A ');
  pages.A.navigation.navigate(uncheckedRoute('B'));
  expect(stack()).toBe('A B');
  host.back();
  expect(stack()).toBe('A');
});

test('the back key closes a root that has no page yet, and leaves the pages of the one below alone', async () => {
  await open();
  await shows('A ');
  pages.A.navigation.navigate(uncheckedRoute('B'));
  await shows('B ');
  const LoadingRoot = createBundleRoot({ ...config, dispatchRouter: () => new Promise(() => {}) });
  const upper = createRoot(document.createElement('div'));
  flushSync(() => upper.render(<LoadingRoot />));
  host.log.length = 0;
  host.back();
  expect(host.log.map(({ operation }) => operation)).toEqual(['finish']);
  expect(stack()).toBe('A B');
  upper.unmount();
});

test('a first link that cannot be read leaves no empty page', async () => {
  await open(
    { extra_int_rn: 100, app_router: 'rn://decoration/A?jsonObj={broken' },
    { dispatchRouter: byPageIndex({}) },
  );
  await shows('当前版本不支持，请更新APP并重启');
});

test('a root that renders at once holds its requests until the host has named the servers', async () => {
  const nativeUtil = adapter.modules.NativeUtil!;
  const hosts = await nativeUtil.getHosts!();
  let answerHosts = () => {};
  nativeUtil.getHosts = () =>
    new Promise((resolve) => {
      answerHosts = () => resolve(hosts);
    });
  const realHost = servers.host;
  servers.host = 'http://default.invalid';
  const fetched = vi.spyOn(window, 'fetch');

  await open({}, { rendersAtOnce: true });
  const request = HttpUtil.post(`${servers.host}/productprogram/queryUserHouseList`, {});
  await shows('A ');
  answerHosts();
  await request;
  expect(fetched.mock.calls.map(([url]) => url)).toEqual([`${realHost}/productprogram/queryUserHouseList`]);
});

/** A page whose data was asked for before it rendered. */
function PreloadedPage({ preloaded }: { preloaded?: { data: string } }) {
  events.push(`render ${preloaded?.data}`);
  return <Text>here</Text>;
}

test.for([
  { delay: 0, first: 'with data' },
  { delay: 2000, first: 'without' },
])('a first page whose data takes $delay ms renders first $first', async ({ delay, first }) => {
  function preload() {
    const preloaded = {
      data: 'without',
      response: new Promise<void>((resolve) =>
        setTimeout(() => {
          preloaded.data = 'with data';
          resolve();
        }, delay),
      ),
    };
    return preloaded;
  }
  const A = { screen: async () => ({ default: PreloadedPage, preload }) };
  await open({}, { routes: { ...routes, A } });
  await shows('here');
  expect(events[0]).toBe(`render ${first}`);
});

test.for([
  ['decoration', '账号已切换，请重新打开此页面'],
  ['home', 'A '],
] as const)('when somebody else logs in, the pages of %s are replaced by "%s"', async ([name, text]) => {
  await open({}, { name });
  await shows('A ');
  pages.A.navigation.navigate(uncheckedRoute('B'));
  await shows('B ');
  await host.set({ user: 'none' });
  await host.set({ user: 'owner' });
  await readBaseRequest();
  await shows('B ');
  await host.set({ user: 'partner' });
  await readBaseRequest();
  await eventually(() => expect(place.textContent).not.toContain('B '));
  await shows(text);
});
