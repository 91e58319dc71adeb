/*
 * Shows one picture per draft in the compare dialog, either the drafts' floor plans or their
 * designs of one space. An empty picture list selects the floor plans, and that choice also picks
 * the text for a page without a picture.
 */
import { PreTouchView } from 'pre_box';
import { StyleSheet, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { showPictures, uncaptioned } from '../../../sku/showPictures';
import { compareStyles } from '../../compareStyles';
import type { CompareSpacePicture } from '../types';
import { CompareModal, type ModalFrameProps } from './CompareModal';
import { contentWidth, EmptyBox, SwipeHint } from './parts';

interface DesignImageModalProps extends ModalFrameProps {
  /** Empty for the drafts' floor plans. */
  spaceImageList: CompareSpacePicture[];
}

export function DraftContrastDesignImageModal({ spaceImageList, ...frame }: DesignImageModalProps) {
  const isPlan = spaceImageList.length === 0;
  function renderPage(index: number) {
    // The space list may be shorter than the draft list: with one picture and two drafts, the
    // second page reads undefined and shows the empty box. A floor plan comes from the draft
    // itself, which exists for each page.
    const uri = isPlan ? frame.draftSimpleInfoList[index].designUrl : spaceImageList[index]?.spaceImage;
    return (
      <View style={[compareStyles.fill, compareStyles.centered]}>
        {uri ? (
          <PreTouchView aria-label="查看大图" onPress={() => showPictures([uri], { entry: uncaptioned })}>
            <ImageView uri={uri} resizeMode="contain" style={[styles.square, styles.clear]} />
          </PreTouchView>
        ) : (
          <EmptyBox text={isPlan ? '该方案暂无平面设计图' : '该方案无此空间设计'} style={styles.square} />
        )}
      </View>
    );
  }
  return <CompareModal {...frame} renderPage={renderPage} footer={<SwipeHint />} />;
}

const styles = StyleSheet.create({
  square: { width: contentWidth, height: contentWidth },
  clear: { backgroundColor: 'transparent' },
});
