import { setting } from '@kelvra/platform';
import { startHost, type TestHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { expect, test } from 'vitest';
import { EventCollector } from './EventCollector';
import { EventType, type TrackingEvent } from './TrackingEvent';

let phone: TestHost;

const click: TrackingEvent = { type: EventType.CLICK, name: '分享', payload: { channel: 'wechat' } };
const page = (name: string, duration: number): TrackingEvent => ({
  type: EventType.PAGE,
  id: '_1',
  name,
  attributes: { orderId: 7, back: () => {}, navigation: {} },
  duration,
  payload: { startTime: 1000, endTime: 1000 + duration },
});

test('the host gets clicks, and pages that were seen for more than a second', async () => {
  phone = await startHost();
  for (const event of [
    page('A', 0),
    page('A', 1500),
    page('B', 800),
    page('undefined', 5000),
    page('C', 2000),
    click,
  ]) {
    await EventCollector.dispatchEvent(event);
  }
  const trackers = () => phone.log.filter(({ operation }) => operation.endsWith('Tracker'));
  await eventually(() => expect(trackers()).toHaveLength(3));
  expect(trackers().map(({ args }) => args)).toEqual(
    expect.arrayContaining([
      ['A', '{"orderId":7}', 1.5, 1000, '', '_1'],
      ['C', '{"orderId":7}', 2, 1000, 'A', '_1'],
      ['按钮点击', '分享', '{"channel":"wechat"}', '0'],
    ]),
  );
});

test('with a debug address each event is posted there too', async () => {
  phone = await startHost();
  await EventCollector.setDebugUrl(setting('apiHost'));
  await EventCollector.dispatchEvent(click);
  await eventually(async () =>
    expect(await phone.serviceLog()).toMatchObject([
      { path: `/event-collect/${setting('collectorKey')}`, body: { events: [click] } },
    ]),
  );
  expect(phone.log.at(-1)?.operation).toBe('sendEventTracker');
});

test('without a host the collector of the service gets them', async () => {
  phone = await startHost({ os: 'web' });
  await EventCollector.dispatchEvent(click);
  const [upload] = await phone.serviceLog();
  expect(upload?.path).toBe('/app-collector/appcollector/uploadCollectorData');
  expect(upload?.body).toMatchObject({
    statisticsInfos: [
      {
        actionInfo: {
          actionName: '分享',
          actionValue: '{}',
          collectionTimestamp: '0',
          pageId: null,
          eventCategory: '按钮点击',
        },
        deviceInfo: { deviceOs: 'web' },
      },
    ],
    appId: setting('collectorKey'),
  });
});
