/*
 * Checks the click and method trackers against one shared spy. `EventFunc` and `Event` take their
 * dispatcher from the same `chooseDispatch`, so the spy that is registered first receives the
 * clicks of both. `PageProps` sends no event and is checked through the screen's
 * `addTrackerPageProps`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { EventFunc } from './clickTrackers';
import { Event, PageProps } from './methodTrackers';
import { EventType } from './TrackingEvent';

// The first tracker that runs decides for all that follow.
const dispatch = vi.fn();
// The dispatcher is chosen in the inner call, so the second pair of parentheses is needed: making
// the tracker alone would register nothing.
EventFunc({ dispatch })();

beforeEach(() => {
  dispatch.mockClear();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test('a tracked payload is handed on, also when it is still to come', async () => {
  const later = Promise.resolve({ a: 1 });
  const refused = Promise.reject(new Error('no answer'));
  const other = vi.fn();
  const track = EventFunc({ name: '切换房产', id: 'action_home_change_house', dispatch: other });
  expect(track()).toEqual({});
  expect(track(later)).toBe(later);
  expect(track(refused)).toBe(refused);
  await expect(refused).rejects.toThrow();
  await later;
  const click = { type: EventType.CLICK, name: '切换房产', id: 'action_home_change_house', duration: 0 };
  // Three calls give two events: the missing payload becomes {}, the promise reports the value it
  // resolves to, and the rejected one ends as a warning.
  expect(dispatch.mock.calls).toEqual([[{ ...click, payload: {} }], [{ ...click, payload: { a: 1 } }]]);
  expect(other).not.toHaveBeenCalled();
});

test('a tracked method works as before and reports its time, arguments and result', async () => {
  const page = {
    price: 20,
    total: Event({ id: 'action_total' })(function total(this: { price: number }, count: number) {
      return Promise.resolve(this.price * count);
    }),
    share: Event({ name: '分享', value: ([channel]: string[]) => ({ channel }) })(
      (_channel: string) => false,
    ),
    fail: Event({
      value: () => {
        // Thrown inside `whenKnown`, which turns it into a warning: `fail` still returns 'done',
        // and its event is missing from the calls below.
        throw new Error('broken tracker');
      },
    })(() => 'done'),
  };
  expect(await page.total(3)).toBe(60);
  expect(page.share('wechat')).toBe(false);
  expect(page.fail()).toBe('done');
  expect(dispatch.mock.calls).toMatchObject([
    [{ id: 'action_total', name: 'total', attributes: [3], duration: expect.any(Number), payload: 60 }],
    [{ name: '分享', payload: { channel: 'wechat' } }],
  ]);
});

test('what a method returns is merged into the attributes of its page', async () => {
  const addTrackerPageProps = vi.fn();
  // The wrappers read `this.props`, so these must be called as methods of `screen`. A string is
  // stored under the method's name, an object is passed on as it is.
  const screen = {
    props: { addTrackerPageProps },
    gradeName: PageProps()(function gradeName() {
      return '金卡';
    }),
    order: PageProps()(() => Promise.resolve({ orderId: 7 })),
  };
  expect(screen.gradeName()).toBe('金卡');
  expect(await screen.order()).toEqual({ orderId: 7 });
  expect(addTrackerPageProps.mock.calls).toEqual([[{ gradeName: '金卡' }], [{ orderId: 7 }]]);
});
