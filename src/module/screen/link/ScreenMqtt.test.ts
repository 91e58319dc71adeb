import { setting } from '@kelvra/platform';
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { expect, onTestFinished, test, vi } from 'vitest';
import { BrokerLink } from '@/services/mqtt/BrokerLink';
import { GalleryService } from '../service/GalleryService';
import { ScreenMqtt } from './ScreenMqtt';

const MAC = 'A4:7B:9D:20:5E:01';

async function open() {
  await startHost({ bundle: 'screen' });
  const codes: number[] = [];
  const link = new ScreenMqtt(({ code }) => codes.push(code));
  onTestFinished(() => link.close());
  return { link, codes };
}

test('the link hears the pulse reply and the settings of a screen', async () => {
  const { link, codes } = await open();
  await GalleryService.queryScreenList();
  await new Promise<void>((subscribed) => link.connectScreen(MAC, subscribed));
  link.screenAliveObserver();
  await eventually(() => expect(codes.slice(0, 4)).toEqual([1, 2, 10, 6]));
  GalleryService.send(MAC, 'setHorizontal', { horizontal: '1' });
  await eventually(() => expect(codes).toContain(9));
});

test('a lost link subscribes and calls back again', async () => {
  const { link, codes } = await open();
  const callback = vi.fn();
  link.connectScreen(MAC, callback);
  await eventually(() => expect(codes).toEqual([1, 2]));
  await fetch(`${setting('fileHost')}/displays/drop`, { method: 'POST' });
  await eventually(() => expect(codes).toEqual([1, 2, 5, 1, 2]));
  expect(callback).toHaveBeenCalledTimes(2);
});

test('a connection that died unnoticed is made anew', async () => {
  const { link, codes } = await open();
  vi.useFakeTimers({ shouldAdvanceTime: true });
  onTestFinished(() => void vi.useRealTimers());
  const subscribe = vi.spyOn(BrokerLink.prototype, 'subscribe').mockImplementationOnce(() => {});
  link.connectScreen(MAC);
  await eventually(() => expect(subscribe).toHaveBeenCalledOnce());
  vi.advanceTimersByTime(5000);
  await eventually(() => expect(codes).toEqual([1, 5, 1, 2]));
});

test('a lost link goes back to the newest screens', async () => {
  const { link, codes } = await open();
  const subscriptions = () => codes.filter((code) => code === 2);
  link.connectScreen('a');
  await eventually(() => expect(subscriptions()).toHaveLength(1));
  link.subscribeArray(['b', 'c', 'd']);
  await eventually(() => expect(subscriptions()).toHaveLength(4));
  await fetch(`${setting('fileHost')}/displays/drop`, { method: 'POST' });
  await eventually(() => expect(subscriptions()).toHaveLength(7));
});

test('the link still hears a screen that it follows a second time', async () => {
  const { link, codes } = await open();
  await GalleryService.queryScreenList();
  const follow = () => new Promise<void>((subscribed) => link.connectScreen(MAC, subscribed));
  await follow();
  await follow();
  await GalleryService.pushScreen(6101, [MAC]);
  await eventually(() => expect(codes).toContain(14));
});

test('an address with a wildcard is refused, and a closed link does nothing', async () => {
  const { link, codes } = await open();
  link.connectScreen('+');
  link.subscribeArray([MAC, 'a/#']);
  link.close();
  link.connectScreen('+');
  expect(codes).toEqual([3, 3, 11]);
});
