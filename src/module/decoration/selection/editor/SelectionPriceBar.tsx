/*
 * Shows the running total beside the undo and save buttons. The total comes from the store; the
 * actions and the open state of the detail sheet belong to the `editor` object, so the bar and the
 * sheet stay in step.
 */
import '../../decorate/models';
import { Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { StyleSheet, Text } from 'react-native';
import { amount } from '@/component/common/money/amount';
import { DecorateImages } from '../../res/DecorateImages';
import { select, useStore } from '../../store';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';
import { useEditor } from '../editorStore';
import { BarButton, DetailLink, PriceBarFrame } from '../PriceBarFrame';
import { checkDownSoftHardProd } from './judgements';
import { pageEvent, type SelectionEditor } from './useSelectionEditor';

export function SelectionPriceBar({ editor }: { editor: SelectionEditor }) {
  const total = useStore(select.decorateModel.runningTotal);
  // `saveSelectionDraftFunc` makes the same judgement on a changed draft: with a product off the
  // shelf it doesn't ask to save. The selector gives a boolean, so edits that leave the answer as
  // it was cause no render through it.
  const spaceSkuDown = useEditor(checkDownSoftHardProd);

  const isOpen = editor.isSelectionDetailShown;
  // Reports the event on closing as well as on opening.
  const toggle = () => {
    editor.setIsSelectionDetailShown(!isOpen);
    pageEvent('查看选配明细', 'action_decoration_selection_detail');
  };
  return (
    <PriceBarFrame>
      <Press aria-expanded={isOpen} onPress={toggle} style={styles.total}>
        <Text numberOfLines={1} style={Texts.txtColorOrange1Size16Bold}>
          {amount(total, { grouped: true, unit: '元' })}
        </Text>
        <DetailLink
          title="选配明细"
          arrow={isOpen ? DecorateImages.ic_arrow_small_down : DecorateImages.ic_decorate_detail_tips}
        />
      </Press>
      <BarButton title="撤销操作" look="secondary" onPress={editor.undoAction} />
      <BarButton
        title="保存选配"
        look={spaceSkuDown ? 'greyed' : 'primary'}
        onPress={editor.saveSelectionDraftFunc}
      />
    </PriceBarFrame>
  );
}

const styles = StyleSheet.create({
  total: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: PreDimens.p4,
    paddingLeft: PreDimens.p30,
    paddingRight: PreDimens.p12,
  },
});
