import { Dimens } from 'dovra-design';
import { DialogWindow, Picture, Press } from 'dovra-design/core';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { listOf } from '@/services';
import { colors, look } from '../look';
import { right_icon } from '../UserImages';
import type { SignInfo } from './PointsApi';
import * as PointsImages from './PointsImages';

const DAYS_IN_VIEW = 7;

function getSignInIcon(index: number, signInStatus?: number) {
  if (signInStatus) return PointsImages.signSuccess;
  return index < 3 ? PointsImages.unSignIn : PointsImages.unSignInMore;
}

export function StreakCard({ signInfo, onRecords }: { signInfo: SignInfo; onRecords(): void }) {
  const days = listOf(signInfo.signInDaysInfoList);
  return (
    <View style={styles.card}>
      <View style={[look.row, styles.line]}>
        <Image source={PointsImages.money} style={styles.coin} />
        <Text style={[look.text, look.fill]}>
          已经连续签到
          <Text
            style={[look.title, look.orange]}
          >{` ${signInfo.activityTaskRecordDto?.continuousNum || ''}`}</Text>
          {' 天'}
        </Text>
        <Press guard={500} style={[look.row, styles.line]} onPress={onRecords}>
          <Text style={look.note}>积分明细</Text>
          <Image source={right_icon} style={styles.arrow} />
        </Press>
      </View>
      <ScrollView
        horizontal
        scrollEnabled={days.length > DAYS_IN_VIEW}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.days}
      >
        {days.map(({ signInStatus, integral }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a card is known by its day
          <View key={index} style={styles.day}>
            <Picture source={getSignInIcon(index, signInStatus)} style={StyleSheet.absoluteFill} />
            <Text style={[look.note, signInStatus ? look.white : look.orange]}>{`+${integral ?? 0}`}</Text>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

export const SignInAward = ({
  record,
  close,
}: {
  record: SignInfo['activityTaskRecordDto'];
  close(): void;
}) => (
  <DialogWindow visible shade="rgba(0, 0, 0, 0.8)" onBack={close}>
    <View style={look.centred}>
      <Press aria-label="关闭" style={styles.close} onPress={close}>
        <Image source={PointsImages.close} style={styles.closeIcon} />
      </Press>
      <Image source={PointsImages.signInAlert} style={styles.award} />
      <Text
        style={[look.title, look.white, styles.awardText]}
      >{`Kel积分+${record?.awardIntegral ?? ''}`}</Text>
      <Text style={[look.text, look.white]}>{`连续签到${record?.continuousNum || ''}天`}</Text>
    </View>
  </DialogWindow>
);

const styles = StyleSheet.create({
  card: {
    gap: Dimens.p28,
    marginHorizontal: Dimens.p30,
    marginBottom: Dimens.p30,
    padding: Dimens.p30,
    borderRadius: Dimens.p20,
    backgroundColor: 'white',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.paleAmber,
  },
  line: { gap: Dimens.p12 },
  coin: { width: Dimens.p40, height: Dimens.p40 },
  arrow: { width: 6, height: 12 },
  days: { gap: Dimens.p16 },
  day: {
    width: Dimens.p76,
    height: Dimens.p104,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: Dimens.p6,
  },
  close: { alignSelf: 'flex-end' },
  closeIcon: { width: Dimens.p56, height: Dimens.p56 },
  award: { width: Dimens.p480, height: Dimens.p400 },
  awardText: { marginVertical: Dimens.p16, fontSize: Dimens.p48 },
});
