import './bundle';
import { backRule, byPageIndex, startBundle } from '@/shell';
import { routes } from './routes';
import { store } from './store';

startBundle({
  name: 'user',
  routes,
  store,
  dispatchRouter: byPageIndex<'user'>({
    // The host knows this index, but the bundle has no such page.
    20: () => ({ routeName: 'NoRouterEmptyPage' }),
    24: () => ({ routeName: 'UserHomePage' }),
  }),
  firstParams: 'screenProps',
  hasRoutingLabel: true,
  handleBack: backRule({
    selfHandled: [
      'MyDesignListPage',
      'MyOptPayOrderPage',
      'MyRepairPage',
      'MyPlantListPage',
      'MyCollectionPage',
      'MyFootPrintPage',
      'HomeSystemMessage',
      'MyPlantPage',
      'PelmoDnaVotePage',
      'PelmoDnaVoteDetailPage',
      'KelIntegralInstructionsPage',
      'FamilyInvitationListPage',
      'FamilyAccountInstructionsPage',
      'WhyInvitationFamilyPage',
      'FamilyListPage',
      'KelIntegralPage',
      'KelIntegralTaskPage',
      'KelIntegralDetail',
      'WebViewPage',
    ],
    leavesWithoutParams: true,
    homeRoute: 'UserHomePage',
  }),
});
