/*
 * Draws one room of the wizard's room step: picture, name and furniture count of the design now
 * chosen for it. The helpers from roomChoices work out the chosen design, the alternatives and the
 * price difference, so the row itself holds no state. A tap goes to the owner's onPress, and only
 * when there is another design to switch to.
 */
import { PreDimens, PreImage, PreStyles, PreTouchLayout } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Highlight } from '../components/BottomBar';
import { differenceText } from '../components/texts';
import * as DnaModuleImages from '../DnaModuleImages';
import type { ReplaceRoom } from '../types';
import { chosenDesign, designsOf, differenceOf } from './roomChoices';

export function ItemSpaceCollocationComponent({ room, onPress }: { room: ReplaceRoom; onPress(): void }) {
  const design = chosenDesign(room);
  // A room without a chosen design gives no row at all, and the code below can read design freely.
  if (!design) return null;
  const count = designsOf(room).length;
  // A design without an isDefault value counts as replaced too, since only 1 marks the default.
  const isReplaced = design.isDefault !== 1;
  // With one design the row is disabled and shows neither count nor arrow; with 3 it can be
  // pressed and reads 3种空间设计供选择. The mark and the price difference depend on isReplaced instead.
  return (
    <PreTouchLayout disabled={count < 2} onPress={onPress}>
      <View style={styles.row}>
        <PreImage uri={design.roomImgUrl} defaultImage={DnaModuleImages.default_img} style={styles.picture} />
        <View style={styles.texts}>
          <View style={PreStyles.rowCenter}>
            <Text style={[PreStyles.tvBlack32Bold, styles.name]}>{design.spaceName}</Text>
            {isReplaced ? <Image source={DnaModuleImages.icon_replaced} style={styles.mark} /> : null}
          </View>
          {design.roomFurnitureNum ? (
            <Text style={PreStyles.tvSmallGrayLight}>{design.roomFurnitureNum}件家具</Text>
          ) : null}
          {count > 1 ? <Text style={PreStyles.tvLightOrange24}>{count}种空间设计供选择</Text> : null}
          {isReplaced ? (
            <Text style={PreStyles.tvBlack32}>
              <Highlight>{differenceText(differenceOf(room, design))}</Highlight>
            </Text>
          ) : null}
        </View>
        {count > 1 ? <Image source={DnaModuleImages.arrow_right} style={styles.arrow} /> : null}
      </View>
    </PreTouchLayout>
  );
}

/**
 * flexShrink lets a long name give way, so the replaced mark beside it keeps its width.
 */
const styles = StyleSheet.create({
  row: { ...PreStyles.rowCenter, paddingHorizontal: PreDimens.p30, paddingVertical: PreDimens.p16 },
  picture: { width: PreDimens.p310, height: PreDimens.p196, borderRadius: PreDimens.p8 },
  texts: { flex: 1, gap: PreDimens.p8, marginLeft: PreDimens.p24 },
  name: { flexShrink: 1 },
  mark: { width: PreDimens.p100, height: PreDimens.p32, marginLeft: PreDimens.p12 },
  arrow: { width: PreDimens.p28, height: PreDimens.p28 },
});
