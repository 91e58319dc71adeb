/*
 * Lets the user pick one ceiling group from a list and returns it to the page that opened this
 * one. The pick lives in selectGoods alone: the service supplies the list but is not told of the
 * choice, which goes back through the callback in the params. The title's save button and the
 * prompt on leaving share one save function.
 */
import { FlatList } from 'dovra-design';
import { PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { FunNativeUtils, type Id, sameId } from '@/services';
import { Page } from '@/services/tracking';
import type { Group } from '../../decorate/types';
import { ChoiceRow, PriceLine } from '../../sku/components/ChoiceRow';
import { SaveTitle } from '../../sku/components/SaveTitle';
import { skuStyles } from '../../sku/components/skuStyles';
import { CustomGoodsAction } from '../CustomGoodsAction';
import { priceText } from '../priceText';
import type { HardSkuListItem } from '../types';
import { SavePrompt, useEditor } from '../useEditor';

export interface CustomCeilingParams {
  defaultGroupId?: Id;
  /**
   * Sent with the list query; the row marked at first follows hardItemSelected instead.
   */
  selectedGroupId?: Id;
  furnitureType?: number;
  spaceId?: Id;
  defaultHardItem?: Group | null;
  hardItemSelected?: Group | null;
  /**
   * Gets the picked group as the list delivered it, and is called only when the pick differs from
   * hardItemSelected.
   */
  hardSelectionChangeCallBack?(group: Group): void;
}

function CustomCeilingPage(props: ScreenProps<CustomCeilingParams>) {
  const { navigation } = props;
  const [params] = useState(() => paramsOf(props));
  const { defaultGroupId, selectedGroupId, furnitureType, spaceId, hardItemSelected } = params;
  useEffect(() => void FunNativeUtils.sendTracker('/定制吊顶选择页'), []);
  // Asks for a single page of up to 9999 rows, as nothing here requests a second one.
  const groups = useLoad(() =>
    CustomGoodsAction.queryHardSkuList({
      bomParam: { defaultGroupId, selectedGroupId, furnitureType },
      pageNo: 1,
      pageSize: 9999,
      spaceId,
    }),
  );
  // Starts as an empty object when nothing was selected before, so groupId can be read without a
  // null check.
  const [selectGoods, setSelectGoods] = useState(hardItemSelected ?? {});
  // Compares ids rather than objects, so picking the row of the group already selected is no
  // change, although the list delivers a different object for it.
  const isChanged = !sameId(selectGoods.groupId ?? '', hardItemSelected?.groupId ?? '');
  const editor = useEditor(navigation, { isChanged });
  // Leaves the page in either case. With group A selected before, picking B reports B, while
  // picking B and then A again leaves without a callback.
  const save = () =>
    editor.leave(() => isChanged && callParam(params.hardSelectionChangeCallBack, selectGoods));

  // An item without a bomGroup yields no row. Picking and opening are separate: onPick changes the
  // selection, while onOpen shows the group's detail and leaves the selection as it is. The
  // default mark follows defaultHardItem and the chosen mark selectGoods, so one row can carry
  // both.
  const renderRow = ({ bomGroup: group }: HardSkuListItem) =>
    group && (
      <ChoiceRow
        name={group.groupName}
        picture={group.groupImage}
        fillsPicture
        isChosen={sameId(group.groupId, selectGoods.groupId)}
        onPick={() => setSelectGoods(group)}
        onOpen={() => navigation.navigate('CurtainSkuDetailPage', { groupId: group.groupId, type: 1 })}
      >
        <PriceLine
          isDefault={sameId(group.groupId, params.defaultHardItem?.groupId)}
          price={priceText(group.priceDiff, '0元')}
        />
      </ChoiceRow>
    );

  return (
    <View style={skuStyles.page}>
      <SaveTitle title="吊顶" onBack={editor.askToLeave} onSave={save} />
      <LoadView {...groups}>
        {(data) => (
          <FlatList
            data={data}
            renderRow={renderRow}
            onRefresh={groups.refresh}
            noRefresh={!groups.isRefreshing}
            ListHeaderComponent={<View style={PreStyles.paddingTop} />}
          />
        )}
      </LoadView>
      <SavePrompt editor={editor} onSave={save} />
    </View>
  );
}

export default Page({ name: '定制吊顶选择页' })(CustomCeilingPage);
