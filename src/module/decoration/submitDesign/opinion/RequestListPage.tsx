/*
 * Shows the opinions on one solution and sends the user on from there. OpinionList does the
 * loading and decides which callback fires; this page turns each callback into a redirect that
 * carries the subject along. An empty list leads to EditRequestPage, while adding to a filled one
 * leads to WebEditRequestPage with fromListPage set.
 */
import { NavigationBar } from 'dovra-design';
import { PreStyles, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { paramsOf } from '@/component/page/paramsOf';
import { useBack } from '@/component/useBack';
import { OpinionList, type RequestListParams } from './components/OpinionList';
import { opinionStyles } from './components/opinionStyles';
import { subjectOf } from './opinionRules';

/** The opinions on one solution, with their progress. */
export default function RequestListPage(props: ScreenProps<RequestListParams>) {
  const { navigation } = props;
  // The initializer runs on the first render only, so later renders keep the same params.
  const [params] = useState(() => paramsOf<RequestListParams>(props));
  // When a row is opened, source '1' is spread in after the subject and so replaces the source
  // that the page was given.
  const subject = subjectOf(params);
  const back = useBack({ navigation });

  return (
    <View style={PreStyles.container}>
      <NavigationBar title="方案修改意见" onLeftClick={back} />
      <ScrollView contentContainerStyle={opinionStyles.scrolled}>
        <OpinionList
          subject={subject}
          solution={params.solutionData ?? {}}
          onFirst={() => AppUtils.redirectPage(navigation, 'EditRequestPage', subject)}
          onAdd={() =>
            AppUtils.redirectPage(navigation, 'WebEditRequestPage', { ...subject, fromListPage: 'true' })
          }
          onOpen={(route, ids) =>
            AppUtils.redirectPage(navigation, route, { ...ids, ...subject, source: '1' })
          }
        />
      </ScrollView>
    </View>
  );
}
