/*
 * Runs both players with a real video element in a browser. The steered player has an owner that
 * only records calls, which shows that it changes nothing by itself; the standalone one must react
 * alone. The timeout test uses fake timers, while the others wait for real media events.
 */
import { drag } from '@sandbox/testing/drag';
import { eventually, shows } from '@sandbox/testing/eventually';
import { mount, press, wait } from '@sandbox/testing/mount';
import { createRef } from 'react';
import { flushSync } from 'react-dom';
import { expect, inject, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { StandaloneVideoPlayer, type StandaloneVideoPlayerHandle, VideoPlayer } from '.';

const source = { uri: `${inject('service')}/media/design.webm` };
const video = () => document.querySelector('video')!;
const thumb = () => page.getByRole('slider').element();
/**
 * The slider's maximum is the duration, so it stays 0 until the video has loaded.
 */
const loaded = () => eventually(() => expect(Number(thumb().ariaValueMax)).toBeGreaterThan(0));

test('a steered player asks its owner, seeks by its bar, and ends at the end of it', async () => {
  const [onPlay, onMuted, onEnd] = [vi.fn(), vi.fn(), vi.fn()];
  const { draw } = mount(<VideoPlayer {...{ source, onPlay, onMuted, onEnd }} paused showOnStart />);
  await loaded();
  press('播放');
  press('静音');
  expect([onPlay.mock.calls.length, onMuted.mock.calls.length]).toEqual([1, 1]);
  // The owner was asked but kept its props, so the video remains paused and audible.
  expect([video().paused, video().muted]).toEqual([true, false]);

  await drag(thumb(), thumb().parentElement!.clientWidth / 2, 0);
  // One decimal allows a deviation of less than 0.05.
  expect(video().currentTime / video().duration).toBeCloseTo(0.5, 1);
  expect(onEnd).not.toHaveBeenCalled();
  // Far beyond the track, so the thumb stops at the maximum and the release reports the end
  // although the video never played.
  await drag(thumb(), 900, 0);
  expect(onEnd).toHaveBeenCalledOnce();

  // Held on to, because after unmounting the page has no video left to query.
  const element = video();
  draw(null);
  expect(element.getAttribute('src')).toBe(null);
});

test('a standalone player plays to the end, and again after a seek', async () => {
  const [ref, onEnd] = [createRef<StandaloneVideoPlayerHandle>(), vi.fn()];
  // The long timeout keeps the buttons within reach while the video plays in real time.
  mount(<StandaloneVideoPlayer {...{ source, ref, onEnd }} paused showOnStart controlTimeout={1e6} />);
  await loaded();
  ref.current!.seekTo(video().duration - 0.2);
  // A real click, as browsers may refuse to play sound without a user's gesture.
  await userEvent.click(page.getByRole('button', { name: '播放', exact: true }));
  await eventually(() => expect(onEnd).toHaveBeenCalledOnce());
  await eventually(() => page.getByRole('button', { name: '播放', exact: true }).element());
  // After the end a seek alone resumes, with no press on play.
  ref.current!.seekTo(0);
  await eventually(() => expect(video().paused).toBe(false));
  press('静音');
  expect(video().muted).toBe(true);
});

test('the controls hide after their timeout, but not while the thumb is held', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  mount(<VideoPlayer source={source} paused />);
  const areShown = () => page.getByRole('slider').elements().length > 0;
  // The bar is mounted but hidden from assistive technology, and role queries skip such elements.
  expect(areShown()).toBe(false);
  press('视频');
  const held = thumb();
  const send = (type: string, buttons: number) =>
    flushSync(() => held.dispatchEvent(new MouseEvent(type, { bubbles: true, buttons })));
  send('mousedown', 1);
  wait(60_000);
  expect(areShown()).toBe(true);
  send('mouseup', 0);
  // 14,999 + 1 ms is the default timeout of 15 seconds, counted from the release and not from the
  // tap.
  wait(14_999);
  expect(areShown()).toBe(true);
  wait(1);
  expect(areShown()).toBe(false);
});

test('a video that fails says so', async () => {
  // Has no `onError`, as that would suppress the text.
  mount(<VideoPlayer source={{ uri: `${inject('service')}/media/none.webm` }} />);
  await shows('视频无法播放');
});
