import { NavigationBar } from 'dovra-design';
import { DialogWindow, Press } from 'dovra-design/core';
import { PreColors, PreDimens, type ScreenProps } from 'pre_box';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { GradientView } from '@/component/basic/GradientView';
import { DecorationModuleImages } from '@/component/res';
import { useBack } from '@/component/useBack';
import { listOf } from '@/services';
import { looks } from '@/shared/goodsOrder/looks';
import type { MemberOrder, MemberPackage } from '../MemberOrder';
import { PackageCard } from './PackageCard';

export interface PlusListParams {
  data: MemberOrder;
}

export default function PlusListPage({ navigation }: ScreenProps<PlusListParams>) {
  const packages = listOf(navigation.state.params?.data?.wzOrderItemVos);
  const [explained, setExplained] = useState<MemberPackage>();
  const back = useBack({ navigation });

  const card = (item: MemberPackage, index: number) => (
    <PackageCard key={index} item={item} onPress={() => setExplained(item)} />
  );
  return (
    <View style={looks.page}>
      <NavigationBar title="PLUS会员服务" onLeftClick={back} />
      <ScrollView>
        {packages.length > 0 && (
          <GradientView color={[PreColors.Orange.orange_13, PreColors.Orange.orange_1]} style={styles.box}>
            <View style={[looks.row, styles.heading]}>
              <Image
                source={DecorationModuleImages.title_left}
                resizeMode="contain"
                style={styles.ornament}
              />
              <Text style={styles.headingText}>专属会员服务</Text>
              <Image
                source={DecorationModuleImages.title_right}
                resizeMode="contain"
                style={styles.ornament}
              />
            </View>
            {packages.map(card)}
          </GradientView>
        )}
      </ScrollView>
      <PackageDialog item={explained} onClose={() => setExplained(undefined)} />
    </View>
  );
}

const PackageDialog = ({ item, onClose }: { item?: MemberPackage; onClose(): void }) => (
  <DialogWindow
    visible={Boolean(item)}
    label={item?.skuName}
    shade={PreColors.modal_transparent}
    onBack={onClose}
  >
    <View style={styles.dialog}>
      <Text style={[styles.headingText, styles.dialogTitle]}>{item?.skuName}</Text>
      <ScrollView style={styles.rights}>
        <Text style={[looks.title, styles.section]}>权益说明</Text>
        <Text style={looks.text}>{item?.skuRemark}</Text>
        <Text style={[looks.title, styles.section]}>使用方式</Text>
        <Text style={looks.text}>{item?.useRemark}</Text>
      </ScrollView>
      <Press aria-label="关闭" onPress={onClose} style={styles.close}>
        <Image source={DecorationModuleImages.right_close} style={styles.closeMark} />
      </Press>
    </View>
  </DialogWindow>
);

const styles = StyleSheet.create({
  box: { margin: PreDimens.p24, paddingVertical: PreDimens.p30, borderRadius: PreDimens.p20 },
  heading: { justifyContent: 'center', gap: PreDimens.p20, marginBottom: PreDimens.p10 },
  headingText: { fontSize: PreDimens.p34, fontWeight: 'bold', color: PreColors.Brown.brown_4 },
  ornament: { width: PreDimens.p80, height: PreDimens.p24 },
  dialog: {
    width: PreDimens.p600,
    padding: PreDimens.p40,
    borderRadius: PreDimens.p20,
    backgroundColor: PreColors.white,
  },
  dialogTitle: { textAlign: 'center' },
  rights: { height: 200 },
  section: { marginTop: PreDimens.p30, marginBottom: PreDimens.p8 },
  close: { position: 'absolute', top: 0, right: 0, padding: PreDimens.p24 },
  closeMark: { width: PreDimens.p32, height: PreDimens.p32 },
});
