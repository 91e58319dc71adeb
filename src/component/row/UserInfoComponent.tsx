/*
 * Shows a card about a customer: name and phone, building address, details of the house and, if
 * known, the sum received. The whole card depends on the record being there, while inside it just
 * the house tag and the sum are left out when they have no value. The other fields go straight
 * into their texts, so a missing one leaves an empty text in its place. Nothing is stored or
 * fetched here.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { ResImages } from '../res';

/**
 * Every field may be missing or null, so a partly filled record can be passed as it is.
 */
interface CustomerRecord {
  userName?: string | null;
  /** With its middle digits hidden. */
  hideMobileNum?: string | null;
  /**
   * Its row and icon are drawn even without an address; the text takes the remaining width, so a
   * long address wraps beside the icon.
   */
  buildingAddress?: string | null;
  houseFullName?: string | null;
  houseArea?: string | null;
  housePattern?: string | null;
  /**
   * Drawn as a coloured tag, which null or an empty string removes entirely; otherwise the tag's
   * padding and background would show as an empty patch.
   */
  houseName?: string | null;
  /** What was paid so far, in yuan. */
  amount?: number | string | null;
}

/**
 * Gives the card's icons one size and one gap to the text that follows.
 */
const Icon = ({ source }: { source: ImageSourcePropType }) => <Image source={source} style={styles.icon} />;

/** The customer of a whole-home order, with the house and what was paid. */
export const UserInfoComponent = ({
  userInfo,
  style,
}: {
  /**
   * Without a record nothing is rendered, not even the card's margins. In a record, an amount of 0
   * still shows its line, because only null and undefined are left out.
   */
  userInfo?: CustomerRecord | null;
  style?: StyleProp<ViewStyle>;
}) =>
  userInfo ? (
    <View style={[styles.card, style]}>
      <View style={PreStyles.rowCenter}>
        <Icon source={ResImages.all_person} />
        <Text style={PreStyles.tvBlack28}>{userInfo.userName}</Text>
        <Text style={[PreStyles.tvSmallGrayLight, styles.phone]}>{userInfo.hideMobileNum}</Text>
      </View>
      <View style={[PreStyles.rowCenter, styles.next]}>
        <Icon source={ResImages.v1_icon_building} />
        <Text style={[PreStyles.tvBlack28, styles.address]}>{userInfo.buildingAddress}</Text>
      </View>
      <View style={styles.house}>
        <View style={PreStyles.rowCenter}>
          <Text style={PreStyles.tvGray24}>{userInfo.houseFullName}</Text>
          <Text style={[PreStyles.tvSmallGrayLight, styles.area]}>{userInfo.houseArea}</Text>
        </View>
        <View style={PreStyles.rowCenter}>
          {userInfo.houseName ? <Text style={styles.tag}>{userInfo.houseName}</Text> : null}
          <Text style={PreStyles.tvSmallGrayLight}>{userInfo.housePattern}</Text>
        </View>
      </View>
      {userInfo.amount == null ? null : (
        <View style={[PreStyles.rowCenter, styles.next]}>
          <Icon source={ResImages.v1_money} />
          <Text style={PreStyles.tvBlack28}>已收金额{userInfo.amount}元</Text>
        </View>
      )}
    </View>
  ) : null;

const styles = StyleSheet.create({
  card: {
    marginVertical: PreDimens.p20,
    padding: PreDimens.p30,
    borderRadius: PreDimens.p2,
    backgroundColor: PreColors.white,
  },
  icon: { width: PreDimens.p32, height: PreDimens.p32, marginRight: PreDimens.p8 },
  next: { marginTop: PreDimens.p40 },
  phone: { marginLeft: PreDimens.p10 },
  address: { flex: 1 },
  house: { gap: PreDimens.p12, marginTop: PreDimens.p12, marginLeft: PreDimens.p40 },
  area: { marginLeft: PreDimens.p60 },
  tag: {
    fontSize: PreDimens.p20,
    marginRight: PreDimens.p20,
    paddingHorizontal: PreDimens.p10,
    paddingVertical: PreDimens.p4,
    borderRadius: PreDimens.p2,
    overflow: 'hidden',
    color: PreColors.white,
    backgroundColor: PreColors.bgLighOrange7,
  },
});
