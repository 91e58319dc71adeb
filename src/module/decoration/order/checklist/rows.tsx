/*
 * Draws the building blocks of the checklist: section header, title band, two-column table,
 * product row and gift panel. They are stateless and take ready values, so choosing and ordering
 * the data is left to the caller. The table head wraps the ordinary row, which keeps the columns
 * of both aligned. Missing values are mostly handled here, by leaving out the element concerned.
 */
import { ImageBackground } from 'dovra-design';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { DecorationModuleImages as ModuleImages } from '@/component/res';
import { staticPicture } from '../../info/staticPicture';
import type { SoftProduct } from './Checklist';

export const ChecklistHeaderComponent = ({ title }: { title: string }) => (
  <ImageBackground source={ModuleImages.bg_header} style={styles.header}>
    <Image source={ModuleImages.bg_header_tip} style={styles.headerMark} />
    <Text role="heading" style={styles.headerTitle}>
      {title}
    </Text>
    <Image source={ModuleImages.bg_header_tip} style={styles.headerMark} />
  </ImageBackground>
);

interface TitleProps {
  /** 1 is a plain white band; any other has a picture and arrows. */
  type: number;
  title?: string;
  txtColor?: string;
}

/**
 * A missing or empty title gives no band at all, so callers can pass an optional name without a
 * check. txtColor falls back to the normal text colour.
 */
export function ChecklistTitleComponent({ type, title, txtColor = textColor }: TitleProps) {
  if (!title) return null;
  const text = <Text style={[styles.title, { color: txtColor }]}>{title}</Text>;
  // Only exactly 1 takes this branch; 2 and all other numbers go on to the picture below.
  if (type === 1) return <View style={styles.band}>{text}</View>;
  return (
    <ImageBackground source={{ uri: staticPicture('furniture_title@3x.png') }} style={styles.band}>
      <Image source={ModuleImages.icon_arrow_left_yellow} style={styles.arrow} />
      {text}
      <Image source={ModuleImages.icon_arrow_right_yellow} style={styles.arrow} />
    </ImageBackground>
  );
}

interface CellsProps {
  leftText?: string;
  rightText?: string;
  /**
   * Concerns the right cell only; the left one is centred in any case.
   */
  isCentered?: boolean;
}

/**
 * The left column has a fixed width and the right one takes the rest, so the rows of a table line
 * up without measuring. The height is a minimum: a long text makes its row grow.
 */
export const ChecklistTableRowComponent = ({ leftText, rightText, isCentered }: CellsProps) => (
  <View style={styles.tableRow}>
    <View style={styles.leftCell}>
      <Text style={[styles.cellText, styles.centered]}>{leftText}</Text>
    </View>
    <View style={styles.rightCell}>
      <Text style={[styles.cellText, isCentered && styles.centered]}>{rightText}</Text>
    </View>
  </View>
);

/**
 * isCentered comes after the spread, so the head is centred even if a caller passes false. The row
 * draws no background of its own, which lets bgColor show through.
 */
export const ChecklistTableHeadComponent = ({ bgColor, ...cells }: CellsProps & { bgColor: string }) => (
  <View style={[styles.tableHead, { backgroundColor: bgColor }]}>
    <ChecklistTableRowComponent {...cells} isCentered />
  </View>
);

/**
 * Values of furnitureType that bring a badge. The custom badge stands above the count and the gift
 * badge below it; any other type shows the count alone.
 */
const CUSTOM_MADE = 1;
const GIFT = 2;

/**
 * Takes the product itself as props, so callers can spread one or pass just a picture and a name,
 * as the add-on packages do; the other parts then drop out.
 */
export function ChecklistProductComponent(product: SoftProduct) {
  // A count of 0 or none shows no "x". The ternary with null matters: with && a 0 would itself be
  // rendered outside a Text, which React Native doesn't allow.
  const { furnitureType, itemCount } = product;
  // Size and colour are joined without a space: '1.8m' and '灰色' give '1.8m灰色'. If both are missing
  // the result is empty and the whole line is left out.
  const spec = (product.itemSize ?? '') + (product.color ?? '');
  return (
    <View style={styles.product}>
      <ImageView uri={product.imgUrl} defaultImage={ModuleImages.default_img} style={styles.picture} />
      <View style={styles.productTexts}>
        <Text numberOfLines={2} style={styles.name}>
          {product.furnitureName}
        </Text>
        {spec ? <Text style={styles.spec}>商品规格：{spec}</Text> : null}
      </View>
      <View style={styles.badges}>
        {furnitureType === CUSTOM_MADE ? (
          <Image source={ModuleImages.icon_custom} style={styles.badge} />
        ) : null}
        {itemCount ? <Text style={styles.spec}>x{itemCount}</Text> : null}
        {furnitureType === GIFT ? <Image source={ModuleImages.icon_gift} style={styles.badge} /> : null}
      </View>
    </View>
  );
}

