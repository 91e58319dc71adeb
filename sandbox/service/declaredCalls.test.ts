/*
 * Checks that the sandbox serves the paths which the client's modules declare. It watches the
 * clients' operation methods while those modules load, asks for each path it saw, and sorts the
 * paths by the code of the answer. The unserved paths must match the list below exactly, so a path
 * that gains a handler has to leave it.
 */
import { expect, inject, test, vi } from 'vitest';
import { BaseService } from '@/services/request/BaseService';
import type { Path } from '@/services/request/Call';
import { HttpUtil } from '@/services/request/HttpUtil';
import { PayloadHttpUtil } from '@/services/request/PayloadHttpUtil';
import { Util } from '@/services/request/Util';
import { testWorld } from './world.testing';

/** No page makes these calls. One that starts to needs a handler. */
const neverMade = [
  '//',
  '/demo/queryOnlineDrawPermission',
  '/designDemand/queryCommentRecord',
  '/designDemand/queryDesignDemandInfo',
  '/loan/getUnpaidMoneyByOrderId',
  '/personalCenter/queryAppOrderBaseInfo',
  '/personalneed/filterDnaRoomByPurpose',
  '/personalneed/queryDnaRoomByPurposeId',
  '/productprogram/judgeSolutionExtraInfo',
  '/productprogram/queryProgramCommodityList',
  '/productprogram/querySolutionAndDraftList',
  '/productprogram/v5/queryHardSelection',
  '/productprogram/v5/querySoftSelection',
  '/productprogram/v529/compareOrderToDraft',
  '/productprogram/v529/createOrUpdateFamilyOrder',
  '/productprogram/v529/queryDraftInfo',
  '/productprogram/v529/querySolutionList',
  '/programOrder/v5/submitSelection',
  '/programOrder/v532/queryPreSignInfo',
  '/sku/queryConditionsById',
  '/sku/queryMoreByConditions',
  '/style/queryAllQuestionAnwserList',
  '/toc/queryCurrentUserIsNewUserWithInvitationCode',
];

/**
 * Works only for calls declared while a module loads; an operation created later, inside a
 * function, goes unseen.
 */
async function declaredPaths(): Promise<string[]> {
  const clients: { operation(path: Path): unknown }[] = [BaseService, HttpUtil, PayloadHttpUtil, Util];
  // The spies pass each call on to the real method, so the modules load as usual.
  const spies = clients.map((client) => vi.spyOn(client, 'operation'));
  // The query makes a module run again if it was loaded before the spies.
  await Promise.all(inject('callFiles').map((file) => import(/* @vite-ignore */ `${file}?again`)));
  // A path declared twice counts once. The sorting matters because toEqual compares arrays in
  // order, so the list of unserved paths must be kept sorted too.
  return [...new Set(spies.flatMap(({ mock }) => mock.calls.map(([path]) => path)))].sort();
}

test('every call that the client declares has a handler, which copes with an empty body', async () => {
  const { ask } = await testWorld().signIn('owner');
  const paths = await declaredPaths();
  const codes = await Promise.all(paths.map(async (path) => (await ask(path)).code));
  // Promise.all keeps the order of its input, so codes[index] belongs to paths[index]. Codes other
  // than 404 and 500 pass as coping.
  const pathsWith = (code: number) => paths.filter((_, index) => codes[index] === code);
  expect({ unserved: pathsWith(404), crashed: pathsWith(500) }).toEqual({ unserved: neverMade, crashed: [] });
});
