import { paramsOf } from '@/component/page/paramsOf';
import '../../decorate/models';
import type { Params, ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { BottomButtonsAlert } from '@/component/dialog/BottomButtonsAlert';
import { useRefreshed } from '@/component/load';
import { useChangingPage } from '@/component/page';
import { useBackPressed } from '@/component/useBackPressed';
import { listOf, sameId } from '@/services';
import { Page } from '@/services/tracking';
import { querySoftSkuList, type SoftItemState } from '../../decorate/actions/itemQueries';
import { showFailure } from '../../decorate/actions/showFailure';
import { ItemKind } from '../../decorate/DecorateConst';
import { bedToMattressCompare } from '../../decorate/draft/bedFit';
import type { SoftSku } from '../../decorate/types';
import { VisualSaveTipsModal } from '../../selection/dialogs/VisualSaveTipsModal';
import { useVisitStore } from '../../store';
import { SaveTitle } from '../components/SaveTitle';
import { skuStyles } from '../components/skuStyles';
import { useLeave } from '../components/useLeave';
import { bedReminder } from '../skuFit';
import { categoryAttributes, launchParam, trackSave } from '../tracking';
import { redrawBeforeSave } from './redraw';
import { isGift, SoftSkuRow } from './SoftSkuRow';
import { isVisual, replacementsWith, type SoftSelectionItemParams, saveStep } from './softSave';
import { ListHeading, MoreRow, RecommendationHeading } from './softSections';

function DecorateSoftSelectionItemPage(props: ScreenProps<SoftSelectionItemParams>) {
  const { navigation } = props;
  const [params] = useState(() => paramsOf(props));
  const { softItemName, softItemDefault, softSelectionInfo: space, itemType, mattress } = params;
  const { scope, leave, back } = useLeave(navigation);
  const { decorateModel: model } = useVisitStore().dispatch;
  useBackPressed(navigation, back);
  const page = useChangingPage<SoftItemState>({
    ...params,
    softItemSelectionList: listOf(params.softItemSelectionList),
    showLoading: true,
  });
  useRefreshed(() => querySoftSkuList(page, showFailure), [], { renews: false });
  const { softItemSelectionList: list, softItemSelected: chosen, showLoading } = page.state;
  const [catalogue, setCatalogue] = useState<{ sku?: SoftSku | null; filterData?: unknown }>();
  const [showMattressWarning, setShowMattressWarning] = useState(false);
  const tips = useRef<VisualSaveTipsModal>(null);

  // A saved version doesn't tell that its SKU came from the catalogue, but then the designer's list lacks it.
  const opened = params.softItemSelected;
  const isDesigned = sameId(opened?.skuId, params.softItemDefault?.skuId);
  const isUnlisted = !showLoading && !isDesigned && !list.some(({ skuId }) => sameId(skuId, opened?.skuId));
  const ownChoice = catalogue ? catalogue.sku : (opened?.isCustomSku || isUnlisted) && opened;

  const hasOpener = typeof params.softSelectionChangeCallBack === 'function';
  const handBack = () =>
    leave(() => {
      if (!chosen || !hasOpener) return;
      trackSave(chosen.skuId, chosen);
      callParam(params.softSelectionChangeCallBack, chosen);
    });

  function finish(wasWarned: boolean) {
    setShowMattressWarning(false);
    const step = hasOpener && chosen && saveStep(chosen, params, wasWarned);
    if (step === 'tip') tips.current?.show(space?.spaceUsageName, '', false, handBack);
    else if (step && space) {
      const onDelayed = () => tips.current?.show('', null, true, handBack);
      redrawBeforeSave(scope, {
        model,
        space,
        ...replacementsWith(chosen, params),
        onDone: handBack,
        onDelayed,
      });
    } else handBack();
  }

  const save = () =>
    itemType === ItemKind.bed && !bedToMattressCompare(chosen, mattress)
      ? setShowMattressWarning(true)
      : finish(false);

  const openCatalogue = () =>
    navigation.navigate('MoreSoftSelectPage', {
      softItemDefault,
      softItemSelected: chosen && { ...chosen, isCustomSku: chosen === ownChoice },
      skuIds: list.flatMap(({ skuId }) => skuId ?? []),
      filterData: catalogue?.filterData,
      itemType,
      mattress,
      bed: params.bed,
      supportDrawCategory: params.supportDrawCategory,
      selectCallBack(picked: SoftSku | null, filterData: unknown) {
        const sku = picked && { ...picked, itemCount: softItemDefault?.itemCount, isCustomSku: true };
        setCatalogue({ sku, filterData });
        page.setState({ softItemSelected: sku ?? softItemDefault });
      },
    });

  const renderItemView = (sku: SoftSku, key?: number) => (
    <SoftSkuRow
      key={key}
      sku={sku}
      designed={softItemDefault}
      isChosen={sameId(sku.skuId, chosen?.skuId)}
      isVisual={isVisual(sku, params)}
      isOwnChoice={sku === ownChoice}
      onPick={() => page.setState({ softItemSelected: sku })}
      onOpen={(skuName) =>
        navigation.navigate('SoftSkuDetailPage', {
          skuId: sku.skuId,
          furnitureType: sku.furnitureType,
          skuName,
        })
      }
    />
  );

  const [first] = list;
  return (
    <View style={skuStyles.page}>
      <SaveTitle title={softItemName} onBack={back} onSave={save} />
      <ScrollView>
        {ownChoice ? (
          <>
            <ListHeading title="我的自选" />
            {renderItemView(ownChoice)}
          </>
        ) : null}
        {isGift(first) ? null : <RecommendationHeading />}
        {list.map(renderItemView)}
        {first?.hasMore && !isGift(first) && softItemName ? (
          <>
            <ListHeading title={`更多${softItemName}`} />
            <MoreRow picture={first.moreImageUrl} onPress={openCatalogue} />
          </>
        ) : null}
        <View style={skuStyles.end} />
      </ScrollView>
      <BottomButtonsAlert
        visible={showMattressWarning}
        single
        title="确定替换？"
        contain={bedReminder(chosen)}
        bottom={[{ title: '我知道了', onPress: () => finish(true) }]}
        close={() => setShowMattressWarning(false)}
      />
      <VisualSaveTipsModal ref={tips} />
    </View>
  );
}

export default Page({
  name: '商品选配列表页',
  value: (props: ScreenProps<Params>) => categoryAttributes(launchParam(props, 'softItemSelected')),
})(DecorateSoftSelectionItemPage);
