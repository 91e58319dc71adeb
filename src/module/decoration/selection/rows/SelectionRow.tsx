/*
 * Draws a RowModel as a line of box, name, product and action, with an optional child product
 * beneath. SelectionRow settles which columns appear, Mark draws the box, and Product serves the
 * main product and the child alike. No state is kept here: presses go straight to the callbacks in
 * the model. Whether the `name` and `picture` keys exist, not what they hold, decides the layout,
 * so a builder leaves a key out to drop its column.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { Image, type ImageStyle, StyleSheet, Text, View } from 'react-native';
import { ImageView } from '@/component/basic/ImageView';
import { DecorateImages } from '../../res/DecorateImages';
import { DecorateTextStyles as Texts } from '../DecorateTextStyles';
import type { RowModel, RowProduct } from './RowModel';

const { p4, p6, p8, p20, p24, p26, p30, p32, p34, p36, p60, p80, p120 } = PreDimens;
/**
 * Given to Press as `guard` where a press opens a product or runs an action; the checkbox goes
 * without it.
 */
const doubleTapTime = 1500;

/**
 * Keyed by the values of `mark` in RowModel, so a new value there needs an image here.
 */
const marks = {
  fixed: DecorateImages.ic_decorate_selection_item_default_selected,
  checked: DecorateImages.ic_decorate_soft_add_selection_checked,
  unchecked: DecorateImages.ic_decorate_soft_add_selection_unchecked,
};

const labels = {
  customProduct: DecorateImages.icon_label_custom,
  customizable: DecorateImages.ic_custom,
  visual: DecorateImages.ic_support_visual2,
};

/**
 * A `picture` key that holds undefined still takes up the picture's space, with the placeholder as
 * default image. A product of just a hint has no such key, and its text starts at the left edge.
 * Empty texts are skipped one by one.
 */
function Product({ product, isGreyed, size }: { product: RowProduct; isGreyed?: boolean; size: ImageStyle }) {
  const { picture, title, description, count, price, warning, hint, open } = product;
  const content = (
    <>
      {'picture' in product && (
        <ImageView
          key={picture}
          uri={picture}
          resizeMode="contain"
          defaultImage={product.placeholder ?? DecorateImages.ic_sku_def}
          labelImage={product.badge}
          labelImageStyle={styles.badge}
          style={[styles.picture, size]}
        />
      )}
      <View style={styles.lines}>
        {!!title && (
          <View style={styles.titleLine}>
            <Text
              numberOfLines={2}
              style={isGreyed ? Texts.txtColorGray1Size14Bold : Texts.txtColorBlack1Size14Bold}
            >
              {title}
            </Text>
            {product.labels?.map((label) => (
              <Image key={label} source={labels[label]} style={styles.label} />
            ))}
          </View>
        )}
        {!!description && (
          <Text numberOfLines={title ? 1 : 2} style={[Texts.txtColorBlack1Size12, styles.text]}>
            {description}
          </Text>
        )}
        {!!count && <Text style={Texts.txtColorGray2Size12}>{count}</Text>}
        {!!price && <Text style={Texts.txtColorOrange1Size12Bold}>{price}</Text>}
        {!!warning && (
          <View style={styles.line}>
            <Image source={DecorateImages.decorate_notice} style={styles.icon} />
            <Text style={[Texts.txtColorOrange1Size12, styles.warning]}>{warning}</Text>
          </View>
        )}
        {!!hint && <Text style={Texts.txtColorGray2Size12}>{hint}</Text>}
      </View>
    </>
  );
  // A product that leads nowhere, such as a child without an id, is a plain View and takes no
  // presses.
  if (!open) return <View style={styles.product}>{content}</View>;
  return (
    <Press onPress={open} guard={doubleTapTime} style={styles.product}>
      {content}
    </Press>
  );
}

/**
 * Without `toggle` the box is only shown, as for a fixed item. Without `mark` the column stays but
 * is empty, which keeps the names of all rows aligned.
 */
function Mark({ mark, toggle, name }: RowModel) {
  const box = mark && <Image source={marks[mark]} style={styles.box} />;
  if (!toggle) return <View style={styles.mark}>{box}</View>;
  return (
    <Press
      role="checkbox"
      aria-label={name}
      aria-checked={mark === 'checked'}
      onPress={toggle}
      style={styles.mark}
    >
      {box}
    </Press>
  );
}

/** A row of any of the editor's lists. */
export function SelectionRow({ row, readingMode }: { row: RowModel; readingMode: boolean }) {
  // A row with a name column gets the medium picture, one without it the large picture. The
  // product's title then labels the group in place of the name.
  const { name, isNameBold, isOffShelf, product, child, action } = row;
  const nameStyle = isOffShelf ? Texts.txtColorGray1Size14 : Texts.txtColorBlack1Size14;
  // Reading mode puts a p30 gap where the box would be, so nothing can be toggled, and another in
  // place of an action that isn't harmless.
  return (
    <View role="group" aria-label={name ?? product.title} style={styles.frame}>
      <View style={styles.row}>
        {readingMode ? <View style={styles.gap} /> : <Mark {...row} />}
        {'name' in row && <Text style={[nameStyle, styles.name, isNameBold && styles.bold]}>{name}</Text>}
        <Product
          product={product}
          isGreyed={isOffShelf}
          size={'name' in row ? styles.medium : styles.large}
        />
        {action && (!readingMode || action.isHarmless) ? (
          <Press onPress={action.press} guard={doubleTapTime} style={styles.action}>
            <Text style={Texts.txtColorGray1Size12}>{action.label}</Text>
            <Image source={DecorateImages.ic_decorate_arrow_small_right} style={styles.icon} />
          </Press>
        ) : (
          <View style={styles.gap} />
        )}
      </View>
      {child && (
        <View style={[styles.child, { marginLeft: (readingMode ? p30 : p80) + nameWidth }]}>
          <Product product={child} size={styles.small} />
        </View>
      )}
    </View>
  );
}

/**
 * Used by the name column and by the child's left margin, which puts the child under the main
 * picture: p30 + p136 in reading mode, p80 + p136 otherwise. It must be declared before `styles`,
 * which reads it as the module loads.
 */
const nameWidth = PreDimens.p136;

/**
 * The width of `gap` and `mark` must match the p30 and p80 in the child's margin. The child's
 * negative top margin takes back the p20 of padding under the product above, so p20 and not p40
 * lies between the two.
 */
const styles = StyleSheet.create({
  frame: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: PreColors.Grey.grey_14 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: p120 },
  gap: { width: p30 },
  mark: { width: p80, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', paddingLeft: p8 },
  box: { width: p36, height: p36 },
  name: { width: nameWidth, paddingRight: p20 },
  bold: { fontWeight: 'bold' },
  product: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: p20 },
  picture: { marginRight: p20, borderRadius: p8, overflow: 'hidden' },
  small: { width: p80, height: p80 },
  medium: { width: p120, height: p120 },
  large: { width: PreDimens.p150, height: PreDimens.p150 },
  badge: { width: p60, height: p32 },
  lines: { flex: 1, gap: p6 },
  titleLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: p8 },
  label: { width: PreDimens.p70, height: PreDimens.p28 },
  text: { lineHeight: p34 },
  line: { flexDirection: 'row', alignItems: 'center', gap: p4 },
  icon: { width: p24, height: p24 },
  warning: { flexShrink: 1 },
  action: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: p20,
    paddingRight: p26,
  },
  child: { flexDirection: 'row', marginTop: -p20, marginRight: p30 },
});
