import { type Navigation, PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { sum } from '@/component/common/money/sum';
import { AppUtils } from '@/component/common/utils/AppUtils';
import { withKeys } from '@/component/list/withKeys';
import { CardWindow } from '../components/CardWindow';
import { furnitureBadge, SchemeGoodsRow } from '../components/SchemeGoodsRow';
import type { FurnishedSpace, Furniture } from '../types';

type Opener = Pick<Navigation, 'navigate'>;

interface FurnitureListProps {
  navigation: Opener;
  spaceList?: FurnishedSpace[];
  fromName?: string;
  /** Names the spaces that offer replacements. */
  replaceFurniture?: string;
  onClickClose(): void;
}

const CURTAIN = 1;
const CABINET = 102;

/** A space's furniture, then its gifts. */
export const constructShowFurnitureArray = ({ furnitureList, giftList }: FurnishedSpace): Furniture[] => [
  ...(furnitureList ?? []),
  ...(giftList ?? []),
];

function openDetail(navigation: Opener, furniture: Furniture): void {
  const { bomFlag, skuId = '', furnitureType } = furniture;
  if (bomFlag === CURTAIN)
    AppUtils.redirectPage(navigation, 'CurtainSkuDetailPage', { groupId: skuId, type: 1 });
  else if (bomFlag === CABINET)
    AppUtils.redirectPage(navigation, 'CustomAmbryDetailPage', {
      queryList: furniture.guiBomQueryList,
      headerImage: furniture.roomHeadImage,
    });
  else
    AppUtils.redirectPage(navigation, 'SoftSkuDetailPage', {
      skuId,
      furnitureType,
      skuName: furniture.lastCategoryName ?? '',
    });
}

const DnaFurnitureListItem = ({ furniture, onPress }: { furniture: Furniture; onPress(): void }) => (
  <SchemeGoodsRow
    picture={furniture.imgUrl}
    title={`${furniture.lastCategoryName ?? ''} x${furniture.itemCount || 1}件`}
    mark={furnitureBadge(furniture.furnitureType === 4 ? 1 : furniture.furnitureType)}
    lines={[[furniture.brand, furniture.furnitureName].filter(Boolean).join(' ')]}
    numberOfLines={2}
    onPress={onPress}
  />
);

export function DnaFurnitureListModal({
  navigation,
  spaceList = [],
  fromName,
  replaceFurniture,
  onClickClose,
}: FurnitureListProps) {
  const isInWizard = fromName === 'SelectFurniPage';
  const title = isInWizard ? '默认家具清单' : '家具清单';
  const spaces = spaceList.filter((space) => constructShowFurnitureArray(space).length > 0);
  return (
    <CardWindow
      label={title}
      shade={isInWizard ? 'rgba(0,0,0,0.8)' : undefined}
      header={<Text style={PreStyles.tvBlack32Bold}>{title}</Text>}
      footer={
        <Text style={styles.footer}>
          共 <Text style={styles.bold}>{sum(spaceList.map(({ furnitureNum }) => furnitureNum))}</Text> 件家具
        </Text>
      }
      onClose={onClickClose}
    >
      {replaceFurniture && spaceList.length > 0 ? (
        <>
          <Text style={PreStyles.tvSmallNormalGray}>
            软装为您提供了美观与实用性并存的家具，其中<Text style={styles.bold}>{replaceFurniture}</Text>
            为您提供了多种不同的家具可供替换，您可在选方案过程中进行选择。
          </Text>
          <Text style={PreStyles.tvLightOrange24}>替换不同的家具，价格可能存在差异。</Text>
        </>
      ) : null}
      {withKeys(spaces).map(({ item: space, key }) => (
        <View key={key}>
          <Text style={styles.space}>{space.spaceName}</Text>
          {withKeys(constructShowFurnitureArray(space)).map(({ item, key }) => (
            <DnaFurnitureListItem key={key} furniture={item} onPress={() => openDetail(navigation, item)} />
          ))}
        </View>
      ))}
    </CardWindow>
  );
}

const styles = StyleSheet.create({
  bold: { fontWeight: 'bold' },
  space: { ...PreStyles.tvBlack32Bold, marginTop: PreDimens.p36, textAlign: 'center' },
  footer: {
    ...PreStyles.tvBlack28,
    lineHeight: PreDimens.p90,
    textAlign: 'center',
    borderTopWidth: PreDimens.PIXEL,
    borderTopColor: PreColors.line,
  },
});
