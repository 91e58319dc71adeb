/*
 * Lets the user exchange the switch combination of a slot for another. The rows are loaded by the
 * current group and the space, picking one only changes the local `selection`, and nothing leaves
 * the page until `save` hands that selection to the callback from the route params. `useEditor`
 * watches whether the selection differs from the starting one, and the title and SavePrompt share
 * the same `save`.
 */
import { FlatList } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, Text, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { ask, type Id, sameId } from '@/services';
import type { HardItem } from '../../decorate/types';
import { DecorateImages } from '../../res/DecorateImages';
import { ChoiceRow, DefaultBadge, PriceLine } from '../../sku/components/ChoiceRow';
import { SaveTitle } from '../../sku/components/SaveTitle';
import { skuStyles } from '../../sku/components/skuStyles';
import { priceText } from '../priceText';
import type { SwitchCombination } from '../types';
import { SavePrompt, useEditor } from '../useEditor';
import { querySwitchList } from './switchApi';

export interface CombinationSwitchListParams {
  superKey?: string;
  spaceId?: Id;
  hardSelectionItem?: HardItem;
  /** The slot's replacement record, if it has one. */
  hardPackageReplaceMap?: HardItem | null;
  hardPackageReplaceMapCallBack?(combination: SwitchCombination): void;
}

interface CombinationRowProps {
  combination: SwitchCombination;
  isChosen: boolean;
  onPick(): void;
  onOpen(): void;
}

/**
 * `row` gathers `isChosen`, `onPick` and `onOpen` and goes to ChoiceRow as it is. Whether the text
 * is expanded is kept per row, so opening one leaves the others as they are.
 */
function CombinationRow({ combination, ...row }: CombinationRowProps) {
  const [isShowMore, setIsShowMore] = useState(false);
  const contents = combination.skuGroupModel ?? '';
  // The arrow depends on the length of the text, not on a measured height: 31 characters bring it,
  // 30 do not.
  const footer = (
    <PriceLine price={priceText(combination.priceDiff, '')}>
      {combination.isDefault ? <DefaultBadge /> : null}
      <View style={skuStyles.fill} />
      {contents.length > 30 ? (
        <Press
          aria-label={isShowMore ? '收起' : '展开'}
          hitSlop={PreDimens.p20}
          onPress={() => setIsShowMore(!isShowMore)}
        >
          <Image
            source={isShowMore ? DecorateImages.ic_arrow_small_up : DecorateImages.ic_arrow_small_down}
            style={skuStyles.arrow}
          />
        </Press>
      ) : null}
    </PriceLine>
  );
  return (
    <ChoiceRow {...row} name={combination.groupName} picture={combination.headImage} footer={footer}>
      {contents ? (
        <Text numberOfLines={isShowMore ? undefined : 2} style={skuStyles.note}>{`包含:${contents}`}</Text>
      ) : null}
    </ChoiceRow>
  );
}

export default function CombinationSwitchList(props: ScreenProps<CombinationSwitchListParams>) {
  const { navigation } = props;
  // The params are read once, on the first render, so a later change of the route params alters
  // neither the starting combination nor the callback.
  const [params] = useState(() => paramsOf(props));
  const { spaceId, superKey } = params;
  // A slot that was replaced before starts from its replacement, any other from its default. With
  // neither, `current` is undefined and the list is asked for by space alone.
  const current =
    params.hardPackageReplaceMap?.skuGroupVoSelected ?? params.hardSelectionItem?.skuGroupVoDefault;
  const skuGroupId = current?.skuGroupId;
  const combinations = useLoad(() => ask(querySwitchList, { skuGroupId, spaceId }), [skuGroupId, spaceId]);

  // Holds the whole record and not just its id, because `save` passes all its fields on.
  const [selection, setSelection] = useState<SwitchCombination>(current ?? {});
  // Only a different group counts as a change: with group 5 in the slot, picking 8 makes
  // `isChanged` true, and picking 5 again makes it false, so that going back asks nothing.
  const editor = useEditor(navigation, {
    isChanged: !sameId(selection.skuGroupId ?? '', skuGroupId ?? ''),
    backKeyAsks: true,
  });
  // `superKey` is written after the spread, so the key this page was opened with replaces one that
  // the chosen row may carry. The copy leaves the row's own record untouched.
  const save = () =>
    editor.leave(() => callParam(params.hardPackageReplaceMapCallBack, { ...selection, superKey }));

  return (
    <View style={skuStyles.page}>
      <SaveTitle title="开关插座" onBack={editor.askToLeave} onSave={save} />
      <LoadView {...combinations}>
        {(data) => (
          <FlatList
            data={data}
            renderRow={(combination) => (
              <CombinationRow
                combination={combination}
                isChosen={sameId(combination.skuGroupId, selection.skuGroupId)}
                onPick={() => setSelection(combination)}
                onOpen={() =>
                  navigation.navigate('CombinationSwitchDetail', { skuGroupId: combination.skuGroupId })
                }
              />
            )}
          />
        )}
      </LoadView>
      <SavePrompt editor={editor} onSave={save} contain="是否保存刚刚所做的修改" maskClosable={false} />
    </View>
  );
}
