/*
 * Shows the privileges of one grade under a picture header, with a title bar that changes as the
 * page scrolls. Until data arrives the page draws a plain title with either the loading view or a
 * retry face. After that, the scroll offset drives two overlaid bars, one fading out and the other
 * in. A tap in GradeSections sets shown, which opens the detail dialog, and clearing it closes the
 * dialog again.
 */
import { statusBarHeight } from '@kelvra/platform';
import { BackPress, StateFace, stateFaces } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Animated, Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useRefreshed } from '@/component/load';
import { LightStatusBar, PageLoading, useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title/Title';
import { useBack } from '@/component/useBack';
import type { Id } from '@/services';
import { ChatEntry } from '@/services/chat';
import { Page } from '@/services/tracking';
import { layout, Remote, rightsColors, text } from '../components/look';
import { RightsDetailDialog, type ShownPrivilege } from '../components/RightsDetailDialog';
import { trackedGradeName } from '../grades';
import type { GradeRights } from '../Rights';
import { RightsAction } from '../RightsAction';
import { RightsGrade } from '../RightsConst';
import { icon_back } from '../RightsImages';
import { GradeSections } from './GradeSections';

export interface RightsDetailParams {
  gradeId?: Id;
  orderNum?: Id;
}

/**
 * While data is absent, showLoading chooses between the loading view and the error face. Once data
 * is there it no longer affects what is drawn.
 */
interface State {
  showLoading: boolean;
  gradeId: number;
  orderId?: Id;
  data?: GradeRights;
}

/**
 * Milliseconds between closing the dialog and opening the chat.
 */
const DIALOG_FADE = 400;
/** The scroll offsets at which the white title has faded out and the pale bar has faded in. */
const CLEAR_END = 20;
const PALE_END = 50;

/**
 * For the NORMAL grade one picture takes the place of the name, set a little lower. Other grades
 * show it as an emblem at the bottom edge and add a separate name picture above.
 */
function Header({ rights, isNormal }: { rights: GradeRights; isNormal: boolean }) {
  return (
    <View style={styles.header}>
      <Remote uri={rights.gradeLevelBackPicUrl} style={layout.backdrop} />
      <Remote
        uri={rights.gradeLevelPicUrl}
        resizeMode="contain"
        style={isNormal ? [styles.name, styles.alone] : styles.emblem}
      />
      {!isNormal && <Remote uri={rights.gradelLevelUrl} resizeMode="contain" style={styles.name} />}
    </View>
  );
}

function RightsDetailPage(props: ScreenProps<RightsDetailParams>) {
  const params = paramsOf(props);
  const page = useChangingPage<State>({
    showLoading: true,
    gradeId: Number(params.gradeId) || 0,
    orderId: params.orderNum,
  });
  const { data, gradeId, showLoading } = page.state;
  const [shown, setShown] = useState<ShownPrivilege>();
  // The lazy initialiser keeps one Animated.Value for the life of the page. Moving it changes the
  // opacities without rendering the page again.
  const [yOffset] = useState(() => new Animated.Value(0));
  const [isClear, setIsClear] = useState(true);
  const back = useBack(props);
  const load = useRefreshed(() => RightsAction.queryGradeClassifyInfo(page));
  // Showing the loading view first gives the tap a visible effect, since the error face would
  // otherwise stay up until the answer came.
  const retry = () => {
    page.setState({ showLoading: true });
    void load();
  };

  // A failed load has no other way out on iOS, so the title bar stays.
  if (!data) {
    return (
      <View style={layout.page}>
        <Title onLeftClick={back} />
        {showLoading ? (
          <PageLoading refreshListener={retry} />
        ) : (
          <StateFace {...stateFaces.business_error} onPress={retry} isRetry />
        )}
      </View>
    );
  }

  // At offset 10 the white title is at 0.5 and the pale bar at 0.2; at 25 the title is gone and
  // the bar is at 0.5. Clamping holds both at their end values past the range, including negative
  // offsets when iOS bounces.
  const fade = (end: number, outputRange: number[]) => ({
    opacity: yOffset.interpolate({ inputRange: [0, end], outputRange, extrapolate: 'clamp' }),
  });
  return (
    <View style={styles.page}>
      {isClear && <LightStatusBar />}
      <ScrollView
        onScroll={({ nativeEvent: { contentOffset } }) => {
          yOffset.setValue(contentOffset.y);
          // The light status bar goes once the white title has faded. Repeating the same boolean
          // on later scroll events costs no further render.
          setIsClear(contentOffset.y < CLEAR_END);
        }}
        scrollEventThrottle={16}
      >
        <Header rights={data} isNormal={gradeId === RightsGrade.NORMAL} />
        <GradeSections rights={data} hasGap={gradeId !== RightsGrade.NORMAL} onShow={setShown} />
      </ScrollView>
      <Animated.View aria-hidden style={[styles.bar, fade(PALE_END, [0, 1])]}>
        <Title title={data.gradeLevelTitle} style={layout.paleBar} onLeftClick={back} />
      </Animated.View>
      <Animated.View style={[styles.bar, styles.clearBar, fade(CLEAR_END, [1, 0])]}>
        <Text style={[text.heading, text.white]}>{data.gradeLevelTitle}</Text>
        <BackPress style={styles.back} onPress={back}>
          <Image source={icon_back} style={styles.arrow} />
        </BackPress>
      </Animated.View>
      <RightsDetailDialog
        host="grade"
        shown={shown}
        gradeId={gradeId}
        allData={data}
        close={() => setShown(undefined)}
        onContact={() => {
          // The dialog is closed first and the chat opened after the fade, so the new screen
          // doesn't arrive while the dialog is still disappearing.
          setShown(undefined);
          page.scope.after(DIALOG_FADE, () => ChatEntry.push('权益详情'));
        }}
      />
    </View>
  );
}

export default Page({
  name: '订单权益详情',
  id: '_1000006',
  value: ({ navigation: { state }, screenProps }) => ({
    orderId: screenProps?.orderId ?? state.params?.orderId ?? '',
    gradeName: trackedGradeName(Number(state.params?.gradeId)),
  }),
})(RightsDetailPage);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: rightsColors.pale },
  header: {
    height: PreDimens.fill_width / 2,
    // Under a tall status bar the title would run into the grade's name.
    minHeight: statusBarHeight() + PreDimens.p88 + PreDimens.p158 + PreDimens.p84,
    alignItems: 'center',
  },
  emblem: { position: 'absolute', bottom: 0, width: PreDimens.p330, height: PreDimens.p200 },
  name: { position: 'absolute', bottom: PreDimens.p158, width: PreDimens.p226, height: PreDimens.p84 },
  alone: { bottom: PreDimens.p100 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  clearBar: { top: statusBarHeight(), height: PreDimens.p88, alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', left: 0, padding: PreDimens.p24 },
  arrow: { width: PreDimens.p40, height: PreDimens.p40 },
});
