import { Dimens } from 'dovra-design';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { BarMetrics } from '@/component/title';
import { look } from './look';

export const LOADING_MORE = '正在加载更多数据...';

export const EmptyList = ({ picture, text }: { picture: ImageSourcePropType; text: string }) => (
  <View style={[look.centred, styles.empty]}>
    <Image source={picture} style={styles.picture} />
    <Text style={styles.emptyText}>{text}</Text>
  </View>
);

export const ListFooter = ({ text }: { text: string }) => <Text style={styles.footer}>{text}</Text>;

const styles = StyleSheet.create({
  empty: {
    height: Dimens.fill_height - BarMetrics.titleBarHeight - Dimens.PIXEL,
    backgroundColor: '#F9F9F9',
  },
  picture: { width: Dimens.p300, height: Dimens.p300 },
  emptyText: { marginTop: Dimens.p40, fontSize: Dimens.p28, color: '#8D8B8A' },
  footer: {
    paddingVertical: 20,
    textAlign: 'center',
    fontSize: 13,
    color: '#999999',
    backgroundColor: '#F9F9F9',
  },
});
