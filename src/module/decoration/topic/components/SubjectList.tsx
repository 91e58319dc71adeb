import '../specialSubjectModel';
import { Dimens, Router } from 'dovra-design';
import { List } from 'dovra-design/core';
import { type Navigation, PreColors, PreStyles } from 'pre_box';
import { useCallback } from 'react';
import { Image, StyleSheet, Text, View, type ViewToken } from 'react-native';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { DebouncedTouchable } from '@/component/press';
import type { Id } from '@/services';
import { jsonRouteLink } from '@/services/link/routeLink';
import { useStore, useVisitStore } from '../../store';
import { ARTICLE_SUBJECT, type SubjectArticle, type SubjectCase } from '../SpecialSubjectApi';
import { SpecialSubjectImages } from '../SpecialSubjectImages';
import { isNeedCloseVideo, type SubjectRow } from '../specialSubjectModel';
import { SpecialSubjectHeader } from './SpecialSubjectHeader';
import { SubjectArticleItem } from './SubjectArticleItem';
import { SubjectDnaItem } from './SubjectDnaItem';

interface SubjectListProps {
  navigation: Pick<Navigation, 'navigate'>;
  orderId?: Id;
  customerHouseId?: Id;
}

const viewabilityConfig = {
  viewAreaCoveragePercentThreshold: 40,
  minimumViewTime: 300,
};

export function SubjectList({ navigation, orderId, customerHouseId }: SubjectListProps) {
  const { data, type, tagItems, dataList, videoPlayedIndex } = useStore((root) => root.specialSubjectModel);
  const visit = useVisitStore();
  // A list accepts no other callback later.
  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken[] }) => {
      const { videoIsPlayed, videoPlayedIndex: index } = visit.getState().specialSubjectModel;
      // The row isn't among the changed ones if it was scrolled away before it counted as seen.
      const isViewable = viewableItems.some((item) => item.index === index);
      if (isNeedCloseVideo(videoIsPlayed, [{ index, isViewable }], index))
        visit.dispatch.specialSubjectModel.videoDidEndPlay();
    },
    [visit],
  );

  const openArticle = ({ articleId }: SubjectArticle) =>
    Router.push(
      jsonRouteLink('life', 'EssayDetailPage', {
        articleId,
        transition: 'forVertical',
        orderId,
        customerHouseId,
        openFrom: '内容专题页',
      }),
    );

  const renderRow = (row: SubjectRow, index: number) =>
    type === ARTICLE_SUBJECT ? (
      <SubjectArticleItem article={row as SubjectArticle} onPress={openArticle} />
    ) : (
      <SubjectDnaItem
        item={row as SubjectCase}
        videoNeedPlay={index === videoPlayedIndex}
        {...{ index, navigation, orderId }}
      />
    );

  const footer = (
    <View style={[PreStyles.center, styles.footer]}>
      <DebouncedTouchable
        onPress={() => AppUtils.redirectPage(navigation, 'DnaListPage', { orderId: orderId ?? '' })}
        style={[PreStyles.rowCenter, styles.more]}
      >
        <Text style={PreStyles.tvOrange28}>查看更多优秀设计案例</Text>
        <Image source={SpecialSubjectImages.left} style={styles.arrow} />
      </DebouncedTouchable>
    </View>
  );

  return (
    <List
      data={dataList}
      keyExtractor={(_, index) => String(index)}
      {...{ renderRow, viewabilityConfig, onViewableItemsChanged }}
      ListHeaderComponent={<SpecialSubjectHeader subject={data ?? {}} tagItems={tagItems} />}
      ListFooterComponent={footer}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: PreColors.gray_five },
  footer: { height: Dimens.p240, borderTopWidth: Dimens.p20, borderTopColor: PreColors.white },
  more: { padding: Dimens.p20, gap: Dimens.p12 },
  arrow: { width: Dimens.p14, height: Dimens.p28 },
});
