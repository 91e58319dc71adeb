/*
 * Opens the compare dialog for a pressed row of soft or hard products and picks the kind of detail
 * for each draft's page. The page index selects the draft's entry, whose own flag, or else the
 * pressed row's kind, decides which detail component is rendered. Both dialogs go through
 * `SkuModal`, which makes every page scroll vertically by itself.
 */
import { type Navigation, PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BomFlag } from '../../../checklist/types';
import type { CompareHardEntry, CompareSoftEntry, CompareSpacePicture } from '../types';
import { CompareModal, type ModalFrameProps } from './CompareModal';
import {
  DraftContrastCabinetDetail,
  DraftContrastHardSkuDetail,
  DraftContrastSwitchGroupDetail,
} from './hardDetails';
import { NoItem } from './parts';
import { DraftContrastGroupDetail, DraftContrastSoftSkuDetail } from './softDetails';

// A draft may fill a row with another kind of item than the pressed one, so an entry's own `bomFlag` comes first.

const SkuModal = ({
  renderDetail,
  ...frame
}: ModalFrameProps & { renderDetail(index: number): ReactNode }) => (
  <CompareModal
    {...frame}
    renderPage={(index) => (
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {renderDetail(index)}
      </ScrollView>
    )}
  />
);

interface SoftSkuModalProps extends ModalFrameProps {
  /**
   * Has to hold an entry for each draft, at the draft's position, because the entry is
   * destructured without a check. An entry without `skuId` stands for a draft with nothing in this
   * row.
   */
  softResponseClassList: CompareSoftEntry[];
  isBom: number;
}

export function DraftContrastSoftSkuModal({ softResponseClassList, isBom, ...frame }: SoftSkuModalProps) {
  function renderDetail(index: number) {
    const { skuId, furnitureType, bomFlag } = softResponseClassList[index];
    if (!skuId) return <NoItem />;
    // A soft cabinet has no group detail of its own.
    const isGroup = bomFlag === BomFlag.cabinet ? isBom : (bomFlag ?? isBom);
    // A `bomFlag` of 0 survives the `??`, so that entry opens as a single product even where the
    // row's `isBom` is 1. Only a missing flag falls back to `isBom`.
    if (isGroup) return <DraftContrastGroupDetail groupId={skuId} />;
    return <DraftContrastSoftSkuDetail skuId={skuId} furnitureType={furnitureType} />;
  }
  return <SkuModal {...frame} renderDetail={renderDetail} />;
}

interface HardSkuModalProps extends ModalFrameProps {
  hardItemClassList: CompareHardEntry[];
  isCabinet: boolean;
  spaceImageList: CompareSpacePicture[];
  navigation: Pick<Navigation, 'navigate'>;
}

export function DraftContrastHardSkuModal(props: HardSkuModalProps) {
  const { hardItemClassList, isCabinet, spaceImageList, navigation, ...frame } = props;
  function renderDetail(index: number) {
    const { hardSelectionId, bomFlag, guiBomList } = hardItemClassList[index];
    // The entry's flag counts only along with a selection. With no selection in a cabinet row,
    // `isCabinet` decides, and the page shows the cabinet detail, not the empty box.
    const hasOwnKind = hardSelectionId && typeof bomFlag === 'number';
    if (hasOwnKind ? bomFlag === BomFlag.cabinet : isCabinet) {
      return (
        <DraftContrastCabinetDetail queryList={guiBomList} headerImage={spaceImageList[0]?.spaceImage} />
      );
    }
    // Has to follow the cabinet branch, which works from `guiBomList` and needs no selection id.
    if (!hardSelectionId) return <NoItem />;
    if (bomFlag === BomFlag.switches) {
      return <DraftContrastSwitchGroupDetail skuGroupId={hardSelectionId} navigation={navigation} />;
    }
    return <DraftContrastHardSkuDetail skuId={hardSelectionId} />;
  }
  return <SkuModal {...frame} renderDetail={renderDetail} />;
}

const styles = StyleSheet.create({ content: { paddingBottom: PreDimens.p120 } });
