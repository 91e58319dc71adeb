import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import { Title } from '@/component/title';
import { useBack } from '@/component/useBack';
import { Page } from '@/services/tracking';
import { ServiceCallBar } from './ServiceCallWindow';

const promises = [
  [AfterSalesImages.two_year_guarantee, '表面工程保修'],
  [AfterSalesImages.five_year_guarantee, '隐蔽工程保修'],
  [AfterSalesImages.two_year_guarantee, '软装家具保修'],
  [AfterSalesImages.twenty_four_hours, '极速响应时间'],
] as const;

const exclusions = [
  '1. 非从本公司购买的材料发生故障或损坏；',
  '2. 人为损坏，或因使用、保养不当造成的损坏；',
  '3. 因自然灾害、电压异常造成的损坏。',
];

function GuaranteePolicyPage({ navigation }: ScreenProps) {
  const back = useBack({ navigation }, { to: 'pop' });
  return (
    <View style={PreStyles.container}>
      <Title title="保修政策" onLeftClick={back} />
      <ScrollView contentContainerStyle={styles.column}>
        <View style={styles.promises}>
          {promises.map(([picture, label]) => (
            <View key={label} style={styles.promise}>
              <Image source={picture} style={styles.picture} />
              <Text style={styles.text}>{label}</Text>
            </View>
          ))}
        </View>
        <View style={PreStyles.centerRow}>
          <Image source={AfterSalesImages.guarantee_tip} style={styles.tipIcon} />
          <Text numberOfLines={1} style={styles.tip}>
            保修期自竣工之日起计算，仅决算清单内的项目可报修
          </Text>
        </View>
        <Text style={styles.text}>
          在正常使用的情况下，经本公司质检人员确认，因施工工艺或材料质量造成的故障与损坏，我们将免费维修。客户自购或委托代购的产品不在保修范围内。
        </Text>
        <View style={styles.exclusions}>
          <Text style={styles.heading}>以下情况将不能享受免费服务：</Text>
          {exclusions.map((line) => (
            <Text key={line} style={styles.text}>
              {line}
            </Text>
          ))}
          <Text style={styles.text}>如有任何疑问，请联系Kelvra客户服务部。</Text>
        </View>
      </ScrollView>
      <ServiceCallBar text=" 联系客服（08:30-20:00）" />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: PreDimens.p30, padding: PreDimens.p30 },
  promises: { flexDirection: 'row', flexWrap: 'wrap' },
  promise: { width: '50%', alignItems: 'center', gap: PreDimens.p12, paddingVertical: PreDimens.p20 },
  picture: { width: PreDimens.p80, height: PreDimens.p100 },
  tipIcon: { width: PreDimens.p24, height: PreDimens.p24, marginRight: PreDimens.p8 },
  tip: { fontSize: PreDimens.p22, color: PreColors.light_orange },
  text: { lineHeight: PreDimens.p44, fontSize: PreDimens.p26, color: PreColors.tvGray },
  exclusions: {
    gap: PreDimens.p8,
    padding: PreDimens.p30,
    borderRadius: PreDimens.p12,
    backgroundColor: PreColors.bgGray1,
  },
  heading: {
    marginBottom: PreDimens.p8,
    fontWeight: 'bold',
    fontSize: PreDimens.p28,
    color: PreColors.tvBlack,
  },
});

export default Page({ name: '极速报修-政策' })(GuaranteePolicyPage);
