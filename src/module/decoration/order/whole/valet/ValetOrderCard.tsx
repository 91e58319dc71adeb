/*
 * Shows the head of a valet order: its number, stage and status, then the customer, the address
 * and the house. The component keeps no state and opens no pages; the texts for stage and status
 * come from the helpers in `stage`, and the rest is read straight from the order.
 */
import { PreDimens, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ResImages } from '@/component/res';
import { Card, cardText, Perforation } from '../cards/Card';
import { stageName } from '../stage/orderStage';
import { getOrderStateContent } from '../stage/stageTexts';
import type { WholeOrder } from '../WholeOrder';

/**
 * An area of exactly "0平米" is treated as unknown and left out, so only the full house name remains
 * in that line; a missing name or area is dropped in the same way, without a stray separator.
 */
export function ValetOrderCard({ order }: { order: WholeOrder }) {
  // Falling back to an empty object lets the card render without user info; its fields are then
  // undefined and draw as empty text.
  const { userName, hideMobileNum, buildingAddress, houseFullName, houseArea, houseName, housePattern } =
    order.userInfo ?? {};
  const stage = stageName(order.state);
  // Stage and status share one line, which appears if either has text. The wide space between them
  // depends on the stage alone.
  const status = getOrderStateContent(order);
  return (
    <Card
      icon={ResImages.all_order}
      title={`Tavora订单 ${order.orderNum ?? ''}`}
      right={
        order.homeCarnivalFlag ? <Image source={ResImages.home_carnival_flag} style={styles.flag} /> : null
      }
    >
      {stage || status ? (
        <Text style={[cardText.note, styles.indented]}>
          <Text style={cardText.orange}>{stage}</Text>
          {stage ? '　' : ''}
          {status}
        </Text>
      ) : null}
      <Perforation />
      <View style={styles.row}>
        <Image source={ResImages.all_person} style={styles.icon} />
        <Text style={cardText.value}>{userName}</Text>
        <Text style={cardText.note}>{hideMobileNum}</Text>
      </View>
      <View style={styles.row}>
        <Image source={ResImages.v1_icon_building} style={styles.icon} />
        <Text style={cardText.value}>{buildingAddress}</Text>
      </View>
      <View style={[styles.house, styles.indented]}>
        <Text style={cardText.note}>
          {[houseFullName, houseArea !== '0平米' && houseArea].filter(Boolean).join('　')}
        </Text>
        <View style={styles.row}>
          {houseName ? <Text style={cardText.tag}>{houseName}</Text> : null}
          <Text style={cardText.note}>{housePattern}</Text>
        </View>
      </View>
    </Card>
  );
}

const { p12, p32 } = PreDimens;

/**
 * `indented` equals the icon width plus the gap of `row`, so lines without an icon start flush
 * with the text beside the icons. Change the three together.
 */
const styles = StyleSheet.create({
  flag: { width: PreDimens.p124, height: PreDimens.p48 },
  row: { ...PreStyles.rowCenter, gap: p12 },
  icon: { width: p32, height: p32 },
  indented: { marginLeft: p32 + p12 },
  house: { gap: p12, marginTop: -PreDimens.p8 },
});
