import { PreColors, PreDimens, PreImage, PreStyles, PreTouchLayout } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { Activity } from '../order/promotion/Promotion';
import { ModuleImages } from './ModuleImages';

interface MarketingActivityListProps {
  list?: Activity[];
  /** "inActivity" shows compact rows, anything else banner cards. */
  action?: string;
  itemClick(activity: Activity): void;
}

const JoinedRow = ({ activityName }: Activity) => (
  <View style={styles.row}>
    <Image source={ModuleImages.icon_activity_small} style={styles.icon} />
    <Text numberOfLines={1} style={styles.name}>
      {activityName}
    </Text>
    <Image source={ModuleImages.icon_right_arrow} style={styles.icon} />
  </View>
);

const BannerCard = ({ headBanner }: Activity) => (
  <PreImage uri={headBanner?.imgUrl} defaultImage={ModuleImages.default_img} style={styles.card} />
);

export function MarketingActivityList({ list = [], action, itemClick }: MarketingActivityListProps) {
  const Item = action === 'inActivity' ? JoinedRow : BannerCard;
  return list.map((activity, index) => (
    <PreTouchLayout
      key={activity.activityId ?? index}
      aria-label={activity.activityName}
      underlayColor={PreColors.transparent}
      onPress={() => itemClick(activity)}
    >
      <Item {...activity} />
    </PreTouchLayout>
  ));
}

const cardWidth = PreDimens.fill_width - PreDimens.p80;

const styles = StyleSheet.create({
  row: {
    ...PreStyles.rowCenter,
    gap: PreDimens.p20,
    height: PreDimens.p120,
    marginHorizontal: PreDimens.p40,
    borderBottomWidth: PreDimens.PIXEL,
    borderBottomColor: PreColors.line,
  },
  icon: { width: PreDimens.p32, height: PreDimens.p32 },
  name: { flex: 1, fontSize: PreDimens.p30, color: PreColors.tvBlack4 },
  card: {
    alignSelf: 'center',
    width: cardWidth,
    height: cardWidth / 1.11,
    marginTop: PreDimens.p40,
    borderRadius: PreDimens.p10,
  },
});
