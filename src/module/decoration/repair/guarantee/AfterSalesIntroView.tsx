import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { AfterSalesImages } from '@/component/res';
import { ServiceCallBar } from './ServiceCallWindow';

const promises = [
  { picture: AfterSalesImages.soft_outfit, name: '软装', term: '两年保修服务' },
  { picture: AfterSalesImages.repair_guarantee, name: '表面工程', term: '两年保修服务' },
  { picture: AfterSalesImages.hydro_repair, name: '水电', term: '五年保修服务' },
  { picture: AfterSalesImages.quick_feedback, name: '极速反馈' },
  { picture: AfterSalesImages.quality_guarantee, name: '正品保证' },
];

/** For a customer whose home has not been handed over yet. */
export const AfterSalesIntroView = () => (
  <>
    <ScrollView style={styles.page}>
      <Text style={styles.banner}>您的新家交付完成后即可享受保修服务。</Text>
      <View style={styles.card}>
        <View style={styles.headingRow}>
          <View style={styles.smallDot} />
          <View style={styles.dot} />
          <Text style={styles.heading}>我们承诺</Text>
          <View style={styles.dot} />
          <View style={styles.smallDot} />
        </View>
        <View style={styles.promises}>
          {promises.map(({ picture, name, term }) => (
            <View key={name} style={styles.promise}>
              <Image source={picture} style={styles.picture} />
              <Text style={styles.name}>{name}</Text>
              {term ? <Text style={PreStyles.tvSmallGrayLight}>{term}</Text> : null}
            </View>
          ))}
        </View>
      </View>
    </ScrollView>
    <ServiceCallBar text="联系我们" />
  </>
);

const styles = StyleSheet.create({
  page: { backgroundColor: PreColors.bgGray1 },
  banner: {
    height: PreDimens.p280,
    paddingTop: PreDimens.p70,
    textAlign: 'center',
    fontSize: PreDimens.p30,
    color: PreColors.white,
    backgroundColor: PreColors.light_orange,
  },
  card: {
    marginTop: -PreDimens.p110,
    marginHorizontal: PreDimens.p30,
    paddingVertical: PreDimens.p50,
    borderRadius: PreDimens.p16,
    backgroundColor: PreColors.white,
  },
  headingRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: PreDimens.p12 },
  heading: {
    paddingHorizontal: PreDimens.p10,
    fontWeight: 'bold',
    fontSize: PreDimens.p34,
    color: PreColors.tvBlack,
  },
  dot: {
    width: PreDimens.p14,
    height: PreDimens.p14,
    borderRadius: PreDimens.p7,
    backgroundColor: PreColors.light_orange,
  },
  smallDot: {
    width: PreDimens.p8,
    height: PreDimens.p8,
    borderRadius: PreDimens.p4,
    backgroundColor: PreColors.light_orange,
  },
  promises: { flexDirection: 'row', flexWrap: 'wrap' },
  promise: { width: '33.3%', alignItems: 'center', gap: PreDimens.p8, marginTop: PreDimens.p56 },
  picture: { width: PreDimens.p100, height: PreDimens.p100 },
  name: { fontSize: PreDimens.p28, color: PreColors.tvBlack },
});
