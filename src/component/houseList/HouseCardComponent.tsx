/*
 * Draws one house as a card that is pressed as a whole: name and action above, address and type
 * tag below. `isRepair` switches the action text and the address and drops the tag. `onPress` gets
 * back the very object passed as `data`, so a caller with a wider house type keeps its own fields.
 */
import { Icon } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';

/**
 * Null and undefined both count as missing, since `join` turns either into an empty string.
 */
type Part = string | number | null;

export interface ListedHouse {
  buildingName?: string;
  /** The card's action, worded by the service. */
  clickCopyWriter?: string;
  housingNum?: Part;
  unitNum?: Part;
  roomNum?: Part;
  /**
   * In square metres; null, an empty string or the number 0 leaves the size out of the address.
   */
  size?: Part;
  /**
   * Shown with 户型 at its end unless it contains that already: '两室一厅' becomes '两室一厅户型', while 'A户型'
   * stays as it is.
   */
  houseTypeName?: string | null;
  simpleMaintainAddress?: string;
}

interface Props<House> {
  data: House;
  /** Shows the repair address instead of numbers, size and type. */
  isRepair?: boolean;
  onPress(house: House): void;
}

/**
 * 3, 2, 501 and a size of 89 give '3-2-501  |  89m²'. A missing part keeps its dash, so 3, null
 * and 501 give '3--501'.
 */
function addressOf({ housingNum, unitNum, roomNum, size }: ListedHouse): string {
  return [housingNum, unitNum, roomNum].join('-') + (size ? `  |  ${size}m²` : '');
}

export function HouseCardComponent<House extends ListedHouse>({ data, isRepair, onPress }: Props<House>) {
  // Undefined in repair mode, so one check below covers that mode as well as a null or empty type
  // name.
  const type = isRepair ? undefined : data.houseTypeName;
  return (
    <Press onPress={() => onPress(data)} style={styles.card}>
      <View style={PreStyles.rowCenter}>
        <Icon name="top_home" size={16} color={PreColors.tvBlack4} />
        <Text numberOfLines={2} style={styles.name}>
          {data.buildingName}
        </Text>
        <Text style={styles.action}>{isRepair ? '查看' : data.clickCopyWriter}</Text>
        <Icon name="enter" size={10} color={PreColors.gray_three} />
      </View>
      <View style={styles.details}>
        <Text style={styles.address}>{isRepair ? data.simpleMaintainAddress : addressOf(data)}</Text>
        {type ? (
          <Text numberOfLines={1} style={styles.tag}>
            {type.includes('户型') ? type : `${type}户型`}
          </Text>
        ) : null}
      </View>
    </Press>
  );
}

const { p4, p10, p16, p20, p22, p26, p30, p32, p40, p180 } = PreDimens;

/**
 * `details` is indented by the icon's width of 16 plus the name's left margin, so that the address
 * starts below the name. The tag's width is capped, and the address shrinks to make room for it.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: p180,
    marginBottom: p20,
    padding: p30,
    justifyContent: 'center',
    backgroundColor: PreColors.white,
  },
  name: { flex: 1, marginHorizontal: p16, fontSize: p32, fontWeight: '500', color: PreColors.tvBlack4 },
  action: { marginRight: p10, fontSize: p26, color: PreColors.gray_three },
  details: { ...PreStyles.rowCenter, gap: p20, marginTop: p20, marginLeft: 16 + p16 },
  address: { flexShrink: 1, fontSize: p26, color: PreColors.warmGrey },
  tag: {
    maxWidth: PreDimens.fill_width / 2 - p40,
    paddingHorizontal: p10,
    paddingVertical: p4,
    borderRadius: p4,
    overflow: 'hidden',
    fontSize: p22,
    color: PreColors.white,
    backgroundColor: PreColors.Brown.brown_1,
  },
});
