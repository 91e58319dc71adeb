/*
 * Lets the user pick a solution, then moves on to the opinions on it or straight to the form for a
 * new one. SolutionChoice builds the params for both ways, and this page passes them on untouched.
 * Closing depends on the platform: on the web the web view is closed, elsewhere the page is left
 * through the navigation.
 */
import { PlatformUtils, PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import type { StaffContext } from '../api/Demand';
import { OpinionTitleBar } from './components/OpinionTitleBar';
import { SolutionChoice } from './components/SolutionChoice';
import { closeWebView, showAddress } from './webAddress';

export default function WebCommitSolutionRequestPage(props: ScreenProps<StaffContext>) {
  const { navigation } = props;
  const [context] = useState(() => paramsOf<StaffContext>(props));
  return (
    <View style={PreStyles.container}>
      <OpinionTitleBar
        closeCallback={() => (PlatformUtils.isWeb() ? closeWebView() : leavePage(navigation))}
      />
      <SolutionChoice
        context={context}
        onList={(params) => {
          // The address is set before the redirect and names the same page as the redirect does.
          showAddress('WebRequestListPage');
          AppUtils.redirectPage(navigation, 'WebRequestListPage', params);
        }}
        onEdit={(params) => {
          showAddress('WebEditRequestPage');
          AppUtils.redirectPage(navigation, 'WebEditRequestPage', params);
        }}
      />
    </View>
  );
}
