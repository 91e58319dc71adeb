/*
 * Shows how a space looks and what it costs: tags, price, designer, then the pictures and the
 * description. Everything is derived from the space passed in, and no state is kept here. A tap on
 * the designer is handed to the parent, while a tap on a picture opens the native viewer directly.
 */
import { ImageBackground, PreColors, PreDimens, PreImage, PreStyles, PreTouchLayout } from 'pre_box';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { ResImages } from '@/component/res';
import { FunNativeUtils } from '@/services';
import { Highlight } from '../components/BottomBar';
import { hasDiscount } from '../components/texts';
import * as DnaModuleImages from '../DnaModuleImages';
import type { Designer, SpaceDetail } from '../types';

/**
 * Looked up by spaceId as a string. An id without an entry gets the secondary-bedroom icon: 2
 * gives the dining room, 7 the fallback. Partial makes the type admit a missing entry.
 */
const spaceIcons: Partial<Record<string, ImageSourcePropType>> = {
  1: ResImages.space_livingroom,
  2: ResImages.space_dinningroom,
  3: ResImages.space_master_bedroom,
};

/**
 * The card does not navigate by itself; SpaceEffectView binds the designer into cardClick. The
 * labels stay on one line because the card's height is fixed.
 */
const DesignerCard = ({ designer, cardClick }: { designer: Designer; cardClick(): void }) => (
  <PreTouchLayout onPress={cardClick}>
    <ImageBackground source={DnaModuleImages.design_back_img} style={styles.designer}>
      <PreImage uri={designer.headImgUrl} defaultImage={DnaModuleImages.default_img} style={styles.avatar} />
      <Text style={styles.name}>设计师/{designer.designerName}</Text>
      <Text numberOfLines={1} style={styles.labels}>
        {designer.designerLables}
      </Text>
      <Image source={DnaModuleImages.design_icon} style={styles.icon} />
    </ImageBackground>
  </PreTouchLayout>
);

export function SpaceEffectView({
  space,
  onDesigner,
}: {
  space: SpaceDetail;
  onDesigner(designer: Designer): void;
}) {
  // Only the first designer gets a card. A missing or empty list gives undefined, and the card is
  // left out.
  const designer = space.designerList?.[0];
  const pictures = space.spaceImageList ?? [];
  // Missing style and series names are filtered out, but the last tag is never empty: without a
  // furnitureNum it reads "含硬装0件家具".
  const tags = [space.styleName, space.seriesName, `含硬装${space.furnitureNum ?? 0}件家具`].filter(Boolean);
  // The whole list goes to the viewer with the index of the tapped picture, so both must come from
  // the same array in the same order. The space's description is repeated for each picture, and
  // index and list travel as one JSON string.
  const browse = (index: number) => {
    const imgListBeen = pictures.map(({ spaceImageUrl }) => ({
      imgUrl: spaceImageUrl,
      roomPraise: space.spaceDesc,
      roomName: '',
      brandPraise: '',
    }));
    FunNativeUtils.redirectLookBigImg(JSON.stringify({ index, imgListBeen }));
  };
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.tags}>
        {withKeys(tags).map(({ item, key }) => (
          <Text key={key} style={styles.tag}>
            {item}
          </Text>
        ))}
      </View>
      <Text style={PreStyles.tvGray28}>
        空间价：
        <Highlight>
          ￥<Text style={styles.price}>{space.spacePrice}</Text>
        </Highlight>
        {hasDiscount(space.discount) ? (
          <Text style={PreStyles.tvSmallGrayLight}>(自由搭配不享受整装优惠{space.discount})</Text>
        ) : null}
      </Text>
      {designer ? <DesignerCard designer={designer} cardClick={() => onDesigner(designer)} /> : null}
      <Image source={DnaModuleImages.item_title} style={styles.heading} />
      <View style={PreStyles.rowCenter}>
        <Image
          source={spaceIcons[String(space.spaceId)] ?? ResImages.space_secondary_bedroom}
          resizeMode="contain"
          style={styles.icon}
        />
        <Text style={styles.name}> / {space.spaceName}</Text>
      </View>
      {withKeys(pictures).map(({ item: { spaceImageUrl, aspectRatio }, index, key }) => (
        <PreTouchLayout key={key} aria-label="查看大图" onPress={() => browse(index)}>
          <PreImage
            uri={spaceImageUrl}
            style={{
              width: '100%',
              height: aspectRatio ? (PreDimens.fill_width - 30) / aspectRatio : PreDimens.p388,
            }}
          />
        </PreTouchLayout>
      ))}
      <Text style={PreStyles.tvGray28}>{space.spaceDesc}</Text>
    </ScrollView>
  );
}

/**
 * The padding of 15 on each side is the 30 that the picture height takes off fill_width, so the
 * two must change together. With a fill_width of 375 and an aspectRatio of 1.5 a picture is (375 -
 * 30) / 1.5 = 230 high; without a ratio it falls back to p388.
 */
const styles = StyleSheet.create({
  content: { gap: PreDimens.p24, padding: 15, paddingBottom: PreDimens.p60 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: PreDimens.p16 },
  tag: {
    paddingHorizontal: PreDimens.p16,
    paddingVertical: PreDimens.p6,
    fontSize: PreDimens.p24,
    color: PreColors.tvOrange3,
    backgroundColor: PreColors.bgOrange3,
  },
  price: { fontSize: PreDimens.p44 },
  designer: {
    ...PreStyles.rowCenter,
    height: PreDimens.p128,
    paddingHorizontal: PreDimens.p24,
    gap: PreDimens.p16,
  },
  avatar: { width: PreDimens.p80, height: PreDimens.p80, borderRadius: PreDimens.p40 },
  name: { ...PreStyles.tvBlack28, fontWeight: 'bold' },
  labels: { ...PreStyles.tvGray24, flex: 1, textAlign: 'right' },
  icon: { width: PreDimens.p40, height: PreDimens.p40 },
  heading: { alignSelf: 'center', width: PreDimens.p320, height: PreDimens.p48, marginTop: PreDimens.p16 },
});
