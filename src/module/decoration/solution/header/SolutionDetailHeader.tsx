import { Picture } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { listOf } from '@/services';
import { SolutionType } from '../../decorate/DecorateConst';
import type { Solution } from '../../decorate/types';
import { lookBigImage } from '../lookBigImage';
import { useSolution } from '../solutionStore';
import { SolutionMediaSwiper } from './SolutionMediaSwiper';

interface SolutionDetailHeaderProps {
  data: Solution;
  onHeight(height: number): void;
  showNewBigImages(index: number): void;
}

const Block = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text style={styles.heading}>{heading}</Text>
    <View style={PreStyles.line} />
    {children}
  </View>
);

function HouseRow({ data }: { data: Solution }) {
  const isOffer = useSolution((state) => state.dataType === SolutionType.solution);
  const cells = [
    ['风格', data.solutionStyleName],
    ['户型', data.houseTypeNameSimple],
    ['面积', data.size || '0㎡'],
    ['价格', isOffer ? data.originalSolutionTotalSalePrice || '' : data.solutionPrice],
  ];
  return (
    <View style={styles.house}>
      {cells.map(([label, value], index) => (
        <View
          key={label}
          style={[styles.cell, index > 0 && styles.divided, label === '价格' && styles.price]}
        >
          <Text style={PreStyles.tvSmallGrayLight}>{label}</Text>
          <Text numberOfLines={1} style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

function Layout({ data }: { data: Solution }) {
  const plans = (data.apartmentImageList ?? []).map(({ copyWriter, value }) => ({
    roomName: copyWriter,
    brandPraise: '',
    imgUrl: value,
    bigImgUrl: value,
  }));
  return (
    <Block heading="户型布局">
      {plans.map(({ roomName, imgUrl }, index) => (
        <View key={`${roomName}/${imgUrl}`}>
          <Picture
            aria-label={roomName}
            source={{ uri: imgUrl }}
            fallback={null}
            resizeMode="contain"
            onPress={() => lookBigImage(index, plans, '方案详情')}
            style={styles.plan}
          />
          <Text style={[PreStyles.tvSmallGrayLight, styles.caption]}>{roomName}</Text>
        </View>
      ))}
      <Text style={styles.paragraph}>{data.layoutDesc}</Text>
    </Block>
  );
}

export const SolutionDetailHeader = memo(function SolutionDetailHeader(props: SolutionDetailHeaderProps) {
  const { data } = props;
  return (
    <View onLayout={({ nativeEvent }) => props.onHeight(nativeEvent.layout.height)}>
      <SolutionMediaSwiper solution={data} didSelectItem={props.showNewBigImages} />
      <Text role="heading" style={styles.name}>
        {data.solutionName}
      </Text>
      <View style={styles.tags}>
        {listOf(data.tagList).map((tag) => (
          <Text key={tag} style={styles.tag}>
            {tag}
          </Text>
        ))}
      </View>
      <HouseRow data={data} />
      {data.solutionDesignIdea ? (
        <Block heading="设计理念">
          <Text style={styles.paragraph}>{data.solutionDesignIdea}</Text>
        </Block>
      ) : (
        <View style={PreStyles.paddingTop} />
      )}
      <View style={styles.separator} />
      <Layout data={data} />
      <View style={styles.separator} />
    </View>
  );
});

const { p30 } = PreDimens;

const styles = StyleSheet.create({
  name: {
    margin: p30,
    marginBottom: PreDimens.p16,
    fontSize: PreDimens.p40,
    fontWeight: 'bold',
    color: PreColors.tvBlack4,
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: PreDimens.p12, marginHorizontal: p30 },
  tag: {
    paddingHorizontal: PreDimens.p14,
    paddingVertical: PreDimens.p4,
    borderRadius: PreDimens.p6,
    overflow: 'hidden',
    fontSize: PreDimens.p22,
    color: PreColors.Orange.orange_16,
    backgroundColor: PreColors.Orange.orange_12,
  },
  house: { flexDirection: 'row', marginTop: PreDimens.p36, marginHorizontal: PreDimens.p10 },
  cell: { flex: 1, alignItems: 'center', paddingHorizontal: PreDimens.p6 },
  price: { flex: 1.25 },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: PreColors.line },
  value: { marginTop: PreDimens.p8, fontSize: PreDimens.p28, fontWeight: 'bold', color: PreColors.tvBlack4 },
  block: { padding: p30, paddingTop: PreDimens.p40 },
  heading: {
    marginBottom: PreDimens.p20,
    fontSize: PreDimens.p34,
    fontWeight: 'bold',
    color: PreColors.tvBlack4,
  },
  paragraph: {
    marginTop: PreDimens.p20,
    fontSize: PreDimens.p28,
    lineHeight: PreDimens.p46,
    color: PreColors.tvGray,
  },
  plan: {
    width: PreDimens.fill_width - 2 * p30 - 2,
    height: PreDimens.p520,
    marginTop: PreDimens.p20,
    borderRadius: PreDimens.p12,
  },
  caption: { marginTop: PreDimens.p10, textAlign: 'center' },
  separator: { height: PreDimens.p20, backgroundColor: PreColors.gray_five },
});
