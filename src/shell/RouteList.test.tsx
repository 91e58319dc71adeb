/*
 * Opens the route lists of two bundles and presses the same entry in each. The user list has to
 * navigate inside its bundle, which shows in the open routes, while the decoration list has to ask
 * the host for a link, which shows in the host's log.
 */
import { startHost } from '@sandbox/testing';
import { eventually } from '@sandbox/testing/eventually';
import { press } from '@sandbox/testing/mount';
import { openScreen } from '@sandbox/testing/openScreen';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import DecorationList from '@/module/decoration/ModuleIndexPage';
import UserList from '@/module/user/ModuleIndexPage';

const last = '路由栈为空的异常页面';
/**
 * Waits for exactly one such button, since `press` and the checks after it don't wait themselves.
 */
const isThere = () =>
  eventually(() => expect(page.getByRole('button', { name: last }).elements()).toHaveLength(1));

test('the list opens the routes of its bundle, itself left out', async () => {
  await startHost();
  const openRoutes = await openScreen(UserList, { others: ['NoRouterEmptyPage'] });
  await isThere();
  expect(page.getByRole('button', { name: '模块页面列表' }).elements()).toHaveLength(0);
  press(last);
  expect(openRoutes().map(({ routeName }) => routeName)).toEqual(['Screen', 'NoRouterEmptyPage']);
});

test('the decoration list opens them by their links', async () => {
  const host = await startHost();
  await openScreen(DecorationList);
  await isThere();
  press(last);
  // Compares the whole log, so an additional host call fails the test too.
  expect(host.log).toEqual([
    { module: 'DovraDesign', operation: 'pushNative', args: ['rn://decoration/NoRouterEmptyPage'] },
  ]);
});
