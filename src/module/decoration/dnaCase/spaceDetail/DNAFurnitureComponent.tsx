/*
 * Lists the furniture of one space under a header with the space's name.
 * constructShowFurnitureArray turns the space into rows, and the same array serves both the list
 * and the picture browser, so a row's index points to the same piece in each. A space without rows
 * renders nothing at all, not even the header.
 */
import { ImageBackground, PreDimens, PreStyles } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { staticFile } from '../../info/staticPicture';
import { DNACaseAction } from '../actions/DNACaseAction';
import { furnitureBadge, SchemeGoodsRow } from '../components/SchemeGoodsRow';
import { sizeText } from '../components/texts';
import * as DnaModuleImages from '../DnaModuleImages';
import { constructShowFurnitureArray } from '../furniture/DnaFurnitureListModal';
import type { Furniture, SpaceDetail } from '../types';

const GIFT = 2;

function DNAFurnitureRow({ furniture, onBrowsePicture }: { furniture: Furniture; onBrowsePicture(): void }) {
  // A gift is not replaceable, whatever its count. A missing replaceCount becomes NaN and a null
  // one 0; neither is above 0, so both count as not replaceable. A count of "3" on another type
  // passes.
  const isReplaceable = furniture.furnitureType !== GIFT && Number(furniture.replaceCount) > 0;
  // The specification label goes in only for pieces that can't be replaced; a replaceable one
  // shows its size straight after the name.
  return (
    <SchemeGoodsRow
      picture={furniture.imgUrl}
      title={furniture.brand}
      lines={[furniture.furnitureName, ...(isReplaceable ? [] : ['商品规格：']), sizeText(furniture)]}
      right={<Text style={PreStyles.tvGray28}>x{furniture.itemCount}</Text>}
      badge={furnitureBadge(furniture.furnitureType)}
      onPicture={onBrowsePicture}
      style={styles.row}
    />
  );
}

export function DNAFurnitureComponent({ space }: { space: SpaceDetail }) {
  // Browsing gets this array together with the index of the tapped row, so sorting or filtering
  // the rows for display alone would open the wrong picture.
  const rows = constructShowFurnitureArray(space);
  if (rows.length === 0) return null;
  return (
    <ScrollView>
      <ImageBackground source={{ uri: staticFile('staticImage/furniture_title.png') }} style={styles.header}>
        <Image source={DnaModuleImages.furniture_arrow_left} style={styles.arrow} />
        <Text style={PreStyles.tvBlack32Bold}>{space.spaceName}</Text>
        <Image source={DnaModuleImages.furniture_arrow_right} style={styles.arrow} />
      </ImageBackground>
      {withKeys(rows).map(({ item, index, key }) => (
        <DNAFurnitureRow
          key={key}
          furniture={item}
          onBrowsePicture={() => DNACaseAction.browseSoftFurniturePicture(index, rows)}
        />
      ))}
      <View style={PreStyles.bottomPadding} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  header: { ...PreStyles.centerRow, gap: PreDimens.p20, height: PreDimens.p88 },
  arrow: { width: PreDimens.p44, height: PreDimens.p44 },
  row: { marginHorizontal: PreDimens.p30 },
});
