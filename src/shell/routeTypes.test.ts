import { type BundleName, uncheckedRoute } from '@kelvra/platform';
import { Router } from 'dovra-design';
import { type Navigation, PreRouterUtils } from 'pre_box';
import { expect, expectTypeOf, test } from 'vitest';
import { jsonRouteLink, routeLink } from '@/services/link/routeLink';
import { UrlDispatcher } from '@/services/link/UrlDispatcher';
import { byPageIndex, PageNavigator, RouteStackHelper, type RouteTable } from '.';
import { schemeRouter } from './firstRoute';

/** Never called: the type check fails when a line marked as an error compiles. */
function checkedByTheCompiler(navigation: Navigation, fromService: string) {
  const takenPhoto = () => {};
  navigation.navigate('Photograph', { takenPhoto, localFrom: 'HomePage' });
  navigation.navigate('HousePropertyPage');
  navigation.navigate(uncheckedRoute(fromService), { anything: 1 });
  UrlDispatcher.push(fromService, navigation, { anything: 1 });
  UrlDispatcher.push('Photograph', navigation, { takenPhoto });

  // @ts-expect-error wrong name
  navigation.navigate('HousePropertPage');
  // @ts-expect-error wrong key
  PreRouterUtils.redirectPage(navigation, 'HousePropertyPage', { nonsense: 1 });
  // @ts-expect-error wrong value
  navigation.push('Photograph', { takenPhoto: 1 });
  // @ts-expect-error missing key
  PageNavigator.replace(navigation, 'SubmitApartmentSuccessPage', { orderId: 1 });
  // @ts-expect-error missing params
  Router.navigate(navigation, 'SubmitApartmentSuccessPage');
  // @ts-expect-error a string needs `uncheckedRoute`
  navigation.replace(fromService);
  // @ts-expect-error wrong name
  RouteStackHelper.isPageInStack('HomPage');
  // @ts-expect-error wrong name
  UrlDispatcher.push('HomPage', navigation);
  // @ts-expect-error wrong key
  UrlDispatcher.push('HousePropertyPage', navigation, { nonsense: 1 });
  // @ts-expect-error a link written by hand
  UrlDispatcher.push('rn://decoration/HomePage');
  // @ts-expect-error another bundle's page
  routeLink('mall', 'HomePage');
  // @ts-expect-error wrong key
  routeLink('decoration', 'HousePropertyPage', { nonsense: 1 });
  // @ts-expect-error another bundle's page
  byPageIndex<'user'>({ 1: () => ({ routeName: 'HomePage' }) });
  // @ts-expect-error another bundle's page
  return { HomePage: { screen: async () => ({}) } } satisfies RouteTable<'mall'>;
}

void checkedByTheCompiler;

type WithoutPage = {
  [Bundle in BundleName]: `${Bundle}/${Exclude<RouteNames[Bundle], keyof RouteTables[Bundle]>}`;
}[BundleName];

// Checked by the compiler too: every route name has its page, except these, which open the update notice.
expectTypeOf<WithoutPage>().toEqualTypeOf<
  'decoration/DecorateStyleSubmitSuccessPage' | 'decoration/MyPromotionOrderPage'
>();

test('a link leaves out absent values and uses the name that links have for the page', () => {
  expect(routeLink('decoration', 'HomePage', { localFrom: undefined })).toBe('rn://decoration/HomePage');
  expect(routeLink('im', 'ChatRoom', { token: 't' })).toBe('rn://im/chat?token=t');
});

test('the params of a JSON link arrive as they were sent', () => {
  const params = { localFrom: 'https://example.com/a?b=1&c=2' };
  expect(schemeRouter(jsonRouteLink('decoration', 'HomePage', params))).toEqual({
    routeName: 'HomePage',
    params: { ...params, fromNative: true },
  });
});
