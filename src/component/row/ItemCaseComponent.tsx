/*
 * Shows a design in a selectable row: picture, name with an optional style badge, descriptive
 * lines and a price. The type decides which lines and which price are taken from the record.
 * Choosing and opening are separate: the selector reports the record together with the header id,
 * while a press on the row passes on the record alone. The chosen state comes from the selection
 * props, so the parent has to update them after a choice.
 */
import { ImageBackground } from 'dovra-design';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ImageView } from '../basic/ImageView';
import { Code } from '../common/constants/Code';
import { ResImages } from '../res';
import { PriceText } from './PriceText';
import { isChosenRow, type RowId, type RowSelectionProps, selectorOf } from './rowSelection';
import { SelectableRow } from './SelectableRow';

/** A whole-home case or the design of one space. */
export interface CaseRecord {
  headImgUrl?: string | null;
  name?: string | null;
  /**
   * The text of the badge beside the name, not a React Native style. Without it the badge is left
   * out.
   */
  style?: string | null;
  category?: string | null;
  /**
   * Zero and null both give no furniture text, while 6 gives 共6件家具.
   */
  furnitureNum?: number | string | null;
  /** Of a case: what the whole set saves, such as "12%". */
  discount?: string | null;
  /**
   * Shown as 全屋价 for item_case. Every other type, including a missing one, shows spacePrice
   * instead.
   */
  price?: number | string | null;
  spaceName?: string | null;
  spacePrice?: number | string | null;
}

interface ItemCaseComponentProps<Case extends CaseRecord> extends RowSelectionProps {
  /** `item_case` or `item_space` of `Code`. */
  type?: number;
  rowData?: Case | null;
  /**
   * Without this callback the row receives no press handler at all.
   */
  onItemClick?: (record: Case) => void;
  onSelected?: (record: Case, headerId?: RowId) => void;
  style?: StyleProp<ViewStyle>;
}

const furnitureText = ({ furnitureNum }: CaseRecord) =>
  furnitureNum === 0 || furnitureNum == null ? '' : `共${furnitureNum}件家具`;

/**
 * Drops empty parts before joining, so a missing category leaves no leading spaces. With no parts
 * left, the text element is still drawn, but empty.
 */
const Line = ({ parts }: { parts: (string | null | undefined)[] }) => (
  <Text numberOfLines={1} style={PreStyles.tvGray24}>
    {parts.filter(Boolean).join('  ')}
  </Text>
);

/** A design in a list, to open or to choose. */
export function ItemCaseComponent<Case extends CaseRecord>(props: ItemCaseComponentProps<Case>) {
  const { type, rowData: record, onItemClick, onSelected } = props;
  if (!record) return null;
  // The discount line appears only outside item_space, and neither for an empty value nor for
  // exactly "0%". A value of "12%" reads 整套方案有12%优惠, with only the number coloured.
  const { discount } = record;
  const furniture = furnitureText(record);
  return (
    <SelectableRow
      height={PreDimens.p260}
      lineHeight={PreDimens.p222}
      selector={selectorOf(props)}
      isChosen={isChosenRow(props)}
      onSelect={() => onSelected?.(record, props.headerId)}
      onPress={onItemClick && (() => onItemClick(record))}
      style={props.style}
    >
      <ImageView uri={record.headImgUrl} style={styles.picture} />
      <View style={styles.texts}>
        <View style={PreStyles.row}>
          <Text numberOfLines={2} style={styles.name}>
            {record.name}
          </Text>
          {record.style ? (
            <ImageBackground source={ResImages.v2_bg_style} style={styles.style}>
              <Text numberOfLines={1} style={styles.styleText}>
                {record.style}
              </Text>
            </ImageBackground>
          ) : null}
        </View>
        {type === Code.item_space ? (
          <>
            <Line parts={[record.category]} />
            <Line parts={[record.spaceName, furniture]} />
          </>
        ) : (
          <>
            <Line parts={[record.category, furniture]} />
            {discount && discount !== '0%' ? (
              <Text style={PreStyles.tvGray24}>
                整套方案有<Text style={styles.discount}>{discount}</Text>优惠
              </Text>
            ) : null}
          </>
        )}
        {type === Code.item_case ? (
          <PriceText label="全屋价" amount={record.price} unit="元" />
        ) : (
          <PriceText label="空间价" amount={record.spacePrice} unit="元" />
        )}
      </View>
    </SelectableRow>
  );
}

/**
 * The name may shrink and is capped at p350, which leaves room for the badge of fixed width next
 * to it. The text column spreads its lines over the full height, so fewer lines mean wider
 * spacing.
 */
const styles = StyleSheet.create({
  picture: { width: PreDimens.p200, height: PreDimens.p200 },
  texts: { flex: 1, marginLeft: PreDimens.p20, justifyContent: 'space-between' },
  name: {
    ...PreStyles.tvBlack28,
    fontWeight: 'bold',
    flexShrink: 1,
    maxWidth: PreDimens.p350,
    marginRight: PreDimens.p12,
  },
  style: { ...PreStyles.center, width: PreDimens.p120, height: PreDimens.p34 },
  styleText: { fontSize: PreDimens.p20, color: PreColors.tv_light_orange },
  discount: { color: PreColors.tvOrange },
});
