/*
 * Lets the owner pick privileges of one classification up to its limit and save the choice.
 * RightsAction.singleClassify gets the page for loading; the checkboxes then change
 * selectRightsItemIds through toggle, and save sends those ids through RightsAction.confirm. On
 * success the opener's callback runs and the page goes back.
 */
import { Toast } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { useRefreshed } from '@/component/load';
import { PageLoading, useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title/Title';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { gradeLabel } from '../../mainFrame/gradeLabel';
import { layout, rightsColors, text } from '../components/look';
import { ConsumeStatus, type RightsItem, type SingleClassify } from '../Rights';
import { RightsAction } from '../RightsAction';
import { icon_rights_select, icon_rights_unselect } from '../RightsImages';
import { RightsItemRow } from './RightsItemRow';

export interface RightsSelectParams {
  orderId?: Id;
  classifyNo?: Id;
  confirmSuccessBack?(): void;
}

interface State {
  showLoading: boolean;
  titleStr?: string;
  data?: SingleClassify;
  /** In the order in which they were chosen. */
  selectRightsItemIds: number[];
}

const TOAST_TIME = 1000;

function RightsSelectPage(props: ScreenProps<RightsSelectParams>) {
  const { orderId, classifyNo, confirmSuccessBack } = paramsOf(props);
  const page = useChangingPage<State>({ showLoading: true, titleStr: '情义无价', selectRightsItemIds: [] });
  const { data, titleStr, selectRightsItemIds: chosen } = page.state;
  // Stays 0 until the classification has loaded, and also if it names no limit.
  const limit = data?.classifyDto?.rightsConfirmedLimit ?? 0;
  const back = useBack(props);
  // With an id missing the query is skipped. data then stays undefined and the page keeps its
  // loading view.
  const load = useRefreshed(
    async () => !orderId || !classifyNo || RightsAction.singleClassify(page, orderId, classifyNo),
    [],
    { renews: false },
  );

  // With limit 2 and ids 5 and 8 chosen, a tap on 9 just shows the toast. A tap on 5 leaves 8, and
  // 9 then gives 8, 9. A new id goes to the end, which keeps the order of choosing.
  function toggle(itemId: number) {
    const ids = page.state.selectRightsItemIds;
    if (ids.includes(itemId)) page.setState({ selectRightsItemIds: ids.filter((id) => id !== itemId) });
    else if (ids.length >= limit) Toast.info(`最多选择${limit}项`, TOAST_TIME);
    else page.setState({ selectRightsItemIds: [...ids, itemId] });
  }

  function save() {
    // The save button is there while the page loads. Without the check for data, 0 chosen against
    // a limit of 0 would pass the next test and send an empty choice.
    if (!data || !orderId || !classifyNo) return;
    // A partial choice is refused. As toggle adds nothing beyond the limit, the owner has to fill
    // it exactly.
    if (chosen.length < limit) return void Toast.info(`未选满${limit}项`, TOAST_TIME);
    // Leaving waits for the success callback, so a failed save keeps the page and its choice. The
    // opener is told before the page closes.
    void RightsAction.confirm(page, { orderNum: orderId, classifyNo, itemIds: chosen }, () => {
      callParam(confirmSuccessBack);
      back();
    });
  }

  // A privilege beyond CHOSEN gets a text in place of the checkbox, so it can no longer be given
  // up here. The checkbox is handed to the row as its right element, which keeps ticking apart
  // from unfolding.
  const choiceOf = ({ itemId, itemPointName, consumeStatus = 0 }: RightsItem) =>
    consumeStatus > ConsumeStatus.CHOSEN ? (
      <Text style={[text.note, styles.used]}>特权已使用</Text>
    ) : (
      <Press
        role="checkbox"
        aria-label={itemPointName}
        aria-checked={chosen.includes(itemId)}
        style={styles.check}
        onPress={() => toggle(itemId)}
      >
        <Image
          source={chosen.includes(itemId) ? icon_rights_select : icon_rights_unselect}
          style={styles.checkMark}
        />
      </Press>
    );
  const label = gradeLabel(data?.classifyDto?.gradeId);

  // The title bar stays up during loading, so going back is possible before any data has come. The
  // header's count follows each tap, while the limit comes from the loaded classification.
  return (
    <View style={layout.page}>
      <Title
        title={titleStr}
        style={layout.paleBar}
        onLeftClick={back}
        isRightShow
        rightShowType="button"
        rightText="保存"
        rightButtonStyle={styles.save}
        rightButtonTextStyle={text.white}
        onRightClick={save}
      />
      {data ? (
        <>
          <View style={styles.header}>
            {label && <Image source={label} resizeMode="contain" style={styles.label} />}
            <Text style={[text.plain, layout.fill]}>
              以下特权<Text style={text.bold}>{`任选${limit}项`}</Text>
            </Text>
            <Text style={text.note}>{`已选${chosen.length}项`}</Text>
          </View>
          <View style={layout.divider} />
          <ScrollView>
            {data.itemDetailList?.map((item) => (
              <RightsItemRow key={item.itemId} data={item} subtitle={item.subtitle} right={choiceOf(item)} />
            ))}
          </ScrollView>
        </>
      ) : (
        <PageLoading refreshListener={load} />
      )}
    </View>
  );
}

export default Page({ name: '权益选择页面' })(RightsSelectPage);

/**
 * The padding of check belongs to the Press, which makes the area for a tap larger than the mark
 * itself.
 */
const styles = StyleSheet.create({
  save: {
    paddingHorizontal: PreDimens.p20,
    paddingVertical: PreDimens.p6,
    marginRight: PreDimens.p16,
    borderRadius: PreDimens.p8,
    backgroundColor: rightsColors.orange,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: PreDimens.p16, padding: PreDimens.p40 },
  label: { width: PreDimens.p120, height: PreDimens.p44 },
  used: { color: rightsColors.gold },
  check: { paddingVertical: PreDimens.p20, paddingLeft: PreDimens.p40 },
  checkMark: { width: PreDimens.p40, height: PreDimens.p40 },
});
