import { PreColors, PreDimens, PreIcon, PreStyles } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { DebouncedTouchable } from '@/component/press';
import { Title } from '@/component/title';
import { InviteImages } from '../InviteImages';

export const OldUserWelfareView = ({ onBack, onInvite }: { onBack(): void; onInvite(): void }) => (
  <View style={styles.page}>
    <Title title="我的福利" onLeftClick={onBack} />
    <DebouncedTouchable onPress={onInvite} style={styles.row}>
      <Image source={InviteImages.hongbao} style={styles.icon} />
      <Text style={styles.name}>邀请好友</Text>
      <Text style={styles.note}>现金红包多邀多得</Text>
      <PreIcon name="enter" size={10} color={PreColors.warmGrey} />
    </DebouncedTouchable>
    <View style={styles.empty}>
      <Image source={InviteImages.empty_welfare} style={styles.picture} />
      <Text style={styles.note}>你还没有相关福利</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.Grey.grey_16 },
  row: {
    ...PreStyles.rowCenter,
    gap: PreDimens.p16,
    height: PreDimens.p120,
    paddingHorizontal: PreDimens.p40,
    backgroundColor: PreColors.white,
  },
  icon: { width: PreDimens.p40, height: PreDimens.p50 },
  name: { flex: 1, fontSize: PreDimens.p32, color: PreColors.tvBlack4 },
  note: { fontSize: PreDimens.p28, color: PreColors.warmGrey },
  empty: { alignItems: 'center', gap: PreDimens.p24, paddingTop: PreDimens.p240 },
  picture: { width: PreDimens.p280, height: PreDimens.p280 },
});
