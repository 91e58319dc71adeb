/*
 * Sends events through the default dispatcher and compares what reaches the host's log. The
 * dispatcher keeps the last page in module state that `beforeEach` does not reset, so the empty
 * `fromPage` holds only while no earlier test sends a page view.
 */
import { startHost, type TestHost } from '@sandbox/testing';
import { beforeEach, expect, test } from 'vitest';
import { dispatchTrack } from './dispatchTrack';
import { EventType, type TrackingEvent } from './TrackingEvent';

let phone: TestHost;
beforeEach(async () => {
  phone = await startHost();
});

const sent = () => phone.log.map(({ args }) => args);
const page = (name: string | undefined, event: Partial<TrackingEvent> = {}): TrackingEvent => ({
  type: EventType.PAGE,
  name,
  payload: {},
  ...event,
});

test('page views know the page before them; repeated and nameless ones stay out', () => {
  dispatchTrack(page('A', { timestamp: 1000 }));
  dispatchTrack(page('A', { timestamp: 1100 }));
  // Kept, because the dropped view at 1100 did not become the last page: 1250 - 1000 = 250, while
  // 1250 - 1100 = 150 would be a repeat.
  dispatchTrack(page('A', { timestamp: 1250, id: '_1' }));
  for (const name of [undefined, '', 'null', 'undefined']) dispatchTrack(page(name));
  dispatchTrack(page('A', { duration: 5000, payload: { startTime: 1250, endTime: 6250 } }));
  dispatchTrack(page('B', { attributes: { orderId: 7, back: () => {}, navigation: {} } }));
  const view = { param: {}, duration: 0, collectTimestamp: 0, fromPage: 'A' };
  expect(sent()).toEqual([
    ['A', { ...view, fromPage: '' }],
    ['A', { ...view, pageId: '_1' }],
    ['A', { ...view, duration: 5, collectTimestamp: 1250 }],
    ['B', { ...view, param: { orderId: 7 } }],
  ]);
});

test('a click goes out with its payload, without what is secret', () => {
  // The field's name decides: `orderId` keeps its digits although they look like a phone number,
  // `mobile` is masked. The payload's own `id` is dropped.
  const payload = {
    id: 4,
    orderId: '13800001111',
    accessToken: 'SECRET',
    mobile: 13800001111,
    url: 'rn://im/chat?token=SECRET',
  };
  dispatchTrack({ type: EventType.CLICK, id: 'action-home-share', name: '分享', payload });
  expect(sent()).toEqual([
    [
      'action_home_share',
      '分享',
      { orderId: '13800001111', mobile: '138****1111', url: 'rn://im/chat?token=***' },
    ],
  ]);
});
