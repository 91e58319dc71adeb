/*
 * Shows a designer's home page: a header, the list of works and, on request, a panel for sharing.
 * One page state holds the designer, the works and the flags; `getDesignerDetailById` receives
 * that page to work on, and the render picks loading, failure or content from it. Leaving goes
 * through the page's scope.
 */
import { PageContainer } from 'dovra-design';
import { List } from 'dovra-design/core';
import { PreStyles, type ScreenProps } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { leavePage } from '@/component/leavePage';
import { useRefreshed } from '@/component/load';
import { PageLoading, useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { SharePanel } from '@/component/sheet/SharePanel';
import { Title } from '@/component/title';
import { ApiConfigs, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { type DesignerState, getDesignerDetailById } from '../../dnaCase/actions/schemeDetails';
import type { DesignerWork } from '../../dnaCase/types';
import { DesignerInfoHeader } from './DesignerInfoHeader';
import { DesignerWorkRow } from './DesignerWorkRow';

export interface DesignMainParams {
  designerId?: Id;
  /** "programInfo" from a scheme's designer card. */
  from?: string;
}

const PAGE_NAME = '设计师主页';

/**
 * Kept outside the component so that their identity is stable; a separator type created anew in
 * each render would be mounted again every time.
 */
const renderWork = (work: DesignerWork) => <DesignerWorkRow work={work} />;
const Hairline = () => <View style={PreStyles.line} />;

function DesignMainPage(props: ScreenProps<DesignMainParams>) {
  const params = paramsOf<DesignMainParams>(props);
  // Starts as loading, since no data and no loading together mean failure, and the first render
  // would show the network error.
  const page = useChangingPage<DesignerState & { isShowShare?: boolean }>({ showLoading: true });
  const { data, dnaList, showLoading, isShowShare } = page.state;
  const load = useRefreshed(() => getDesignerDetailById(page, params.designerId));
  // Sets the flag before it loads, so the tap replaces the error with the loading sign at once
  // rather than when the answer comes.
  const retry = () => {
    page.setState({ showLoading: true });
    void load();
  };

  // Only a visitor from a scheme's designer card goes back a page; with any other or no `from` the
  // page is left for the host.
  const back = () =>
    page.scope.leave(() =>
      leavePage(props.navigation, { to: params.from === 'programInfo' ? 'back' : 'host' }),
    );
  const hideShare = () => page.setState({ isShowShare: false });
  // The list depends on `data` alone, so it stays in place under a loading sign. The share panel
  // needs `data` as well, because its title, picture and link are built from it. The link prefers
  // the loaded id and falls back to the one in the params, for example 602, encoded for use in a
  // query.
  return (
    <View style={PreStyles.container}>
      <Title title={PAGE_NAME} onLeftClick={back} />
      {showLoading ? <PageLoading refreshListener={load} /> : null}
      {!showLoading && !data ? <PageContainer indicator="network_error" onIndicatorPress={retry} /> : null}
      {data ? (
        <List
          data={dnaList}
          renderRow={renderWork}
          ItemSeparatorComponent={Hairline}
          ListHeaderComponent={
            <DesignerInfoHeader designer={data} onShare={() => page.setState({ isShowShare: true })} />
          }
          contentContainerStyle={styles.content}
        />
      ) : null}
      {data && isShowShare ? (
        <SharePanel
          shareUrl={`${ApiConfigs.activityHostWeb}/#/WebDesignMainPage?designerId=${encodeURIComponent(data.designerId ?? params.designerId ?? '')}`}
          pageName={PAGE_NAME}
          title={`设计师的个人主页-${data.designerName ?? ''}`}
          desc="一段精彩的人生，一些有故事的作品，Kelvra生活为您讲述这段传奇经历"
          img={data.headImgUrl}
          shareCallBack={hideShare}
          clickShadowFun={hideShare}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 30 } });

export default Page({
  name: PAGE_NAME,
  // The id from the navigation wins over the one from the host's `screenProps`; with neither, an
  // empty text is reported.
  value: ({ navigation, screenProps }) => ({
    designerId: navigation.state.params?.designerId ?? screenProps?.designerId ?? '',
  }),
})(DesignMainPage);
