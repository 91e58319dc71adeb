/*
 * Lets the user customise cabinets type by type and save them together. The loaded list is the
 * baseline; the property sheet returns an edited list that takes its place on show, and nothing is
 * sent until the button at the foot saves the whole list. The service's answer then goes to the
 * callback from the params as the page is left. With unsaved changes, leaving can bring up a
 * question first.
 */
import { Modal } from 'dovra-design';
import { PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { useEffect, useState } from 'react';
import { LayoutAnimation, ScrollView, StyleSheet, Text, View } from 'react-native';
import { callParam } from '@/component/common/utils/callParam';
import { LoadView, useLoad } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { FunNativeUtils, type Id } from '@/services';
import { Page } from '@/services/tracking';
import { SkuPicture } from '../../sku/components/ChoiceRow';
import { FootButton } from '../../sku/components/sheetParts';
import { skuStyles } from '../../sku/components/skuStyles';
import { CustomGoodsAction } from '../CustomGoodsAction';
import type { CabinetQueryItem, CabinetSaveResult, CabinetTypeData } from '../types';
import { useEditor } from '../useEditor';
import { CabinetCategoryCard } from './CabinetCategoryCard';
import { CabinetPropertySheet } from './CabinetPropertySheet';
import { CabinetSelectionHelper } from './CabinetSelectionHelper';

export interface CustomAmbryParams {
  title?: string;
  headerImage?: string;
  queryList?: CabinetQueryItem[];
  secondCategoryId?: Id;
  /**
   * Receives the service's answer to the save, not the edited list.
   */
  hardSelectionChangeCallBack?(result: CabinetSaveResult): void;
}

function CustomAmbryPage(props: ScreenProps<CustomAmbryParams>) {
  const [params] = useState(() => paramsOf(props));
  const { queryList, secondCategoryId } = params;
  // The void drops the tracker's return value, since React would take a returned value for a
  // cleanup function.
  useEffect(() => void FunNativeUtils.sendTracker('/定制页面'), []);
  const loaded = useLoad(() => CustomGoodsAction.queryCabinetPropertyList({ queryList, secondCategoryId }));
  // Empty while loading, so the list on show equals it and no save button appears.
  const dataOriginal = loaded.data?.cabinetDataDtoList ?? [];
  // Undefined until the sheet first saves; until then the loaded list is used directly.
  const [edited, setEdited] = useState<CabinetTypeData[]>();
  // Holds the card and the tab to open, and keeps the sheet mounted while set. It is cleared in
  // onClosed rather than on save, so that the sheet can finish closing, and the next opening
  // starts with a new working copy.
  const [pressed, setPressed] = useState<{ onPressItem: CabinetTypeData; onPressIndex: number }>();
  const data = edited ?? dataOriginal;
  // Compares content, not identity, so an edited list with the same values as the loaded one
  // counts as unchanged, and the save button goes away again.
  const isChanged = !CabinetSelectionHelper.compareDataOrDataOriginal(data, dataOriginal);
  const editor = useEditor(props.navigation, { isChanged, backKeyAsks: true });

  function selectSubmit(next: CabinetTypeData[]) {
    LayoutAnimation.easeInEaseOut();
    // Replaces the whole list, as the sheet hands back the other cabinet types along with the
    // edited one.
    setEdited(next);
  }
  // Reached after a successful save. A failed one shows a toast instead, and the edits stay in
  // state for another try.
  const successBackPress = (result: CabinetSaveResult) =>
    editor.leave(() => callParam(params.hardSelectionChangeCallBack, result));
  const submitAll = () => CustomGoodsAction.batchSaveGroup(editor.scope, data, successBackPress);

  return (
    <View style={skuStyles.page}>
      <Title title={params.title} onLeftClick={editor.askToLeave} noLine />
      <LoadView {...loaded}>
        {({ cabinetTypeNameJoin }) => (
          <ScrollView>
            <SkuPicture uri={params.headerImage} resizeMode="cover" style={styles.head} />
            <Text style={skuStyles.paragraph}>
              您可对<Text style={skuStyles.accent}>{cabinetTypeNameJoin ?? '-'}</Text>
              进行个性定制替换，定制完成后会自动显示差价。
            </Text>
            {data.map((cabinet) => (
              <CabinetCategoryCard
                key={`${cabinet.cabinetTypeName}:${cabinet.defaultGroupId}`}
                cabinet={cabinet}
                toReplace={(onPressIndex) => setPressed({ onPressItem: cabinet, onPressIndex })}
              />
            ))}
            <View style={PreStyles.bottomPadding} />
          </ScrollView>
        )}
      </LoadView>
      {isChanged ? <FootButton onPress={submitAll}>全部定制完成，保存</FootButton> : null}
      {pressed ? (
        <CabinetPropertySheet
          {...pressed}
          data={data}
          selectSubmit={selectSubmit}
          onClosed={() => setPressed(undefined)}
        />
      ) : null}
      <Modal.Alert
        visible={editor.isAsking}
        close={editor.close}
        maskClosable
        contain="若直接返回，将不会保存本次的修改内容"
        bottom={[editor.button('我再想想'), editor.button('直接返回', editor.back)]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { width: PreDimens.fill_width, height: PreDimens.p608, marginBottom: PreDimens.p30 },
});

export default Page({ name: '定制橱柜' })(CustomAmbryPage);
