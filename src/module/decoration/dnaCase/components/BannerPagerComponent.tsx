import { ViewPager } from 'dovra-design';
import { PreColors, PreDimens, PreImage, PreStyles } from 'pre_box';
import { type ReactNode, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import * as DnaCaseImages from '../DnaCaseImages';

interface BannerPagerProps<Banner> {
  dataSource?: Banner[];
  isLoop?: boolean;
  autoPlay?: boolean;
  hasMask?: boolean;
  defaultImg?: ImageSourcePropType;
  indicatorsPosition?: 'center' | 'right';
  indicatorsStyle?: StyleProp<ViewStyle>;
  renderPage?(page: Banner): ReactNode;
  onItemClick?(pageIndex: number, page: Banner): void;
  style?: StyleProp<ViewStyle>;
}

/** Takes its pages once: a new list needs a new pager. */
export function BannerPagerComponent<Banner extends { url?: string }>(props: BannerPagerProps<Banner>) {
  const { renderPage, onItemClick } = props;
  const [pages] = useState(props.dataSource ?? []);
  const [current, setCurrent] = useState(0);
  const hasSeveral = pages.length > 1;
  const renderPicture = ({ url }: Banner) => (
    <View style={styles.pager}>
      <PreImage uri={url} defaultImage={props.defaultImg} style={styles.fill} />
      {props.hasMask ? <Image source={DnaCaseImages.mask} resizeMode="stretch" style={styles.fill} /> : null}
    </View>
  );
  return (
    <View style={[styles.pager, props.style]}>
      <ViewPager
        dataSource={pages}
        loop={hasSeveral && props.isLoop}
        autoScroll={hasSeveral && props.autoPlay ? 4000 : 0}
        renderItem={({ item }) => (renderPage ?? renderPicture)(item)}
        onPageSelected={setCurrent}
        onPageClick={onItemClick && ((index) => onItemClick(index, pages[index]))}
        style={styles.fill}
      />
      {hasSeveral ? (
        <View
          pointerEvents="none"
          style={[styles.dots, props.indicatorsPosition === 'right' && styles.right, props.indicatorsStyle]}
        >
          {withKeys(pages).map(({ key, index }) => (
            <View key={key} style={[styles.dot, index === current && styles.current]} />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { width: PreDimens.fill_width, height: (PreDimens.fill_width * 9) / 16 },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  dots: {
    ...PreStyles.centerRow,
    position: 'absolute',
    left: PreDimens.p30,
    right: PreDimens.p30,
    bottom: PreDimens.p20,
    gap: PreDimens.p10,
  },
  right: { justifyContent: 'flex-end' },
  dot: {
    width: PreDimens.p12,
    height: PreDimens.p12,
    borderRadius: PreDimens.p6,
    backgroundColor: PreColors.modal_transparent_4,
  },
  current: { backgroundColor: PreColors.white },
});
