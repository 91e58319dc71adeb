/*
 * Checks the overview from its small parts up to the whole page. The text helpers and the scroll
 * reports are tested by plain calls, the card and the room list are mounted alone, and
 * MyDnaCasePage is opened as a screen against a test host. Both page tests start from the shared
 * caseModel, one with working loads and one with failing ones.
 */
import { setting, webPage } from '@kelvra/platform';
import { host, startHost } from '@sandbox/testing';
import { hides, shows } from '@sandbox/testing/eventually';
import { mount } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { Animated } from 'react-native';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { store } from '../../store';
import { CasePassProps } from '../CasePassProps';
import { CaseWizardState } from '../CaseWizardState';
import { scrollDirection } from '../components/scrollDirection';
import { DNACardList } from './DNACardList';
import { DNATipsCard, priceText, shortStyleName } from './DNATipsCard';
import MyDnaCasePage from './MyDnaCasePage';
import type { OrderedCase } from './orderedCase';

const button = (name: string) => page.getByRole('button', { name, exact: true });

test('prices and style names are shortened', () => {
  // map also passes an index, which both helpers ignore because they take one parameter.
  expect(['980.00', '980.50', 980, undefined].map(priceText)).toEqual(['980', '980.50', '980', '']);
  expect(['现代风格', '新中式', undefined].map(shortStyleName)).toEqual(['现代', '新中式', '']);
});

// The touch rows expect no report for the first two moves, then one per move: 40 to 30 gives
// false, 30 to 35 true, and standing still at 35 false. The scroll rows expect a single report
// each.
test.for<['onTouchMove' | 'onScroll', number[], boolean[]]>([
  ['onTouchMove', [50, 40], []],
  ['onTouchMove', [50, 40, 30, 35, 35], [false, true, false]],
  ['onScroll', [10, 20, 5], [false]],
  ['onScroll', [10, 10], [true]],
])('%s at %j reports "toward the top": %j', ([name, places, reports]) => {
  const report = vi.fn();
  const handlers = scrollDirection(report);
  handlers.onTouchStart({} as never);
  // Each event carries the place both as pageY and as contentOffset.y, so one loop can feed either
  // handler.
  for (const y of places) handlers[name]({ nativeEvent: { pageY: y, contentOffset: { y } } } as never);
  expect(report.mock.calls.flat()).toEqual(reports);
});

// The 3 counts the living room's replaceImgList and the 2 its spaceImgList. The bedroom has one of
// each, so its name is expected without a notice before it.
test('a space with several designs says so, and the whole house has no card', async () => {
  await startHost();
  const spaceList = [
    { spaceName: '全屋' },
    { spaceName: '客厅', replaceImgList: [{}, {}, {}], spaceImgList: ['a', 'b'] },
    { spaceName: '主卧', replaceImgList: [{}], spaceImgList: ['a'] },
  ];
  mount(<DNACardList useType="caseDetail" spaceList={spaceList} handleScroll={() => {}} />);
  await shows('此空间有 3 套设计供选择客厅2主卧');
  await hides('全屋');
});

// Both cards can be chosen, but only the second lacks isCheck, so the page holds one choose button
// and the click has a single target. The caseDetail type adds 起, which turns '980.00' into 980元起.
test('a solution can be chosen only once', async () => {
  await startHost();
  const card = { tipsCardProps: { price: '980.00' }, isCanCheck: true, handleShowDialog() {} };
  const callBack = vi.fn();
  mount(
    <>
      <DNATipsCard {...card} isCheck callBack={callBack} />
      <DNATipsCard {...card} useType="caseDetail" callBack={callBack} />
    </>,
  );
  await shows('980元起');
  await shows('已选择');
  await button('选这个').click();
  expect(callBack).toHaveBeenCalledOnce();
});

/**
 * The amounts fit together: the base price 160667 plus the extra option's 300 makes the total
 * 160967.
 */
const caseModel: OrderedCase = {
  orderId: 10013633,
  orderType: 9,
  solutionOrderInfo: { solutionId: 3042, solutionName: '森林晨光', category: '硬装+软装' },
  userInfo: { buildingName: '云栖澜庭', houseFullName: '2-1-1201', houseName: 'B1户型', houseArea: '98㎡' },
  noUpgradeInfos: [{ categoryName: '美缝', roomName: '厨房', upgradeFee: 300 }],
  totalPrice: '160967.00',
  originalPrice: 160667,
};

test("the overview becomes the wizard's case, and a window takes the card's place", async () => {
  await startHost();
  await openScreen(MyDnaCasePage, { params: { caseModel }, store });
  await shows('主卧');
  await shows('最终价格为：160967.00元');
  await shows('美缝包含空间：厨房选装费用：￥300元');
  // constructShowData wrote these when the page mounted: programId comes from solutionId, and
  // price_case from originalPrice, not from the total.
  expect(CasePassProps.selectCaseModel.programListModel?.programId).toBe(3042);
  expect(CaseWizardState.price_case).toBe(160667);

  await button('平面设计图').click();
  await shows('3室2厅1厨1卫');
  // Only the card writes the price without decimals. The outline behind it reads 160967.00元, which
  // doesn't contain this text, so the check follows the card alone.
  await hides('160967元');
  await button('关闭').click();
  await shows('160967元');
});

// With both loads failing, hasContent finds no lists and neither tap sets openWindow, so the card
// and its price stay. The floor plan entry is gone because its URL comes with the failed details.
test('without its loads the overview shows the summary, and an empty window stays shut', async () => {
  await startHost();
  await host.answers(
    { path: '/productprogram/getProgramDetailById', status: 500 },
    { path: '/productprogram/queryHardStandardDetail', status: 500 },
  );
  await openScreen(MyDnaCasePage, { params: { caseModel }, store });
  await shows('云栖澜庭2-1-1201，B1户型98㎡');
  for (const entry of ['硬装清单', '家具清单']) await button(entry).click();
  await shows('160967元');
  await hides('平面设计图');
});

test("in a browser a design's own pictures go to the owner's viewer, and the card offers the app", async () => {
  await startHost({ os: 'web' });
  // The mock keeps the click on the download button from really changing the page's address.
  const setAddress = vi.spyOn(webPage, 'setAddress').mockReturnValue();
  vi.spyOn(webPage, 'weChat').mockReturnValue({} as never);
  const show = vi.fn();
  const replaceImgList = [
    { pictureURL: 'a', imgList: ['a1', 'a2'] },
    { pictureURL: 'b', imgList: ['b1'] },
  ];
  mount(
    <>
      <DNACardList
        useType="caseDetail"
        spaceList={[{ replaceImgList }]}
        handleScroll={() => {}}
        setShowPreView={show}
      />
      <DNATipsCard
        tipsCardProps={{}}
        isCanCheck
        handleShowDialog={() => {}}
        tipsCardBottom={new Animated.Value(0)}
      />
    </>,
  );
  await button('下载 "Kelvra生活" APP').click();
  expect(setAddress).toHaveBeenCalledWith(setting('appDownloadPage'));
  await hides('选这个');
  await page.elementLocator(document.body).click({ position: { x: 150, y: 100 } });
  // One call with one argument: the whole imgList of the first design, not just the picture that
  // was clicked.
  await expect.poll(() => show.mock.calls).toEqual([[['a1', 'a2']]]);
});
