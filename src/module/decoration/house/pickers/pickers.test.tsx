import { startHost, type TestHost } from '@sandbox/testing';
import { mount, press } from '@sandbox/testing/mount';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { ApiConfigs } from '@/services';
import { HouseApi } from '../HouseApi';
import type { Building, HouseType } from '../HouseInfo';
import { ApartmentPicker, BuildingNumPicker, type BuildingNumPickerProps } from './index';

const zoneId = 3301011;
const ROOMS = '/homeBuilding/queryRoomListByZoneIdAndBuildingIdAndUnitId';

let host: TestHost;
beforeEach(async () => {
  host = await startHost();
  await ApiConfigs.changeHosts();
});
afterEach(() => host.close());

const eventually = vi.waitFor;
const tabs = () =>
  page
    .getByRole('tab')
    .elements()
    .map((tab) => tab.textContent);
const openTab = () => page.getByRole('tab', { selected: true }).element().textContent;
const pressTab = (name: string) => (page.getByRole('tab', { name }).element() as HTMLElement).click();
const shows = (text: string) => eventually(() => expect(document.body.textContent).toContain(text));

test('debug', async () => {
  const data = await HouseApi.getBuildingNumByZoneId(zoneId);
  const on = { onPick: vi.fn(), cancelModal: vi.fn(), showToast: vi.fn() };
  mount(<BuildingNumPicker isShow isShowTip isSubmitPage data={data} displayInfo={{ zoneId }} {...on} />);
  await new Promise((r) => setTimeout(r, 500));
  await page.screenshot({ path: '/work/main/.cache/hs1.png' });
  press('2栋');
  press('1单元');
  await shows('101');
  await new Promise((r) => setTimeout(r, 100));
  await page.screenshot({ path: '/work/main/.cache/hs2.png' });
  pressTab('房号');
  press('301');
  await new Promise((r) => setTimeout(r, 500));
  await page.screenshot({ path: '/work/main/.cache/hs3.png' });
  console.log(tabs(), openTab());
});
test('debug2', async () => {
  const { houseTypeList } = await HouseApi.getHouseTypeListByZoneId(zoneId);
  mount(
    <ApartmentPicker isShow data={houseTypeList} selectedApartment={houseTypeList[1]} {...({} as any)} />,
  );
  await new Promise((r) => setTimeout(r, 900));
  await page.screenshot({ path: '/work/main/.cache/hs4.png' });
});
