/*
 * Mounts the house card with small variations of one record and compares the texts it shows, the
 * colour and wording of its edit button, and the calls its presses make. The current bundle is
 * global state that several tests switch, so it is reset after each one. The last test starts a
 * host and reads the picture requests from its log.
 */
import { type BundleName, setBundleName } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { mount, press } from '@sandbox/testing/mount';
import { afterEach, expect, test, vi } from 'vitest';
import type { HouseInfo } from '../common/house/HouseInfo';
import { HousePropertyComponent } from './HousePropertyComponent';

afterEach(() => setBundleName('decoration'));

const customerHouseId = 7001;
/**
 * Collects the content of every text element in document order. The title is drawn even without a
 * building or house type, which is why some expected lists begin with an empty string.
 */
const texts = () => [...document.querySelectorAll('[dir=auto]')].map((text) => text.textContent);

const address = {
  province: '江苏省',
  city: '南京市',
  community: '梧桐里',
  buildNo: '12',
  roomNo: '502',
  area: '128',
};
/**
 * The argument is spread last, so it can add a unitNo or override the type, as typed({ type: 1 })
 * does.
 */
const typed = (building: object) => JSON.stringify({ type: 2, ...address, ...building });

// The cases also cover what is left out: a house type of 其他户型 hides pattern and area, and the
// customer name APP客户自建 is not shown.
test.each<[Partial<HouseInfo>, string[]]>([
  [{ buildingAddress: '湖畔云庐', houseType: 'B2户型' }, ['湖畔云庐·B2户型']],
  [{ houseType: 'B2户型', pattern: '三室', area: '118㎡' }, ['B2户型', '三室 118㎡']],
  [{ houseType: '其他户型', pattern: '三室', area: '118㎡' }, ['其他户型']],
  [{ customerName: 'APP客户自建', houseType: 'B2户型' }, ['B2户型']],
  [{ roomAddress: '2-1-1201', handoverDate: '2026-06-30' }, ['', '2-1-1201', '2026-06-30交房']],
])('the card of %j', (house, lines) => {
  mount(<HousePropertyComponent rowData={{ customerHouseId, ...house }} />);
  expect(texts()).toEqual(lines);
});

const brown = 'rgb(162, 145, 116)';
const orange = 'rgb(237, 113, 0)';

// Wording and colour vary independently: a complete typed address reads 编辑 even while needComplete
// keeps it orange.
test.each<[string, Partial<HouseInfo>, string, string]>([
  ['the service asks for more', { needComplete: true }, '房产信息不完善', orange],
  ['a typed address lacks its unit', { buildingInfo: typed({ unitNo: '' }) }, '房产信息不完善', brown],
  [
    'a typed address is complete',
    { needComplete: true, buildingInfo: typed({ unitNo: '1' }) },
    '编辑',
    orange,
  ],
  ['the building is no typed address', { buildingInfo: typed({ type: 1 }) }, '编辑', brown],
  [
    'the building cannot be read',
    { needComplete: true, buildingInfo: '{"type":2' },
    '房产信息不完善',
    orange,
  ],
])('the way to edit when %s', (_, house, text, color) => {
  mount(<HousePropertyComponent rowData={{ customerHouseId, ...house, orderStatus: 2 }} />);
  expect(texts()).toEqual(['', text]);
  expect(getComputedStyle(document.querySelectorAll('[dir=auto]')[1]).color).toBe(color);
});

test.each<[BundleName, (number | undefined)[]]>([
  ['decoration', [0, 1, 4]],
  ['home', [1, 4]],
])('the %s bundle lets edit houses in the order states %j', (bundle, states) => {
  setBundleName(bundle);
  // Redraws the same card with another order state. It uses draw, which is assigned below, so it
  // may only be called after the mount.
  const canEdit = (orderStatus?: number) => {
    draw(<HousePropertyComponent rowData={{ customerHouseId, orderStatus }} />);
    return texts().includes('编辑');
  };
  const { draw } = mount(null);
  expect([undefined, 0, 1, 4, 5].filter(canEdit)).toEqual(states);
});

test('each part of the card has its own press', async () => {
  const host = await startHost();
  const house = {
    customerHouseId: 7001,
    buildingAddress: '湖畔云庐',
    orderStatus: 1,
    houseImage: '/plan.svg',
  };
  const onItemClick = vi.fn();
  const updateClick = vi.fn();
  const card = <HousePropertyComponent rowData={house} onItemClick={onItemClick} updateClick={updateClick} />;
  const { draw } = mount(card);

  press('编辑');
  expect(updateClick.mock.calls).toEqual([[customerHouseId]]);
  // The edit button must not open the house as well.
  expect(onItemClick).not.toHaveBeenCalled();
  press('湖畔云庐');
  expect(onItemClick.mock.calls).toEqual([[house]]);

  press('房产图片');
  setBundleName('life');
  draw(<HousePropertyComponent key="life" rowData={house} />);
  press('房产图片');
  // The second argument of each logged call is the JSON text of the picture request.
  const shown = host.log.map(({ args }) => JSON.parse(args[1] as string));
  expect(shown).toMatchObject([
    { imgListBeen: [{ imgUrl: '/plan.svg', onlyTitle: true }], index: 0, openFrom: '我的房产列表' },
    { imgListBeen: [{ imgUrl: '/plan.svg' }], index: 0 },
  ]);
  // Needs its own check, because toMatchObject accepts additional properties.
  expect(shown[1]).not.toHaveProperty('openFrom');
});
