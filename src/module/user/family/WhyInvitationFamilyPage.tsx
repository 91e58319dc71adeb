/*
 * Shows the family introduction with an invite button that tracks the click and then moves on to
 * the invitation page. The cached family list is emptied on mount, because the invitation page
 * loads the family only when that list is empty.
 */
import type { ScreenProps } from 'pre_box';
import { useEffect } from 'react';
import { Page } from '@/services/tracking';
import { store } from '../store';
import './familyModels';
import { type FamilyPageParams, Introduction } from './Introduction';
import { clicksOf, WideButton } from './parts';

function WhyInvitationFamilyPage(props: ScreenProps<FamilyPageParams>) {
  // The invitation page then loads this user's family, not one that was shown before.
  useEffect(() => void store.dispatch.familyListModel.setState({ familyList: [] }), []);
  function invite() {
    clicksOf('1000028')('组建家庭', 'action_user_family_building');
    // Replacing, not pushing, takes this page off the stack, so going back from the invitation
    // page skips it.
    props.navigation.replace('FamilyInvitationListPage', { localFrom: 'UserHomePage' });
  }
  return <Introduction {...props} button={<WideButton text="邀请家人" isOutlined onPress={invite} />} />;
}

export default Page({ name: '组建家庭账号' })(WhyInvitationFamilyPage);
