/*
 * Shows who the order belongs to and which home it is for. The upper row has the name, the phone
 * number and, if the grade has an icon, a badge that opens the rights page. The lower rows give
 * the address and the details of the house.
 */
import { Icon } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { type Navigation, PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { Id } from '@/services';
import { RightsAction } from '../../../rights/RightsAction';
import { RightsGrade } from '../../../rights/RightsConst';
import type { FamilyOrderDetail } from '../FamilyOrderDetail';
import { Card, cardText } from './Card';

interface OrderUserCardProps extends Pick<FamilyOrderDetail, 'userInfo' | 'houseInfoResponseVo'> {
  orderId: Id;
  navigation: Pick<Navigation, 'push'>;
}

export function OrderUserCard({
  userInfo,
  houseInfoResponseVo: house,
  orderId,
  navigation,
}: OrderUserCardProps) {
  // A missing, zero or empty grade is treated as NORMAL. If the lookup gives no icon, the badge
  // and the way to the rights page are both left out.
  const gradeIcon = RightsAction.getOrderGradeIcon(userInfo?.gradeId || RightsGrade.NORMAL);
  // The comparison is strict, so only the number 4 opens MyOrderRightsPage. Both pages receive the
  // order id.
  const handleSkipRights = () =>
    navigation.push(userInfo?.rightsVersion === 4 ? 'MyOrderRightsPage' : 'MineRightsPage', { orderId });
  return (
    <Card>
      <View style={styles.row}>
        <Icon name="name" size={PreDimens.p32} color={PreColors.orange_10} />
        <Text style={cardText.strong}>{userInfo?.userName}</Text>
        <Text style={[cardText.note, styles.mobile]}>{userInfo?.mobile}</Text>
        {gradeIcon ? (
          <Press aria-label="订单权益" onPress={handleSkipRights}>
            <Image source={gradeIcon} style={styles.grade} />
          </Press>
        ) : null}
      </View>
      <View style={PreStyles.line} />
      <View style={styles.row}>
        <Icon name="top_home" size={PreDimens.p32} color={PreColors.orange_10} />
        <Text style={cardText.strong}>{house?.buildingAddress}</Text>
      </View>
      <View style={[styles.row, styles.indented]}>
        {house?.housePattern ? <Text style={cardText.tag}>{house.houseName}</Text> : null}
        <Text style={cardText.note}>{`${house?.houseFullName ?? ''} | ${house?.houseArea ?? ''}`}</Text>
      </View>
    </Card>
  );
}

/**
 * The indent of p44 is the p32 icon plus the p12 gap, which lines the house details up with the
 * address above. The growing phone number pushes the badge to the right end.
 */
const styles = StyleSheet.create({
  row: { ...PreStyles.rowCenter, gap: PreDimens.p12 },
  indented: { marginLeft: PreDimens.p44 },
  mobile: { flexGrow: 1 },
  grade: { width: PreDimens.p152, height: PreDimens.p44 },
});
