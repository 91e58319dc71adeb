import { setBundleName, uncheckedRoute } from '@kelvra/platform';
import { eventually } from '@sandbox/testing/eventually';
import { mount, press, wait } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { NavigatorStack, type ResponseEnvelope, type ScreenProps } from 'pre_box';
import { useLayoutEffect } from 'react';
import { flushSync } from 'react-dom';
import { Text, View } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import {
  BasePage,
  BaseStatePage,
  BaseTemplatePage,
  FocusPageContainer,
  PageIndicator,
  PageIndicatorStatus,
  type PageState,
} from '.';

const isShown = (text: string) => page.getByText(text, { exact: true }).elements().length > 0;
const isBusy = () => page.getByRole('progressbar').elements().length > 0;
const shows = (text: string) => eventually(() => expect(isShown(text)).toBe(true));
afterEach(() => {
  vi.useRealTimers();
  setBundleName('decoration');
});

interface BankParams {
  localFrom?: string;
}

interface BankState {
  cards?: string[];
}

class BankPage extends BasePage<BankParams, BankState> {
  state: BankState = {};

  load = () => BasePage.showToast(this, '正在加载');

  render() {
    const { cards } = this.state;
    const { localFrom } = BasePage.getParams(this);
    return (
      <View style={{ flex: 1 }}>
        {BasePage.renderTitle(this, '我的银行卡', { onLeftClick: () => this.goBack() })}
        {cards ? <Text>{`${localFrom}：${cards}`}</Text> : BasePage.renderLoading(this.load)}
        {BasePage.renderToast('center')}
      </View>
    );
  }
}

test('a page on the base reaches its views by name, and loses those that it no longer renders', async () => {
  let bank!: BankPage;
  class Screen extends BankPage {
    componentDidMount() {
      bank = this;
    }
  }
  const openRoutes = await openScreen(Screen, { params: { localFrom: 'HomePage' }, isAbove: true });
  await shows('我的银行卡');
  flushSync(() => bank.refs.loading!.processWrongCode(0));
  press('网络不好，小Kel迷路啦！ 请检查您的网络设置后再试一下吧');
  await shows('正在加载');

  bank.mergeState({ cards: ['招商'] });
  expect(isShown('HomePage：招商')).toBe(false);
  flushSync(() => bank.forceUpdate());
  expect(isShown('HomePage：招商')).toBe(true);
  expect(bank.refs.loading).toBeUndefined();
  press('返回');
  expect(openRoutes()).toHaveLength(1);
});

test('a page without params reads what the bundle was started with; without a toast it shows none', async () => {
  class Bare extends BasePage {
    render() {
      BasePage.showToast(this, '看不见');
      return <Text>{JSON.stringify(BasePage.getParams(this))}</Text>;
    }
  }
  await openScreen(Bare, { screenProps: { orderId: 7 } });
  await shows('{"orderId":7,"index":0}');
});

class CityPage extends BaseTemplatePage {
  renderTitle() {
    return this.getTitleView('选择城市', { onLeftClick: this.dismissPreloading.bind(this) });
  }
  renderBody() {
    return (
      <>
        {this.renderLoading(() => this.showPreloading())}
        {this.renderToast()}
      </>
    );
  }
  componentDidMount() {
    this.showToast('网络异常');
    this.loadError();
  }
}

test('a template page says what failed, and covers itself while it tries again', async () => {
  await openScreen(CityPage);
  await shows('网络异常');
  const covers = () => page.getByRole('dialog').elements().length;
  press('网络不好，小Kel迷路啦！ 请检查您的网络设置后再试一下吧');
  expect(covers()).toBe(1);
  (page.getByLabelText('返回').element() as HTMLElement).click();
  await eventually(() => expect(covers()).toBe(0));
});

const navigation = { state: { routeName: uncheckedRoute('A'), key: 'A' } } as never;

