import { NavigationBar } from 'dovra-design';
import { PreColors, type ScreenProps } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { LoadView, useLoad } from '@/component/load';
import { loadingToast, usePageScope } from '@/component/page';
import { useBack } from '@/component/useBack';
import { ask, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { queryChildrenInfoList, startSolutionDownOrder } from './CharityService';
import { outcomes } from './CharitySubmitResultPage';
import { conversionData } from './childSelection';
import { ChildPicker } from './components/ChildPicker';

export interface WelfareSelectKidsParams {
  solutionId?: Id;
  solutionVersionId?: Id;
}

const loadChildren = async () => {
  const list = await ask(queryChildrenInfoList, null, { mayBeEmpty: true });
  return conversionData(Array.isArray(list) ? list : []);
};

/** Picks the children for whose homes a solution is ordered. */
function WelfareSelectKidsPage(props: ScreenProps<WelfareSelectKidsParams>) {
  const { navigation } = props;
  const { solutionId, solutionVersionId } = navigation.state.params ?? {};
  const scope = usePageScope();
  const back = useBack(props, { to: 'pop' });
  const children = useLoad(loadChildren, [], { isEmpty: (list) => list.length === 0 });

  const submit = (liveIdList: Id[]) => {
    const body = { solutionId, solutionVersionId, liveIdList };
    const showResult = (isSuccess: boolean) =>
      scope.leave(() => navigation.replace('CharitySubmitResultPage', { isSuccess }));
    void scope.write(() => ask(startSolutionDownOrder, body, { mayBeEmpty: true }), {
      once: `give solution ${solutionId} ${liveIdList}`,
      onBusy: loadingToast,
      done: outcomes.success.message,
      onSuccess: () => showResult(true),
      onError: () => showResult(false),
    });
  };

  return (
    <View style={styles.page}>
      <NavigationBar title="选择儿童" onLeftClick={back} />
      <LoadView {...children}>
        {(list) => (
          // A child whose home has been ordered leaves the list.
          <ChildPicker key={list.map(({ childrenId }) => childrenId).join()} list={list} onSubmit={submit} />
        )}
      </LoadView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: PreColors.gray_five } });

export default Page({ name: '选择儿童' })(WelfareSelectKidsPage);
