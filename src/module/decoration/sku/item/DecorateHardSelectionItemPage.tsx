import { paramsOf } from '@/component/page/paramsOf';
import '../../decorate/models';
import { FlatList, Toast } from 'dovra-design';
import type { Params, ScreenProps } from 'pre_box';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { BottomButtonsAlert } from '@/component/dialog/BottomButtonsAlert';
import { PageLoading } from '@/component/page';
import { useBackAction } from '@/component/useBackAction';
import type { Id } from '@/services';
import { Page } from '@/services/tracking';
import { replacementsOf } from '../../decorate/actions/redrawSpace';
import type { HardSku } from '../../decorate/types';
import { VisualSaveTipsModal } from '../../selection/dialogs/VisualSaveTipsModal';
import { useVisitStore } from '../../store';
import { Chips, toggleId } from '../components/Chips';
import { SaveTitle } from '../components/SaveTitle';
import { skuStyles } from '../components/skuStyles';
import { useLeave } from '../components/useLeave';
import { launchParam, trackSave } from '../tracking';
import { CraftPanel } from './CraftPanel';
import { HardSelectionItemAction as Action } from './HardSelectionItemAction';
import { HardSkuRow } from './HardSkuRow';
import {
  choiceKey,
  chosenChild,
  getWholehardItemSelected,
  type HardSelectionItemParams,
  isMustSelectChildHart,
  isSameSku,
  openedChoice,
} from './hardChoice';
import { redrawBeforeSave } from './redraw';
import { useHardItemPage } from './useHardItemPage';

function replacementsWith(sku: HardSku, params: HardSelectionItemParams) {
  const record = { ...params.hardSelectionItem, supportDrawCategory: true, hardItemSelected: sku };
  const records = new Map(params.spaceHardReplaceMap).set(String(params.superKey), record);
  return replacementsOf(params.spaceSelectionInfo, params.spaceSoftReplaceMap, records);
}

function DecorateHardSelectionItemPage(props: ScreenProps<HardSelectionItemParams>) {
  const { navigation } = props;
  const [params] = useState(() => paramsOf(props));
  const { page, loading, load } = useHardItemPage(params);
  const { scope, leave, back } = useLeave(navigation);
  const { decorateModel: model } = useVisitStore().dispatch;
  const {
    hardItemSelected: chosen,
    relationCategoryList,
    relationCategoryListSelectList: categoryIds,
  } = page.state;
  const [isAsking, setIsAsking] = useState(false);
  const tips = useRef<VisualSaveTipsModal>(null);
  const lacksChild = isMustSelectChildHart(chosen) && !chosenChild(chosen);

  const handBack = (sku: HardSku) =>
    leave(() => {
      trackSave(sku.hardSelectionId, sku);
      callParam(params.hardSelectionChangeCallBack, {
        ...getWholehardItemSelected(sku),
        superKey: params.superKey,
      });
    });

  function save() {
    const space = params.spaceSelectionInfo;
    if (typeof params.hardSelectionChangeCallBack !== 'function') return;
    if (!chosen) Toast.info('请选择您需要的商品再保存');
    else if (lacksChild) Toast.info('请选择您需要的子商品再保存');
    else if (params.supportDrawCategory && space) {
      const onDone = () => handBack({ ...chosen, supportDrawCategory: true });
      const onDelayed = () => tips.current?.show('', chosen.hardSelectionName, true, onDone);
      redrawBeforeSave(scope, { model, space, ...replacementsWith(chosen, params), onDone, onDelayed });
    } else handBack(chosen);
  }

  const isChanged = choiceKey(chosen) !== choiceKey(openedChoice(params.hardItemSelected));
  const backPressed = () => (chosen && (lacksChild || isChanged) ? setIsAsking(true) : back());
  useBackAction(navigation, backPressed);
  const answer = (title: string, action?: () => void) => ({
    title,
    onPress() {
      setIsAsking(false);
      action?.();
    },
  });

  const selectBannerItem = (id: Id) =>
    page.setState({ relationCategoryListSelectList: toggleId(categoryIds, id) }, page.loadData);
  const openSku = ({ hardSelectionId: skuId, hardSelectionName: skuName }: HardSku) =>
    navigation.navigate('HardSkuDetailPage', { skuId, skuName });
  const chips = relationCategoryList.map(({ categoryId: id, categoryName: name }) => ({ id, name }));

  return (
    <View style={skuStyles.page}>
      <SaveTitle title={params.hardItemName} onBack={backPressed} onSave={save} />
      {page.state.showLoading ? (
        <PageLoading ref={loading} refreshListener={load} />
      ) : (
        <>
          {params.supportFiltrate ? (
            <Chips chips={chips} chosen={categoryIds} onPress={selectBannerItem} />
          ) : null}
          <FlatList
            data={page.state.hardItemSelectionList}
            renderRow={(sku) => (
              <HardSkuRow
                sku={sku}
                mode={params}
                isChosen={isSameSku(sku, chosen)}
                onPick={(picked) => Action.onHardItemSelectionSelected(page, picked)}
                onPickChild={(child) => Action.onHardChildItemSelectionSelected(page, child)}
                onOpen={openSku}
              />
            )}
          />
        </>
      )}
      <CraftPanel page={page} itemName={params.hardItemName} />
      <BottomButtonsAlert
        visible={isAsking}
        close={() => setIsAsking(false)}
        contain={lacksChild ? '你还未选择子商品，若直接返回将不会保存此次操作？' : '是否保存刚刚所做的修改？'}
        bottom={
          lacksChild
            ? [answer('继续选择'), answer('不选了，直接返回', back)]
            : [answer('保存', () => chosen && handBack(chosen)), answer('不保存', back)]
        }
      />
      <VisualSaveTipsModal ref={tips} />
    </View>
  );
}

export default Page({
  name: '商品选配列表页',
  value: (props: ScreenProps<Params>) => ({
    cat_id: launchParam(props, 'lastCategoryId') ?? '',
    cat_name: launchParam(props, 'hardItemName') ?? '',
  }),
})(DecorateHardSelectionItemPage);
