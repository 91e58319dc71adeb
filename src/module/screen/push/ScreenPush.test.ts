/*
 * Plays sequences of link reports and service answers against `ScreenPush`, and checks which boxes
 * appear and how often the picture is sent. `start` builds a push on a stubbed link, with a `send`
 * whose promise the steps settle by hand. Each row gives a road, the steps in order, the expected
 * box statuses and the number of sends. Fake timers make the ten-second limit and the failure
 * delay pass at once.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { PushResults } from '../records';
import { type PushRoad, pushRoads } from './pushRoads';
import { ScreenPush } from './ScreenPush';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * `uploads` holds `onSending` back until the `uploaded` step; otherwise it runs as soon as `send`
 * is called.
 */
function start(road: PushRoad, uploads: boolean) {
  const shown: number[] = [];
  let subscribed = () => {};
  let uploaded = () => {};
  const link = {
    subscribeArray(_macs: string[], callback = () => {}) {
      subscribed = callback;
    },
  };
  let response: { resolve(results: PushResults): void; reject(): void };
  const send = vi.fn(
    (_macs: string[], onSending: () => void) =>
      new Promise<PushResults>((resolve, reject) => {
        response = { resolve, reject };
        uploaded = onSending;
        if (!uploads) onSending();
      }),
  );
  // The road's network check is switched off, so the sending box already appears on the tap.
  const push = new ScreenPush(
    { ...road, checksNetwork: false },
    { link: () => link, show: (box) => shown.push(box.modalStatus) },
  );
  const tap = () =>
    push.start(
      [
        { facilityId: 1, macId: 'a' },
        { facilityId: 2, macId: 'b' },
      ],
      send,
    );
  tap();
  const accept = (...results: number[]) =>
    response.resolve({ resultDateList: results.map((pushResult) => ({ pushResult })) });
  const steps = {
    tap,
    // Wrapped in a function, because the variable gets its callback only when the push subscribes.
    subscribed: () => subscribed(),
    uploaded: () => uploaded(),
    lost: () => push.hear({ code: 5, message: '' }),
    accepted: () => accept(0, 1),
    allOffline: () => accept(0, 0),
    refused: () => response.reject(),
    downloaded: () => push.hear({ code: 14, message: { downloadState: 1 } }),
    downloadFailed: () => push.hear({ code: 14, message: { downloadState: 0 } }),
    tenSeconds: () => vi.advanceTimersByTime(10_000),
  };
  return { steps, shown, send };
}

type Step = keyof ReturnType<typeof start>['steps'];

// With two screens the painting road awaits two reports: in the row with three, the failure shows
// 4, the first success 3, and the last one nothing.
test.for<[keyof typeof pushRoads, Step[], shown: number[], sent: number]>([
  ['photo', ['subscribed', 'accepted', 'downloaded'], [2, 3], 1],
  ['photo', ['subscribed', 'downloaded', 'uploaded', 'refused'], [4], 1],
  ['photo', ['subscribed', 'allOffline'], [5], 1],
  ['photo', ['subscribed', 'downloaded', 'accepted'], [3], 1],
  ['photo', ['subscribed', 'downloadFailed', 'accepted'], [4], 1],
  ['photo', ['subscribed', 'lost', 'subscribed', 'accepted', 'lost', 'subscribed'], [2], 1],
  ['photo', ['lost', 'subscribed'], [4], 0],
  ['photo', ['lost', 'subscribed', 'downloaded'], [4], 0],
  ['photo', ['subscribed', 'accepted', 'downloaded', 'downloadFailed'], [2, 3], 1],
  ['painting', ['subscribed', 'accepted', 'downloadFailed', 'downloaded', 'downloaded'], [2, 4, 3], 1],
  ['photo', ['subscribed', 'tenSeconds'], [], 1],
  ['photo', ['subscribed', 'refused', 'tap', 'subscribed', 'accepted'], [4, 2], 2],
  ['painting', ['subscribed', 'tap', 'subscribed'], [], 1],
  ['painting', ['subscribed', 'tenSeconds', 'accepted'], [4, 2], 1],
  ['painting', ['subscribed', 'accepted', 'tenSeconds'], [2], 1],
  ['storedWork', ['lost', 'accepted'], [2], 1],
  ['storedWork', ['subscribed', 'downloaded', 'accepted'], [3], 1],
  ['painting', ['subscribed', 'downloaded', 'refused'], [3], 1],
])('%s: %j', async ([road, order, boxes, sent]) => {
  const { steps, shown, send } = start(pushRoads[road], order.includes('uploaded'));
  for (const step of order) {
    steps[step]();
    // Lets promise callbacks run, and is just long enough for the photo road's `failureDelay` of
    // 200.
    await vi.advanceTimersByTimeAsync(200);
  }
  // Status 1 is the sending box, which one push can show twice, so it is left out.
  expect(shown.filter((status) => status !== 1)).toEqual(boxes);
  expect(send).toHaveBeenCalledTimes(sent);
});
