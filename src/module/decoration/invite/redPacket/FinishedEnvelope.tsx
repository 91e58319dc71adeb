import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { InviteImages } from '../InviteImages';
import type { EnvelopeMotion } from './EnvelopeMotion';
import { EnvelopeText, PictureButton, TitlePicture } from './envelopeParts';
import { OpenEnvelope } from './OpenEnvelope';

interface FinishedEnvelopeProps {
  amount: number;
  moneyTotal: number;
  phone: string;
  motion: EnvelopeMotion;
  onSeeAll(): void;
  onInvite(): void;
}

export const FinishedEnvelope = ({
  amount,
  moneyTotal,
  phone,
  motion,
  onSeeAll,
  onInvite,
}: FinishedEnvelopeProps) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
    <TitlePicture />
    <OpenEnvelope amount={amount} motion={motion}>
      <EnvelopeText>红包已全部拆开啦！</EnvelopeText>
      <View style={styles.buttons}>
        <PictureButton
          label="查看全部红包"
          source={InviteImages.button_more}
          onPress={onSeeAll}
          style={styles.button}
        />
        <PictureButton
          label="继续邀请好友"
          source={InviteImages.button_friends}
          onPress={onInvite}
          style={styles.button}
        />
      </View>
      <View style={styles.card}>
        <Image source={InviteImages.card} style={[StyleSheet.absoluteFill, styles.cardSize]} />
        <Text style={styles.label}>红包总金额</Text>
        <View style={styles.sum}>
          <Text style={styles.through}>{`您通过邀请好友${phone}共获得现金奖励:`}</Text>
          <Text style={styles.total}>{`${moneyTotal}元`}</Text>
        </View>
      </View>
    </OpenEnvelope>
  </ScrollView>
);

const cardSize = { width: PreDimens.p580, height: PreDimens.p220 };

const styles = StyleSheet.create({
  content: { height: Math.max(PreDimens.fill_height + PreDimens.p40, PreDimens.p1400) },
  buttons: { flexDirection: 'row', gap: PreDimens.p20 },
  button: { width: PreDimens.p280, height: PreDimens.p88 },
  cardSize,
  card: { ...PreStyles.rowCenter, ...cardSize },
  label: {
    width: PreDimens.p160,
    paddingHorizontal: PreDimens.p30,
    fontSize: PreDimens.p30,
    fontWeight: 'bold',
    textAlign: 'center',
    color: PreColors.Brown.brown_5,
  },
  sum: { flex: 1, paddingHorizontal: PreDimens.p30 },
  through: { fontSize: PreDimens.p24, color: PreColors.Brown.brown_5 },
  total: { marginTop: PreDimens.p8, fontSize: PreDimens.p52, fontWeight: 'bold', color: PreColors.Red.red_1 },
});
