import { startHost, type TestHost } from '@sandbox/testing';
import { eventually, hides, shows } from '@sandbox/testing/eventually';
import { mount, press } from '@sandbox/testing/mount';
import type { ComponentProps } from 'react';
import { flushSync } from 'react-dom';
import { Animated } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { HouseApi } from '../HouseApi';
import type { Building, HouseType, Room } from '../HouseInfo';
import {
  ApartmentPicker,
  BuildingHouseSelectModal,
  BuildingNumPicker,
  StyleSelectModal,
  TimeSelectModal,
} from './index';

const zoneId = 3301011;
const ROOMS = '/homeBuilding/queryRoomListByZoneIdAndBuildingIdAndUnitId';

let host: TestHost;
beforeEach(async () => {
  host = await startHost();
});
afterEach(() => {
  vi.restoreAllMocks();
});

const tabs = () =>
  page
    .getByRole('tab')
    .elements()
    .map((tab) => tab.textContent)
    .join(' ');
const openTab = () => page.getByRole('tab', { selected: true }).element().textContent;
const pressTab = (name: string) => {
  const tab = page.getByRole('tab', { name, exact: true }).element() as HTMLElement;
  flushSync(() => tab.click());
};

type NumPickerProps = ComponentProps<typeof BuildingNumPicker>;

/** The picker in a parent that keeps what it hands back. */
function numPicker(data: Building[], own: Partial<NumPickerProps> = {}) {
  const props: NumPickerProps = {
    isShow: true,
    data,
    displayInfo: { zoneId },
    onPick: vi.fn(({ building, unit, room }) => {
      Object.assign(props, { pickedBuilding: building, pickedUnit: unit, pickedRoom: room });
    }),
    cancelModal: vi.fn(() => show({ isShow: false })),
    showToast: vi.fn(),
    ...own,
  };
  const view = () => <BuildingNumPicker {...props} />;
  const { draw } = mount(view());
  const show = (change: Partial<NumPickerProps>) => {
    Object.assign(props, change);
    draw(view());
  };
  return { props, show };
}

test('a flat is picked level by level, and the sheet opens on it again', async () => {
  const { props, show } = numPicker(await HouseApi.getBuildingNumByZoneId(zoneId));
  pressTab('房号');
  await shows('请先选择单元');
  pressTab('单元');
  await shows('请先选择楼栋');
  expect(openTab()).toBe('楼栋');
  expect(document.body.textContent).not.toContain('其他');

  press('3栋');
  press('2单元');
  await shows('1802');
  expect(tabs()).toBe('3栋 2单元 房号');
  press('902');
  expect(props.onPick).toHaveBeenCalledWith(
    {
      building: expect.objectContaining({ buildingNo: '3' }),
      unit: { unitNo: '2', roomNo: '902', roomNoList: expect.any(Array) },
      room: expect.objectContaining({ roomNo: '902', houseTypeName: expect.any(String) }),
    },
    3,
  );
  await hides('902');

  show({ isShow: true });
  expect([tabs(), openTab()]).toEqual(['3栋 2单元 902', '902']);
  pressTab('3栋');
  press('4栋');
  expect(tabs()).toBe('4栋 单元 房号');
  show({ isShow: false });
  show({ isShow: true });
  expect(tabs()).toBe('3栋 2单元 902');
});

test('rooms that come too late are not taken for those of another building', async () => {
  numPicker(await HouseApi.getBuildingNumByZoneId(zoneId));
  let answerLate = (_: Room[]) => {};
  const late = new Promise<Room[]>((resolve) => {
    answerLate = resolve;
  });
  vi.spyOn(HouseApi, 'queryRoomListByZoneIdAndBuildingIdAndUnitId').mockReturnValueOnce(late);
  press('1栋');
  press('1单元');
  pressTab('1栋');
  press('3栋');
  press('3单元');
  await shows('101');
  expect(tabs()).toBe('3栋 3单元 房号');
  answerLate([]);
  // The page renders the response before it goes idle.
  await new Promise((resolve) => requestIdleCallback(resolve));
  expect(tabs()).toBe('3栋 3单元 房号');
  expect(document.body.textContent).toContain('101');
});

test('without rooms the sheet stays where it is and says why', async () => {
  const { props } = numPicker(await HouseApi.getBuildingNumByZoneId(zoneId));
  await host.answers({ path: ROOMS, noAnswer: true });
  press('1栋');
  press('1单元');
  await eventually(() => expect(props.showToast).toHaveBeenCalledWith('网络异常'));
  expect([tabs(), openTab()]).toEqual(['1栋 单元 房号', '单元']);
  press('1单元');
  await shows('101');
});

