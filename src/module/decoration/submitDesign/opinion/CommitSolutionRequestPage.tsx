import { NavigationBar } from 'dovra-design';
import { PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { leavePage } from '@/component/leavePage';
import { paramsOf } from '@/component/page/paramsOf';
import type { StaffContext } from '../api/Demand';
import { SolutionChoice } from './components/SolutionChoice';

/** Where staff pick the solution that a customer has opinions on. */
export default function CommitSolutionRequestPage(props: ScreenProps<StaffContext>) {
  const { navigation } = props;
  const [context] = useState(() => paramsOf<StaffContext>(props));
  return (
    <View style={PreStyles.container}>
      <NavigationBar title="方案修改意见" onLeftClick={() => leavePage(navigation)} />
      <SolutionChoice
        context={context}
        onList={(params) => AppUtils.redirectPage(navigation, 'RequestListPage', params)}
        onEdit={(params) => AppUtils.redirectPage(navigation, 'EditRequestPage', params)}
      />
    </View>
  );
}
