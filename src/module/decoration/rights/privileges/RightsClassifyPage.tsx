/*
 * Shows the current and future privileges of one classification. The route's classify supplies the
 * title and the query, RightsAction.classification gets the page to work on, and once detailList
 * is there the list component registered for the classifyId draws it.
 */
import { PreDimens, type ScreenProps } from 'pre_box';
import { View } from 'react-native';
import { useRefreshed } from '@/component/load';
import { PageLoading, useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title/Title';
import { useBack } from '@/component/useBack';
import { recordsOf } from '@/services';
import { Page } from '@/services/tracking';
import { layout } from '../components/look';
import type { Classification } from '../Rights';
import { RightsAction } from '../RightsAction';
import { classifyLists } from './classifyLists';

export interface RightsClassifyParams {
  classify: { classifyName?: string; gradeId?: number; classifyId?: number };
}

function RightsClassifyPage(props: ScreenProps<RightsClassifyParams>) {
  // Without a classify parameter all three are undefined instead of throwing here.
  const { classifyName, gradeId, classifyId } = paramsOf(props).classify ?? {};
  const page = useChangingPage<{ showLoading: boolean; detailList?: Classification }>({ showLoading: true });
  const back = useBack(props);
  const load = useRefreshed(() =>
    RightsAction.classification(page, {
      gradeId,
      classifyId,
      width: PreDimens.fill_width,
      appVersion: '',
    }),
  );

  const { detailList } = page.state;
  // An id without an entry, or a missing one that becomes NaN, gives no component; the page then
  // shows just its title after loading.
  const List = classifyLists[Number(classifyId)];
  return (
    <View style={layout.page}>
      <Title title={classifyName} style={layout.paleBar} onLeftClick={back} />
      {!detailList && <PageLoading refreshListener={load} />}
      {detailList && List && (
        <List
          currentList={recordsOf(detailList.currentList)}
          futureList={recordsOf(detailList.futureList)}
          gradeId={Number(gradeId) || 0}
        />
      )}
    </View>
  );
}

export default Page({ name: '更多软装选择页' })(RightsClassifyPage);
