/*
 * Checks when a routing label is requested and when it is dropped. Each test takes its own copy of
 * the module and starts a host, then calls `tagConnect` and reads `getTag`. The label arrives some
 * time after `tagConnect` has resolved, so the tests that expect one poll for it.
 */
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { beforeEach, expect, test, vi } from 'vitest';
import { readBaseRequest } from '../session/baseRequest';
// Loads what the copies below share, before the clock of a test runs.
import './RouterLabelClient';

/** The label belongs to a bundle's whole life, so each test loads the module again. */
const newBundle = (name: string): Promise<typeof import('./RouterLabelClient')> =>
  import(/* @vite-ignore */ `./RouterLabelClient.ts?${name}`);

let connections = 0;
// `createWebsocket` looks up the global `WebSocket` when it is called, so a class put there
// beforehand counts each socket that opens.
beforeEach(() => {
  connections = 0;
  class CountedSocket extends WebSocket {
    constructor(url: string | URL, protocols?: string | string[]) {
      super(url, protocols);
      connections++;
    }
  }
  vi.stubGlobal('WebSocket', CountedSocket);
  return () => vi.unstubAllGlobals();
});

test('a user asks for one label, once', async () => {
  const { getTag, tagConnect } = await newBundle('user');
  await startHost();
  expect(getTag()).toBeNull();
  // The second call finds `collector` set, because the first sets it before its first `await`.
  // Hence one socket for two calls.
  await Promise.all([tagConnect(), tagConnect()]);
  await eventually(() => expect(getTag()).toEqual(expect.stringMatching(/^lane-/)));
  expect(connections).toBe(1);
});

test('whoever logs in next gets a label of their own', async () => {
  const { getTag, tagConnect } = await newBundle('successor');
  const host = await startHost({ user: 'owner' });
  await tagConnect();
  await eventually(() => expect(getTag()).toBe('lane-2'));
  await host.set({ user: 'new' });
  await readBaseRequest();
  // The change of user has closed the old collector, which clears `lane-2` before the next label
  // comes.
  expect(getTag()).toBeNull();
  await eventually(() => expect(getTag()).toBe('lane-0'));
});

test('a visitor goes without a label, also after a later log-in', async () => {
  const { getTag, tagConnect } = await newBundle('visitor');
  const host = await startHost({ user: 'none' });
  await tagConnect();
  await host.set({ user: 'owner' });
  // The visitor's first call left `collector` set, so this one returns at once.
  await tagConnect();
  expect([getTag(), connections]).toEqual([null, 0]);
});
