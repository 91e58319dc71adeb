import { PageContainer } from 'dovra-design';
import { PreDimens } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { PagedState } from '@/component/list/pagedList';
import { looks } from '@/shared/mall/looks';
import { MallImages } from '../MallImages';

export const NoData = () => (
  <View style={[looks.center, styles.area]}>
    <Image source={MallImages.noDataIcon} resizeMode="contain" style={styles.picture} />
    <Text style={looks.note}>暂无数据</Text>
  </View>
);

interface NoRowsProps {
  list: Pick<PagedState<unknown>, 'status' | 'message'>;
  onRetry(): void;
}

/** In place of a list's rows: that there are none, or that they could not be loaded. */
export const NoRows = ({ list: { status, message }, onRetry }: NoRowsProps) =>
  status.endsWith('_error') ? (
    <View style={styles.area}>
      <PageContainer indicator={{ status, message }} onIndicatorPress={onRetry} />
    </View>
  ) : (
    <NoData />
  );

const styles = StyleSheet.create({
  area: { height: PreDimens.fill_height - PreDimens.p100, paddingBottom: PreDimens.p300 },
  picture: { width: PreDimens.p300, height: PreDimens.p300 },
});
