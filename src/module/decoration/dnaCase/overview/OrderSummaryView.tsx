/*
 * Renders the summary of an order, which MyDnaCasePage places below its room list. It reads two
 * forms of the same order: the raw record for the outline, and the lists that constructShowData
 * prepared for upgrades, add-on bags and extra options. The outline and the extra options drop out
 * when their data is missing, while the box for upgrades and bags and the footer are rendered in
 * every case.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { ItemCommitAddBagComponent, ItemCommitUpgradeComponent } from '../commit/rows';
import { styleLine } from '../components/texts';
import * as DnaModuleImages from '../DnaModuleImages';
import { checkHasExtraCaseInfo, type ExtraOption, type OrderedCase, type OrderSummary } from './orderedCase';

/**
 * The children land inside a Text, so they should be strings or Text elements; the price line
 * nests one to colour the amount.
 */
const Line = ({ icon, children }: { icon: ImageSourcePropType; children: ReactNode }) => (
  <View style={styles.line}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.lineText}>{children}</Text>
  </View>
);

function Outline({ userInfo = {}, solutionOrderInfo: solution, totalPrice }: OrderedCase) {
  // The address line joins these parts without separators, and a missing part adds nothing, but
  // the comma stays. 云栖澜庭, 2-1-1201, B1户型 and 98㎡ give 云栖澜庭2-1-1201，B1户型98㎡.
  const { buildingName, houseFullName, houseName, houseArea } = userInfo;
  return (
    <View style={styles.outline}>
      <Text style={PreStyles.tvBlack32Bold}>方案概括</Text>
      <Line icon={DnaModuleImages.house_type}>
        {[buildingName, houseFullName, '，', houseName, houseArea].join('')}
      </Line>
      {solution ? (
        <Line icon={DnaModuleImages.case_type}>
          {styleLine({
            seriesName: solution.seriesName,
            programListModel: { style: solution.styleNameList?.[0] },
          })}
        </Line>
      ) : null}
      <View style={styles.priceLine}>
        <Line icon={DnaModuleImages.total_price}>
          <Text>
            最终价格为：<Text style={styles.price}>{totalPrice}元</Text>
          </Text>
        </Line>
      </View>
    </View>
  );
}

/**
 * An upgradeFee of 300 reads 选装费用：￥300元. The description takes a line only when there is one.
 */
const ExtraRow = ({ categoryName, productDesc, roomName, upgradeFee }: ExtraOption) => (
  <View style={styles.extra}>
    <Text style={PreStyles.tvBlack28}>{categoryName}</Text>
    {productDesc ? <Text style={PreStyles.tvGray24}>{productDesc}</Text> : null}
    <Text style={PreStyles.tvGray24}>包含空间：{roomName}</Text>
    <Text style={PreStyles.tvGray24}>选装费用：￥{upgradeFee}元</Text>
  </View>
);

/**
 * dataUserInfo only decides whether the outline appears; its content comes from record, which also
 * holds the solution and the total price.
 */
export function OrderSummaryView({ record, summary }: { record: OrderedCase; summary: OrderSummary }) {
  // constructShowData replaces a missing list with an empty one, so length and withKeys need no
  // guard here.
  const extras = summary.dataSelectedExtraUpdatePatch;
  return (
    <>
      {summary.dataUserInfo ? <Outline {...record} /> : null}
      <View style={styles.options}>
        {withKeys(summary.dataSelectedUpdatePatch).map(({ item, key }) => (
          <ItemCommitUpgradeComponent key={key} rowData={item} />
        ))}
        {withKeys(summary.dataSelectedAddBag).map(({ item, key }) => (
          <ItemCommitAddBagComponent key={key} rowData={item} />
        ))}
      </View>
      {extras.length > 0 ? (
        <View style={styles.extras}>
          <Text style={PreStyles.tvBlack32Bold}>已选额外标准选配项</Text>
          {withKeys(extras).map(({ item, key }) => (
            <ExtraRow key={key} {...item} />
          ))}
        </View>
      ) : null}
      <View style={styles.footer}>
        {checkHasExtraCaseInfo(summary) ? <View style={styles.strip} /> : null}
      </View>
    </>
  );
}

/**
 * The footer's height is fixed, so the summary ends with the same space whether or not the strip
 * is drawn in it. In extras, paddingBottom has to follow the spread, or a value from
 * PreStyles.padding could replace the 0.
 */
const styles = StyleSheet.create({
  options: { paddingHorizontal: PreDimens.p30, backgroundColor: PreColors.white },
  outline: { ...PreStyles.padding, marginBottom: PreDimens.p20, gap: PreDimens.p20 },
  line: { ...PreStyles.rowCenter, gap: PreDimens.p16 },
  icon: { width: PreDimens.p32, height: PreDimens.p32 },
  lineText: { ...PreStyles.tvGray28, flex: 1 },
  priceLine: { marginVertical: PreDimens.p10 },
  price: { fontSize: PreDimens.p32, color: PreColors.tvOrange },
  extras: { ...PreStyles.padding, paddingBottom: 0, gap: PreDimens.p20 },
  extra: {
    padding: PreDimens.p24,
    gap: PreDimens.p8,
    borderWidth: 1,
    borderRadius: PreDimens.p8,
    borderColor: PreColors.line,
  },
  footer: { height: PreDimens.p180 },
  strip: { height: PreDimens.p56, backgroundColor: PreColors.white },
});