/**
 * Expects at least one gift: an empty list would still draw the panel, with its heading and
 * nothing below. sectionsOf checks the length before it uses this.
 */
export const ChecklistGiftComponent = ({ gifts }: { gifts: string[] }) => (
  <View style={styles.gifts}>
    <Image source={ModuleImages.icon_gift_big} style={styles.giftPicture} />
    <Image source={ModuleImages.icon_gift_top} style={styles.giftLabel} />
    <View style={styles.giftTexts}>
      <Text style={[styles.title, styles.giftText]}>您已获得：</Text>
      {gifts.map((gift) => (
        <Text key={gift} style={[styles.cellText, styles.giftText]}>
          {gift}
        </Text>
      ))}
    </View>
  </View>
);

/**
 * Reaches the panel's texts through giftText, which stands last in their style arrays and so
 * overrides the colour of cellText.
 */
export const giftColor = '#945F08';

/**
 * ChecklistTitleComponent above uses this as a default parameter. That works because a default is
 * evaluated at the call, when the module has finished loading.
 */
const textColor = PreColors.Black.black_1;
const ruleColor = '#C0C0C0';
const { PIXEL, p20, p24, p30 } = PreDimens;

/**
 * Each table line has one owner: the head draws the top, every row its own bottom, and the left
 * cell the line between the columns. Adding a top border to the row would double the lines between
 * neighbours. The gift label is positioned absolutely, so it lies over the panel's corner and
 * takes no room in the row.
 */
const styles = StyleSheet.create({
  header: {
    ...PreStyles.centerRow,
    gap: p20,
    height: PreDimens.p88,
    backgroundColor: PreColors.light_orange,
  },
  headerMark: { width: p24, height: p24 },
  headerTitle: { fontSize: PreDimens.p32, color: PreColors.white },
  band: { ...PreStyles.centerRow, gap: p20, height: PreDimens.p88 },
  title: { fontSize: p30, fontWeight: 'bold' },
  arrow: { width: PreDimens.p50, height: PreDimens.p32 },
  tableHead: { borderTopWidth: PIXEL, borderColor: ruleColor },
  tableRow: {
    flexDirection: 'row',
    minHeight: PreDimens.p100,
    borderBottomWidth: PIXEL,
    borderColor: ruleColor,
  },
  leftCell: {
    width: PreDimens.p232,
    justifyContent: 'center',
    padding: p20,
    borderRightWidth: PIXEL,
    borderColor: ruleColor,
  },
  rightCell: { flex: 1, justifyContent: 'center', padding: p20 },
  cellText: { fontSize: PreDimens.p26, color: textColor },
  centered: { textAlign: 'center' },
  product: { flexDirection: 'row', gap: p20, paddingHorizontal: p30, paddingVertical: p20 },
  picture: { width: PreDimens.p160, height: PreDimens.p160 },
  productTexts: { flex: 1, justifyContent: 'space-around' },
  name: { fontSize: PreDimens.p28, color: textColor },
  spec: { fontSize: p24, color: PreColors.warmGrey },
  badges: { width: PreDimens.p70, alignItems: 'flex-end', justifyContent: 'space-around' },
  badge: { width: PreDimens.p60, height: PreDimens.p32 },
  gifts: { ...PreStyles.rowCenter, gap: PreDimens.p40, padding: PreDimens.p40, backgroundColor: '#EBD2A9' },
  giftPicture: { width: PreDimens.p180, height: PreDimens.p180 },
  giftLabel: { position: 'absolute', top: p20, left: p20, width: PreDimens.p100, height: PreDimens.p40 },
  giftTexts: { flex: 1, gap: PreDimens.p10 },
  giftText: { color: giftColor },
});
