/*
 * Runs the replacement page: it loads the filter conditions, shows the candidate list, keeps the
 * current choice and hands it back to the opener on save. Conditions must arrive before the list
 * is rendered, because the list's first query is built from them. Bed and mattress are checked
 * against each other on the way out: a mattress that does not suit the bed blocks saving, while a
 * bed that does not suit the mattress only asks for confirmation.
 */
import { AlertModal } from 'dovra-design';
import type { Params, ScreenProps } from 'pre_box';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { useBackPressed } from '@/component/useBackPressed';
import { sameId } from '@/services';
import { ItemKind } from '../../decorate/DecorateConst';
import { bedToMattressCompare } from '../../decorate/draft/bedFit';
import { SaveTitle } from '../components/SaveTitle';
import { skuStyles } from '../components/skuStyles';
import { useLeave } from '../components/useLeave';
import { bedReminder, mattressWarning } from '../skuFit';
import { categoryAttributes, launchParam } from '../tracking';
import type { ReplaceCandidate } from '../types';
import { CandidateList } from './CandidateList';
import { type MoreSoftSelectParams, MoreSoftSelectService } from './MoreSoftSelectService';
import { GiftTips, NoticeBar } from './notices';

/**
 * Shared by both page wrappers, so lamp and general pages report the same attributes, taken from
 * the `softItemDefault` they were launched with.
 */
export const catalogueAttributes = (props: ScreenProps<Params>) =>
  categoryAttributes(launchParam(props, 'softItemDefault'));

interface CataloguePageProps extends ScreenProps<MoreSoftSelectParams> {
  isLamp?: boolean;
  onTitle?(title: string): void;
}

/** All SKUs that can replace a piece of furniture, a mattress or a lamp. */
export function CataloguePage({ isLamp = false, onTitle, ...props }: CataloguePageProps) {
  const { navigation } = props;
  // Read once, on the first render. The object then stays the same, which keeps the list's effect
  // and the memoised rows from reacting to renders of this page.
  const [params] = useState(() => paramsOf(props));
  const { itemType, bed, softItemSelected: held } = params;
  const { leave, back } = useLeave(navigation);
  useBackPressed(navigation, back);
  const catalogue = useLoad(() => MoreSoftSelectService.queryConditionByLastCategoryId(params), [], {
    failure: () => ({ status: 'network_error' }),
  });
  // Otherwise the current choice is one of the opener's list, which this page leaves out.
  const [selectGoods, setSelectGoods] = useState(params.directTo || held?.isCustomSku ? held : null);
  const [showMattressWarning, setShowMattressWarning] = useState(false);

  // A lamp page has a fixed title. Others show the general one until the conditions bring their
  // own.
  const title = isLamp ? '灯具选择' : (catalogue.data?.title ?? '更多选配');
  useEffect(() => onTitle?.(title), [onTitle, title]);

  // Toggling the chosen SKU clears the choice, and any other SKU replaces it. The updater form
  // reads the old choice itself, so the callback needs no dependencies and stays the same for the
  // memoised rows.
  const toggle = useCallback(
    (sku: ReplaceCandidate) => setSelectGoods((old) => (sameId(old?.skuId, sku.skuId) ? null : sku)),
    [],
  );
  const { navigate } = navigation;
  // Depends on `navigate` alone, so a render of the page does not change the callback given to the
  // rows.
  const open = useCallback(
    ({ skuId, furnitureType, furnitureName: skuName }: ReplaceCandidate) =>
      navigate('SoftSkuDetailPage', { skuId, furnitureType, skuName }),
    [navigate],
  );

  // Worked out again on each render from the current choice. It drives both the disabled save
  // button and the notice bar.
  const misfitsBed = itemType === ItemKind.mattress && !bedToMattressCompare(bed, selectGoods);
  // Also the confirm action of the warning, so it closes that first. Without a choice it does
  // nothing more and the page stays open. `filterData` goes back untouched beside the chosen SKU.
  function handBack() {
    setShowMattressWarning(false);
    if (selectGoods) leave(() => callParam(params.selectCallBack, selectGoods, params.filterData));
  }
  // Here the chosen item is the bed, so the arguments are the other way round: bed first, mattress
  // second, as in the check above.
  const save = () =>
    itemType === ItemKind.bed && !bedToMattressCompare(selectGoods, params.mattress)
      ? setShowMattressWarning(true)
      : handBack();

  return (
    <View style={skuStyles.page}>
      <SaveTitle title={title} onBack={back} onSave={save} isSaveDisabled={misfitsBed} />
      {isLamp && params.freeAble === 1 ? (
        <GiftTips spaceName={params.spaceSelectionInfo?.spaceMarkName} />
      ) : null}
      {misfitsBed && bed?.suggestMattressWidth ? <NoticeBar text={mattressWarning(bed)} /> : null}
      <LoadView {...catalogue}>
        {(data) => (
          <CandidateList
            params={params}
            catalogue={data}
            isLamp={isLamp}
            chosen={selectGoods}
            onToggle={toggle}
            onOpen={open}
          />
        )}
      </LoadView>
      <AlertModal
        visible={showMattressWarning}
        title="确定替换？"
        contain={bedReminder(selectGoods)}
        bottom={[{ title: '我知道了', onPress: handBack }]}
        close={() => setShowMattressWarning(false)}
      />
    </View>
  );
}
