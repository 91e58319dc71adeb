import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { LoadView } from '@/component/load';
import { useChangingPage } from '@/component/page';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBackAction } from '@/component/useBackAction';
import { FunNativeUtils } from '@/services';
import { Page } from '@/services/tracking';
import { selectionMapsOf } from '../../decorate/draft/selectionMaps';
import { spacesOf } from '../../decorate/draft/spaces';
import type { DecorateParams } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';
import { SelectionDetailSummary, SummarySheet } from '../SelectionDetailSummary';
import { TabStrip } from '../tabs/SpaceTabBar';
import { DesignChoice, initialDesignState, trackClick } from './DesignChoice';
import { DesignDialogs } from './DesignDialogs';
import { icon_floor_plan } from './DesignImages';
import { DesignPriceBar } from './DesignPriceBar';
import { roomTabCategory } from './designRules';
import { SolutionList, SpaceDesignList } from './lists';
import { CompareEntry, FloorPlanPanel } from './overlays';

function Choice({ page }: { page: DesignChoice }) {
  const { state } = page;
  const { spaceSelectPosition: position, isHouseFloorPlansShow, draftCache } = state;
  const hasAlternatives = (state.originalData?.solutionEffectInfoList?.length ?? 0) > 1;
  const rooms = hasAlternatives ? state.spaceMarkList : [];
  const room = rooms[position - 1];

  const showTab = (spaceSelectPosition: number) => {
    const mark = rooms[spaceSelectPosition - 1];
    if (mark) {
      const name = [mark.roomId, mark.spaceUsageName].filter(Boolean).join('-');
      FunNativeUtils.sendEventTracker(roomTabCategory(state), name, '');
    }
    page.setState({ spaceSelectPosition, isHouseFloorPlansShow: false });
  };
  const toggleFloorPlan = () => {
    trackClick(isHouseFloorPlansShow ? '户型查看--收起' : '户型查看--展开');
    page.setState({ isHouseFloorPlansShow: !isHouseFloorPlansShow });
  };

  return (
    <>
      <View style={Texts.row}>
        <View style={styles.fill}>
          <TabStrip
            hasDivider
            spaces={[{ spaceUsageName: '整屋效果' }, ...rooms]}
            current={position}
            onPress={showTab}
          />
        </View>
        <Press aria-expanded={isHouseFloorPlansShow} onPress={toggleFloorPlan} style={styles.toggle}>
          <Image source={icon_floor_plan} style={styles.icon} />
          <Text style={Texts.txtColorBlack1Size12}>户型</Text>
        </Press>
      </View>
      <View style={styles.fill}>
        {room ? <SpaceDesignList key={position} page={page} mark={room} /> : <SolutionList page={page} />}
        {!room && hasAlternatives && <CompareEntry onPress={() => page.comparedDesign()} />}
        <FloorPlanPanel
          isShown={isHouseFloorPlansShow}
          picture={state.data?.houseTypeImage}
          onOpen={() =>
            page.props.navigation.navigate('SeeApartmentPage', {
              type: state.decorateType,
              orderId: state.orderId,
            })
          }
          onClose={() => page.hideAnimFun()}
        />
        <SummarySheet title="方案明细" visible={state.isSolutionDetailShown} onClose={page.closeDetail}>
          <SelectionDetailSummary
            spaceDesignList={spacesOf(draftCache)}
            maps={selectionMapsOf(draftCache)}
            spaceDesignReplaceMap={state.spaceDesignReplaceMap}
          />
        </SummarySheet>
      </View>
      <DesignPriceBar page={page} />
    </>
  );
}

/** Chooses the whole-house solution, and then each room's design among those of all solutions. */
function DecorateDesignPage(props: ScreenProps<DecorateParams>) {
  const [initial] = useState(() => initialDesignState(paramsOf(props)));
  const holder = useChangingPage(initial);
  const [page] = useState(() => new DesignChoice(holder, props.navigation));
  useEffect(page.load, []);
  useEffect(() => page.scope.keepFresh(page.reloadAfterDemand, page.facts.failure), [page]);
  useEffect(() => page.scope.keepWhole(page.rooms), [page]);
  useBackAction(props.navigation, page.state.isSolutionDetailShown ? page.closeDetail : page.close);

  const { showLoading, data } = page.state;
  return (
    <View style={styles.page}>
      <Title
        title="选择全屋设计方案"
        noLine
        leftIcon={DecorateImages.icon_close}
        leftIconStyle={styles.icon}
        onLeftClick={page.close}
      />
      {data && !showLoading ? (
        <Choice page={page} />
      ) : (
        <LoadView status={showLoading ? 'loading' : 'network_error'} retry={page.load}>
          {() => null}
        </LoadView>
      )}
      <DesignDialogs page={page} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.white },
  fill: { flex: 1, overflow: 'hidden' },
  toggle: {
    width: PreDimens.p110,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: PreColors.line,
  },
  icon: { width: PreDimens.p40, height: PreDimens.p40 },
});

export default Page({ name: '选择全屋设计方案' })(DecorateDesignPage);