test('a tap outside closes the sheet, but not the second one of a double tap that opened it', () => {
  const slide = { start: vi.fn(), stop: vi.fn() };
  vi.spyOn(Animated, 'timing').mockReturnValue(slide as never);
  const { props } = numPicker([]);
  const tapOutside = () => flushSync(() => (document.elementFromPoint(10, 10) as HTMLElement).click());
  tapOutside();
  expect(props.cancelModal).not.toHaveBeenCalled();
  const [onEnd] = slide.start.mock.calls[0];
  onEnd({ finished: true });
  tapOutside();
  expect(props.cancelModal).toHaveBeenCalledOnce();
});

test('the customer service opens when the sheet is gone', async () => {
  const { props } = numPicker(await HouseApi.getBuildingNumByZoneId(zoneId));
  press('找不到我家的楼栋号?联系客服');
  expect(props.cancelModal).toHaveBeenCalledOnce();
  await eventually(() => expect(host.log.map(({ operation }) => operation)).toContain('pushNative'));
});

const plan: HouseType = {
  houseTypeId: 7,
  houseTypeName: 'A1户型',
  size: '76㎡',
  layout: '2室1厅',
  imgUrl: 'data:,',
};
const other: HouseType = { houseTypeId: 0, houseTypeName: '其他户型', size: '', layout: '', imgUrl: '' };

test('a room is confirmed on its floor plan, or on the word that there is none', async () => {
  const building = {
    buildingNo: '2',
    unitList: [
      {
        unitNo: '1',
        roomNoList: [
          { roomNo: '101', ...plan },
          { roomNo: '102', ...other },
        ],
      },
    ],
  };
  const onDone = vi.fn();
  const view = (showBuildingHouseSelectMode: boolean) => (
    <BuildingHouseSelectModal
      showBuildingHouseSelectMode={showBuildingHouseSelectMode}
      isSubmitPage
      data={[{ buildingNo: '其他', unitList: [] }, building]}
      onSelectedCallBack={onDone}
      cancelModal={() => draw(view(false))}
    />
  );
  const { draw } = mount(view(true));
  press('2栋');
  press('1单元');
  press('101');
  expect(page.getByRole('heading').element().textContent).toBe('2栋 1单元 101');
  await shows('A1户型 · 76㎡2室1厅');
  press('返回');
  press('102');
  await hides('A1户型');
  expect(page.getByLabelText('暂无户型图').elements().length).toBeGreaterThan(0);
  press('确定');
  const [unit] = building.unitList;
  expect(onDone.mock.calls).toEqual([[building, unit, unit.roomNoList[1], 3, true]]);
});

test('a house type is picked by its floor plan', async () => {
  const onPick = vi.fn();
  const view = (isShow: boolean, selectedApartment?: HouseType) => (
    <ApartmentPicker
      isShow={isShow}
      data={[plan, { ...plan, houseTypeId: '8', houseTypeName: 'B1户型' }, other]}
      selectedApartment={selectedApartment}
      onPick={onPick}
      cancelModal={() => draw(view(false, selectedApartment))}
      useBuildingUnit={vi.fn()}
      connectService={vi.fn()}
    />
  );
  const { draw } = mount(view(true));
  expect(document.body.textContent).not.toContain('其他户型');
  press('A1户型·76㎡ 2室1厅');
  press('返回');
  expect(onPick).not.toHaveBeenCalled();
  press('A1户型·76㎡ 2室1厅');
  press('确定');
  expect(onPick.mock.calls).toEqual([[plan]]);

  draw(view(true, { ...plan, houseTypeId: '7' }));
  expect(page.getByLabelText('已选').elements()).toHaveLength(1);
  expect(page.getByRole('heading').elements()).toHaveLength(0);
  press('B1户型·76㎡ 2室1厅');
  host.back();
  await hides('B1户型');
  draw(view(true));
  expect(page.getByRole('heading').element().textContent).toBe('B1户型·76㎡');
});

test('a date is picked from year to day', () => {
  const onDone = vi.fn();
  mount(<TimeSelectModal showTimeSelectMode onSelectedCallBack={onDone} cancelModal={vi.fn()} />);
  const year = new Date().getFullYear() + 1;
  for (const row of [`${year}年`, '2月', '7日']) press(row);
  expect(onDone.mock.calls).toEqual([[year, 2, 7, 3]]);
});

test('styles come back in the order of the list, and not without any', async () => {
  const styles = ['现代', '北欧', '中式'].map((filterName, filterId) => ({
    filterId,
    filterName,
    filterImgUrl: 'data:,',
    isSelect: false,
  }));
  const onDone = vi.fn();
  mount(
    <StyleSelectModal
      showStyleSelectMode
      data={styles}
      defaultSelect={[styles[2]]}
      onSelectedCallBack={onDone}
      cancelModal={vi.fn()}
    />,
  );
  press('中式', 'checkbox');
  press('确定');
  await shows('请选择风格');
  expect(onDone).not.toHaveBeenCalled();
  press('中式', 'checkbox');
  press('现代', 'checkbox');
  press('确定');
  expect(onDone.mock.calls[0][0]).toMatchObject([{ filterName: '现代' }, { filterName: '中式' }]);
});
