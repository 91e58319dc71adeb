/*
 * Maps the family's route names to their titles and screens, each imported only when its function
 * is called. The success page turns gestures off, so a swipe does not lead back into the
 * invitation.
 */
import type { RouteTable } from '@/shell';

export const routes = {
  FamilyListPage: { name: '家庭成员列表页', screen: () => import('./FamilyListPage') },
  WhyInvitationFamilyPage: { name: '邀请家人初始页面', screen: () => import('./WhyInvitationFamilyPage') },
  FamilyInvitationListPage: { name: '邀请家人页面', screen: () => import('./FamilyInvitationListPage') },
  FamilyInvitationSuccessPage: {
    name: '邀请家人成功页面',
    screen: () => import('./FamilyInvitationSuccessPage'),
    navigationOptions: { gesturesEnabled: false },
  },
  FamilyAccountInstructionsPage: {
    name: '邀请家人说明页',
    screen: () => import('./FamilyAccountInstructionsPage'),
  },
} satisfies RouteTable<'user'>;
