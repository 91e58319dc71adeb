import { RefreshListView } from 'dovra-design';
import { PreDimens, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { listProps } from '@/component/list/listProps';
import { usePagedList } from '@/component/list/usePagedList';
import { LoadView } from '@/component/load';
import { paramsOf } from '@/component/page/paramsOf';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { FunNativeUtils, failText, type Id, ServiceError } from '@/services';
import { LifeArticleRow } from '@/shared/life/articleCards';
import { type HouseIds, LifeService } from '@/shared/life/LifeService';
import { lifeStyles } from '@/shared/life/lifeStyles';
import { Photo } from '@/shared/life/Photo';
import type { LifeArticleItem } from '@/shared/life/records';

export default function LifeWayPage(props: ScreenProps<HouseIds & { id: Id; categoryName?: string }>) {
  const { id, categoryName = '', orderId, customerHouseId } = paramsOf(props);
  const back = useBack(props, { to: 'pop' });
  const [picture, setPicture] = useState<string>();
  const list = usePagedList(
    async (page) => {
      const response = await LifeService.queryCategoryInfoList.send({ page, limit: 10, categoryId: id });
      if (response.code !== 1) throw new ServiceError(response, failText(response));
      setPicture(response.categoryImgUrl);
      return { rows: response.obj, totalPage: response.totalPage };
    },
    [id],
    { endsBy: 'totalPage' },
  );
  const open = ({ articleId, videoUrl, title }: LifeArticleItem): void => {
    if (videoUrl) {
      FunNativeUtils.redirectVideoPage(JSON.stringify({ videoUrl, videoTitle: title }));
      return;
    }
    FunNativeUtils.hideTabBar(true);
    props.navigation.navigate('EssayDetailPage', {
      articleId: articleId ?? '',
      articleType: `${categoryName}详情`,
      orderId,
      customerHouseId,
    });
  };
  return (
    <View style={lifeStyles.page}>
      <Title title={categoryName} onLeftClick={back} />
      <LoadView {...list}>
        {() => (
          <RefreshListView
            {...listProps(list)}
            ListHeaderComponent={<Photo uri={picture} style={styles.header} />}
            renderItem={({ item }) => <LifeArticleRow data={item} action={() => open(item)} />}
          />
        )}
      </LoadView>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { width: PreDimens.fill_width, height: PreDimens.p320, marginBottom: 20 },
});
