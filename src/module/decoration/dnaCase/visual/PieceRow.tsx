import { PreColors, PreDimens, PreImage, PreStyles, PreTouchLayout } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { ICON_BUTTON_SIZE } from '../components/LandscapeScreen';
import * as DnaModuleImages from '../DnaModuleImages';
import { isDefaultPiece, optionsOf, shownOption } from '../furniture/softGroups';
import { ActionLogic } from '../steps/ActionLogic';
import type { FurnitureGroup } from '../types';

export function PieceRow({ category, onPiece }: { category: FurnitureGroup; onPiece(index: number): void }) {
  const shown = shownOption(category);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.pieces}
    >
      {withKeys(optionsOf(category)).map(({ item: piece, index, key }) => (
        <PreTouchLayout
          key={key}
          aria-label={piece.furnitureName}
          aria-pressed={piece === shown}
          onPress={() => onPiece(index)}
          underlayColor={PreColors.transparent}
        >
          <View style={styles.card}>
            <PreImage uri={piece.imgUrl} style={[styles.picture, piece === shown && styles.faded]} />
            {piece === shown ? <Image source={DnaModuleImages.icon_select} style={styles.tick} /> : null}
          </View>
          <View style={styles.caption}>
            {piece === shown && isDefaultPiece(piece) ? (
              <Image source={DnaModuleImages.default_tag} style={styles.tag} />
            ) : null}
            {piece === shown && !isDefaultPiece(piece) ? (
              <Text style={styles.price}>{ActionLogic.showPrice(piece.price_diff)}</Text>
            ) : null}
          </View>
        </PreTouchLayout>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, alignSelf: 'flex-start', maxWidth: '100%' },
  pieces: {
    gap: PreDimens.p20,
    paddingLeft: ICON_BUTTON_SIZE + PreDimens.p20,
    paddingRight: PreDimens.p20,
  },
  card: {
    ...PreStyles.center,
    borderRadius: PreDimens.p8,
    overflow: 'hidden',
    backgroundColor: PreColors.white,
  },
  picture: { width: PreDimens.p130, height: PreDimens.p130 },
  faded: { opacity: 0.5 },
  tick: { position: 'absolute', width: PreDimens.p48, height: PreDimens.p48 },
  caption: { ...PreStyles.center, width: PreDimens.p130, height: PreDimens.p48 },
  tag: { width: PreDimens.p100, height: PreDimens.p32 },
  price: {
    width: PreDimens.p150,
    textAlign: 'center',
    borderRadius: PreDimens.p6,
    fontSize: PreDimens.p22,
    color: PreColors.white,
    backgroundColor: PreColors.modal_transparent,
  },
});
