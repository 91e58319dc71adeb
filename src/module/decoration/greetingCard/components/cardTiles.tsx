/*
 * Draws the items of the gallery's row: a framed painting with caption and edit button, in an app
 * and a web look, and a friend's finished card. Both looks use the same tile and differ only in
 * the styles they pass. Edit hands the painting back to the page, while a press on a finished card
 * opens WeChat's preview.
 */
import { PreColors, PreDimens, PreImage, PreTouchLayout } from 'pre_box';
import { Image, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { CardPainting, MadeCard } from '../../activity/ActivityService';
import { ModuleImages } from '../../activity/ModuleImages';
import { CardStyles } from '../CardStyles';
import { previewCard } from '../cardSharing';
import { CardButton } from './CardButton';

export interface CardListItemProps {
  rowData: CardPainting;
  onItemClick(painting: CardPainting): void;
}

function PaintingTile({
  rowData,
  onItemClick,
  look,
}: CardListItemProps & { look: Record<'tile' | 'frame' | 'edit', ViewStyle> }) {
  const { imageUrl, imageName, author, yearStr, material } = rowData;
  // Used in the caption and in the button's label, which tells the otherwise equal edit buttons
  // apart. A painting without a name shows empty brackets.
  const name = `《${imageName ?? ''}》`;
  // The picture's address is cut at `?`, so it loads without its query parameters. In the caption
  // `join` leaves a missing part blank but keeps its separator: author A, year 2016 and no
  // material give `A · 2016 · `.
  return (
    <View style={[styles.tile, look.tile]}>
      <View style={look.frame}>
        <View>
          <PreImage uri={imageUrl?.split('?')[0]} style={CardStyles.img_card} />
          <Image source={ModuleImages.pic_frame_bg} resizeMode="stretch" style={CardStyles.img_frame} />
          <View style={CardStyles.view_card_info_bottom}>
            <Text style={CardStyles.tvGrayMiddle}>{name}</Text>
            <Text style={CardStyles.tvGray}>{[author, yearStr, material].join(' · ')}</Text>
          </View>
        </View>
      </View>
      <CardButton
        label={`用${name}制作贺卡`}
        source={ModuleImages.icon_edit}
        imageStyle={CardStyles.touch_edit}
        style={look.edit}
        onPress={() => onItemClick(rowData)}
      />
    </View>
  );
}

export const CardListItem = (props: CardListItemProps) => <PaintingTile {...props} look={appLook} />;

export const WebCardListItem = (props: CardListItemProps) => <PaintingTile {...props} look={webLook} />;

/**
 * Borrows the frame of the web look, so that the friend's card matches the paintings after it.
 */
export const MadeCardItem = ({ rowData }: { rowData: MadeCard }) => (
  <PreTouchLayout
    aria-label="好友的贺卡"
    underlayColor={PreColors.white}
    onPress={() => previewCard(rowData)}
    style={[webLook.frame, CardStyles.web_view_item_card]}
  >
    <PreImage uri={rowData.cardImageUrl} style={CardStyles.big_img_card} />
  </PreTouchLayout>
);

const styles = StyleSheet.create({ tile: { alignItems: 'center', marginHorizontal: PreDimens.p15 } });

/**
 * The negative margin pulls the edit button up over the lower part of the frame.
 */
const appLook = StyleSheet.create({
  tile: { height: PreDimens.p690 },
  frame: { borderWidth: PreDimens.p6, borderColor: PreColors.bgBlackDark },
  edit: { marginTop: -PreDimens.p90 },
});

const webLook = StyleSheet.create({
  tile: { marginTop: PreDimens.p80 },
  frame: {
    padding: PreDimens.p6,
    borderWidth: PreDimens.p8,
    borderColor: PreColors.bgBlackDark,
    backgroundColor: PreColors.white,
  },
  edit: { marginTop: -PreDimens.p80 },
});