/** A page whose load goes as the test says. */
function openStatePage() {
  const loadData = vi.fn();
  let list!: BaseStatePage;
  class ListPage extends BaseStatePage {
    loadData = loadData;
    renderTitle = () => <Text>清单</Text>;
    renderPage = () => <Text>正文</Text>;
    componentDidMount() {
      list = this;
      super.componentDidMount();
    }
  }
  mount(<ListPage navigation={navigation} />);
  const does = (step: () => void) => flushSync(step);
  return { list, loadData, does };
}

const failures: [Partial<ResponseEnvelope> | undefined, string][] = [
  [undefined, '清单网络异常，请检查网络连接...'],
  [{ code: -1 }, '清单网络异常，请检查网络连接...'],
  [{ code: 5, ext: { msg: '清单不存在' } }, '清单清单不存在'],
];
test.each(failures)('a load that fails with %j shows "%s" until a tap', (answer, text) => {
  const { list, loadData, does } = openStatePage();
  does(() => list.setErrorPage(answer));
  expect(isShown('正文')).toBe(true);
  // Both in one step, as when the response is there at once.
  does(() => {
    list.setLoadingPage();
    list.setErrorPage(answer);
  });
  expect(document.body.lastElementChild!.textContent).toBe(text);
  does(() => list.setSuccessPage());
  expect(isShown('正文')).toBe(false);
  does(() => (page.getByRole('button').element() as HTMLElement).click());
  expect(loadData).toHaveBeenCalledTimes(2);
  expect(isShown('正文')).toBe(true);
});

test('a load that takes ten seconds has failed, once for each page', () => {
  vi.useFakeTimers();
  const { list, does } = openStatePage();
  does(() => list.setLoadingPage());
  wait(9_999);
  expect(isBusy()).toBe(true);
  wait(1);
  expect(isShown('网络异常，请检查网络连接...')).toBe(true);
  does(() => list.clickToRefresh());
  does(() => list.setLoadingPage());
  wait(20_000);
  expect(isBusy()).toBe(true);
});

test.each<[PageState, string]>([
  [{ status: 'network_error', message: '没有' }, '网络不好，小Kel迷路啦！请检查您的网络设置后再试一下吧'],
  [{ status: 'business_error', message: '方案不存在' }, '方案不存在'],
  [{ status: 'business_error' }, ''],
  [{ status: 'no_data', message: '没有' }, '暂无数据'],
])('%j shows "%s", and a tap tells the state', (state, text) => {
  const onPress = vi.fn();
  const { draw } = mount(<PageIndicator {...state} />);
  const tap = () => (page.getByRole('button').element() as HTMLElement).click();
  tap();
  draw(<PageIndicator {...state} onIndicatorPress={onPress} />);
  tap();
  expect(document.body.lastElementChild!.textContent).toBe(text);
  expect(onPress.mock.calls).toEqual([[state.status]]);
});

const onPageFocus = vi.fn();
const drawn: string[] = [];

const Content = () => {
  drawn.push('content');
  return <Text>正文</Text>;
};

const SwitchPage = ({ navigation }: ScreenProps<PageState>) => {
  useLayoutEffect(() => {
    drawn.push(isBusy() ? 'waiting' : 'page');
  }, []);
  return (
    <FocusPageContainer title="开关插座" indicator={navigation.state.params} onPageFocus={onPageFocus}>
      <Content />
    </FocusPageContainer>
  );
};

test('a container shows the state of its page, and no content before the first focus', async () => {
  await openScreen(SwitchPage, { params: { status: PageIndicatorStatus.SUCCESS } });
  await shows('正文');
  expect(drawn).toEqual(['waiting', 'content']);
  expect(onPageFocus).toHaveBeenCalledOnce();

  const stack = NavigatorStack.currentNavigator()!;
  flushSync(() => stack.navigate(uncheckedRoute('Other')));
  flushSync(() => stack.goBack());
  await eventually(() => expect(onPageFocus).toHaveBeenCalledTimes(2));
  expect(isShown('正文')).toBe(true);
  flushSync(() => stack.navigate(uncheckedRoute('Screen'), { status: PageIndicatorStatus.NO_DATA }));
  expect(isShown('暂无数据')).toBe(true);
  expect(isShown('开关插座')).toBe(true);
});
