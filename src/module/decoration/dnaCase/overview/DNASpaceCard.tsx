import { Press } from 'dovra-design/core';
import { PlatformUtils, PreColors, PreDimens, PreImage, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { CaseFurnitureActionService } from '../actions/CaseFurnitureActionService';
import { BannerPagerComponent } from '../components/BannerPagerComponent';
import * as DnaCaseImages from '../DnaCaseImages';

export type UseType = 'caseDetail' | 'myCaseDetail' | '';

export interface SpaceItem {
  spaceName?: string;
  roomName?: string;
  roomUrl?: string;
  spaceImgList?: string[];
  /** The space's alternative designs. */
  replaceImgList?: { pictureURL?: string; imgList?: string[] }[];
  imgUrl?: string;
  url?: string;
}

export interface DNASpaceCardProps {
  spaceItem: SpaceItem;
  useType?: UseType;
  /** Shows the pictures in the web build. */
  setShowPreView?(urls: string[]): void;
}

export function DNASpaceCard({ spaceItem, useType = '', setShowPreView }: DNASpaceCardProps) {
  const isCase = useType === 'caseDetail';
  const isOrdered = useType === 'myCaseDetail';
  const designs = (isCase && spaceItem.replaceImgList) || [];
  const pages = designs.map(({ pictureURL }) => ({ url: pictureURL }));
  const pictures = (spaceItem.spaceImgList ?? []).map((imgUrl) => ({ imgUrl }));
  const name = isCase ? spaceItem.spaceName : spaceItem.roomName;
  const isWeb = PlatformUtils.isWeb();

  const browse = (index: number, records: SpaceItem[]) =>
    CaseFurnitureActionService.browseSoftFurniturePicture(index, records, '', setShowPreView);
  const browseDesign = (index: number) =>
    isWeb
      ? browse(
          0,
          (designs[index].imgList ?? []).map((url) => ({ url })),
        )
      : browse(index, pages);

  return (
    <View style={styles.card}>
      {pages.length > 1 ? (
        <>
          <BannerPagerComponent
            dataSource={pages}
            isLoop={isWeb}
            hasMask={isWeb}
            defaultImg={DnaCaseImages.default_img}
            indicatorsPosition="right"
            onItemClick={browseDesign}
          />
          <Text style={styles.note}>此空间有 {pages.length} 套设计供选择</Text>
        </>
      ) : (
        <Press
          aria-label={`${name ?? ''}效果图`}
          guard={500}
          onPress={() => browse(0, isOrdered ? [spaceItem] : pictures)}
        >
          <PreImage
            uri={isCase ? pages[0]?.url : spaceItem.roomUrl}
            defaultImage={DnaCaseImages.default_img}
            resizeMode="cover"
            style={styles.picture}
          />
        </Press>
      )}
      <View pointerEvents="none" style={styles.tag}>
        <Text style={PreStyles.tvBlack28}>{name}</Text>
        {!isOrdered && pictures.length > 1 ? (
          <>
            <Image source={DnaCaseImages.icon_case_num} tintColor={PreColors.tvBlack} style={styles.icon} />
            <Text style={PreStyles.tvBlack28}>{pictures.length}</Text>
          </>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: PreDimens.p16 },
  picture: { width: PreDimens.fill_width, height: (PreDimens.fill_width * 9) / 16 },
  note: {
    position: 'absolute',
    left: PreDimens.p30,
    bottom: PreDimens.p16,
    fontSize: PreDimens.p24,
    color: PreColors.white,
  },
  tag: {
    ...PreStyles.rowCenter,
    position: 'absolute',
    top: PreDimens.p24,
    height: PreDimens.p52,
    paddingHorizontal: PreDimens.p26,
    gap: PreDimens.p8,
    borderTopRightRadius: PreDimens.p26,
    borderBottomRightRadius: PreDimens.p26,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  icon: { width: PreDimens.p28, height: PreDimens.p28 },
});
