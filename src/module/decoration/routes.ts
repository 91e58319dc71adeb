import { routes as browseRoutes } from '@/component/browse/routes';
import { routes as cameraRoutes } from '@/component/camera/routes';
import { routes as webRoutes } from '@/component/web/routes';
import { type RouteTable, unsupportedRoute } from '@/shell';
import { routes as acceptanceRoutes } from './acceptance/routes';
import { routes as activityRoutes } from './activity/routes';
import { routes as bankCardRoutes } from './bankCard/routes';
import { routes as charityRoutes } from './charity/routes';
import { routes as checklistRoutes } from './checklist/routes';
import { routes as compareRoutes } from './compare/routes';
import { routes as constructionRoutes } from './construction/routes';
import { routes as contractRoutes } from './contract/routes';
import { routes as customRoutes } from './custom/routes';
import { routes as decorationHomeRoutes } from './decorationHome/routes';
import { routes as atlasRoutes } from './designCase/atlas/routes';
import { routes as caseLibraryRoutes } from './designCase/library/routes';
import { routes as designCaseRoutes } from './designCase/routes';
import { routes as designVoteRoutes } from './designVote/routes';
import { routes as dnaCaseRoutes } from './dnaCase/routes';
import { routes as greetingCardRoutes } from './greetingCard/routes';
import { routes as guideRoutes } from './guide/routes';
import { routes as houseRoutes } from './house/routes';
import { routes as submissionRoutes } from './house/submission/routes';
import { routes as infoRoutes } from './info/routes';
import { routes as inviteRoutes } from './invite/routes';
import { routes as loanRoutes } from './loan/routes';
import { routes as deliveryRoutes } from './order/delivery/routes';
import { routes as orderListRoutes } from './order/list/routes';
import { routes as logisticsRoutes } from './order/logistics/routes';
import { routes as mallOrderRoutes } from './order/mallOrder/routes';
import { routes as memberOrderRoutes } from './order/member/routes';
import { routes as reviewRoutes } from './order/review/routes';
import { routes as skuOrderRoutes } from './order/skuOrder/routes';
import { routes as wholeOrderRoutes } from './order/whole/routes';
import { routes as payRoutes } from './pay/routes';
import { routes as productChangeRoutes } from './productChange/routes';
import { routes as projectRoutes } from './project/routes';
import { routes as quizRoutes } from './quiz/routes';
import { routes as quoteRoutes } from './quote/routes';
import { routes as repairRoutes } from './repair/routes';
import { routes as rightsRoutes } from './rights/routes';
import { routes as selectionRoutes } from './selection/routes';
import { routes as skuRoutes } from './sku/routes';
import { routes as solutionRoutes } from './solution/routes';
import { routes as opinionRoutes } from './submitDesign/opinion/routes';
import { routes as demandRecordRoutes } from './submitDesign/record/routes';
import { routes as submitDesignRoutes } from './submitDesign/routes';
import { routes as surveyRoutes } from './survey/routes';
import { routes as topicRoutes } from './topic/routes';
import { routes as visualSelectRoutes } from './visualSelect/routes';

// Keep the spreads in alphabetical order.
export const routes = {
  ModuleIndexPage: { name: '模块页面列表', screen: () => import('./ModuleIndexPage') },
  ...acceptanceRoutes,
  ...activityRoutes,
  ...atlasRoutes,
  ...bankCardRoutes,
  ...browseRoutes,
  ...cameraRoutes,
  ...caseLibraryRoutes,
  ...charityRoutes,
  ...checklistRoutes,
  ...compareRoutes,
  ...constructionRoutes,
  ...contractRoutes,
  ...customRoutes,
  ...decorationHomeRoutes,
  ...deliveryRoutes,
  ...demandRecordRoutes,
  ...designCaseRoutes,
  ...designVoteRoutes,
  ...dnaCaseRoutes,
  ...greetingCardRoutes,
  ...guideRoutes,
  ...houseRoutes,
  ...infoRoutes,
  ...inviteRoutes,
  ...loanRoutes,
  ...logisticsRoutes,
  ...mallOrderRoutes,
  ...memberOrderRoutes,
  ...opinionRoutes,
  ...orderListRoutes,
  ...payRoutes,
  ...productChangeRoutes,
  ...projectRoutes,
  ...quizRoutes,
  ...quoteRoutes,
  ...repairRoutes,
  ...reviewRoutes,
  ...rightsRoutes,
  ...selectionRoutes,
  ...skuOrderRoutes,
  ...skuRoutes,
  ...solutionRoutes,
  ...submissionRoutes,
  ...submitDesignRoutes,
  ...surveyRoutes,
  ...topicRoutes,
  ...unsupportedRoute,
  ...visualSelectRoutes,
  ...webRoutes,
  ...wholeOrderRoutes,
} satisfies RouteTable<'decoration'>;

declare global {
  interface RouteTables {
    decoration: typeof routes;
  }
}
