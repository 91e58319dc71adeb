import '../../submitDesign/models';
import '../specialSubjectModel';
import { Dimens } from 'dovra-design';
import { type Navigation, PreStyles } from 'pre_box';
import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { DebouncedTouchable } from '@/component/press';
import { type Id, UrlDispatcher } from '@/services';
import { EventFunc } from '@/services/tracking';
import { CaseMedia } from '../../designCase/components/CaseMedia';
import { openCaseTour } from '../../designCase/components/openCaseTour';
import { useVisitStore } from '../../store';
import type { SubjectCase } from '../SpecialSubjectApi';
import { SpecialSubjectImages } from '../SpecialSubjectImages';
import { subjectStyles } from './subjectStyles';

interface SubjectDnaItemProps {
  item: SubjectCase;
  index: number;
  videoNeedPlay: boolean;
  navigation: Pick<Navigation, 'navigate'>;
  orderId?: Id;
}

const trackVideo = EventFunc({ name: '查看DNA视频', id: 'action_dna_special_subject_scan_video' });

export const SubjectDnaItem = memo(function SubjectDnaItem({
  item,
  index,
  videoNeedPlay,
  navigation,
  orderId,
}: SubjectDnaItemProps) {
  const { productId: dnaId, userCollect } = item;
  const { specialSubjectModel: model, dnaDetailModel: atlas } = useVisitStore().dispatch;

  function play() {
    model.videoDidPlay({ index });
    trackVideo({ ee_title: 'D', dnaId });
  }

  function openAtlas(defaultIndex: number) {
    model.videoDidEndPlay();
    atlas.setState({ dnaId, defaultIndex, hiddenBottom: true });
    AppUtils.redirectPage(navigation, 'DnaDetailImagePage', { openFrom: '内容专题页' });
  }

  function openDetail() {
    // The host's page covers the video without pausing it.
    model.videoDidEndPlay();
    UrlDispatcher.push(
      `native://decoration/dnaDetail?dnaId=${dnaId}&orderId=${orderId}&index=${index}&openFrom=DNA专题页`,
    );
  }

  return (
    <View style={subjectStyles.row}>
      <CaseMedia
        item={item}
        videoNeedPlay={videoNeedPlay}
        headHeight={Dimens.p400}
        onPlay={play}
        onVideoFinish={() => model.videoDidEndPlay()}
        onOpenAtlas={openAtlas}
        onOpenTour={() => openCaseTour(item)}
      />
      <View>
        <DebouncedTouchable onPress={openDetail}>
          <Text numberOfLines={2} style={[subjectStyles.title, styles.name]}>
            {item.name}
          </Text>
          <Text numberOfLines={2} style={subjectStyles.text}>
            {item.praise}
          </Text>
        </DebouncedTouchable>
        <View style={[PreStyles.rowCenter, styles.counters]}>
          <DebouncedTouchable
            aria-label={userCollect ? '取消收藏' : '收藏'}
            onPress={() => (userCollect ? model.cancelCollect({ dnaId }) : model.collect({ dnaId }))}
            style={[PreStyles.rowCenter, styles.heart]}
          >
            <Image
              source={userCollect ? SpecialSubjectImages.collected : SpecialSubjectImages.unCollected}
              style={subjectStyles.icon}
            />
            <Text style={PreStyles.tvGray24}>{item.collectNum ?? 0}</Text>
          </DebouncedTouchable>
          <View style={[PreStyles.rowCenter, styles.views]}>
            <Image source={SpecialSubjectImages.black_browse} style={subjectStyles.icon} />
            <Text style={PreStyles.tvGray24}>{item.visitNum ?? 0}</Text>
          </View>
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  name: { maxWidth: Dimens.fill_width - Dimens.p340 },
  counters: { position: 'absolute', right: 0, pointerEvents: 'box-none' },
  heart: { height: Dimens.p84, paddingHorizontal: Dimens.p24 },
  views: { pointerEvents: 'none' },
});
