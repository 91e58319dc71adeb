import { asked, host, startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { expect, test, vi } from 'vitest';
import { PageScope } from '@/component/page';
import { houseSaving } from './houseSaving';

const SAVE = '/homeBuilding/addOrUpdateHouseInfo';
const buildingInfo = JSON.stringify({
  type: 2,
  ...{ province: '浙江省', city: '湖州市', community: '太湖人家' },
  ...{ buildNo: '9', unitNo: '2', roomNo: '502', area: '128' },
});

test('a new house whose response was lost is found, so it is not registered again', async () => {
  await startHost();
  await host.answers({ path: SAVE, noAnswer: true, afterWork: true });
  const { save, ...options } = houseSaving({ customerName: '沈知远', buildingInfo });
  const onSuccess = vi.fn();
  void new PageScope().write(save, { ...options, onBusy() {}, onSuccess });
  await eventually(() =>
    expect(onSuccess).toHaveBeenCalledWith(
      expect.objectContaining({ orderId: expect.any(Number), customerHouseId: expect.any(Number) }),
    ),
  );
  expect(await asked(SAVE)).toHaveLength(1);
});
