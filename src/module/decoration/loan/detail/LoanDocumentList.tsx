import { PreDimens, PreStyles } from 'pre_box';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { texts } from '@/component/form/looks';
import * as LoanImages from '../LoanImages';

type Document = [name: string, picture: ImageSourcePropType];

const forEverybody: Document[] = [
  ['身份证', LoanImages.identity_card],
  ['户口本', LoanImages.household_register],
  ['购房合同', LoanImages.buy_house_contract],
  ['购房发票', LoanImages.buy_house_certify],
  ['收入证明', LoanImages.income_certificate],
  ['Kelvra生活Tavora协议', LoanImages.kelvra_contract],
  ['Kelvra生活首付款pos单', LoanImages.pos],
];

const forMarried: Document[] = [
  ['结婚证', LoanImages.marriage_certificate],
  ['夫妻双方收入证明', LoanImages.income_certificate],
];

export function LoanDocumentList({ hasApplied = false }: { hasApplied?: boolean }) {
  const renderDocument = ([name, picture]: Document) =>
    hasApplied ? (
      <View key={name} style={styles.row}>
        <Image source={picture} style={styles.picture} />
        <Text style={texts.body}>{name}</Text>
      </View>
    ) : (
      <Text key={name} style={texts.note}>
        · {name}
      </Text>
    );
  return (
    <View>
      {forEverybody.map(renderDocument)}
      <Text style={[texts.note, styles.hint]}>
        {hasApplied ? '已婚业主需额外准备' : '已婚业主需额外准备：'}
      </Text>
      {forMarried.map(renderDocument)}
    </View>
  );
}

const { p16, p24, p48 } = PreDimens;

const styles = StyleSheet.create({
  row: { ...PreStyles.rowCenter, gap: p24, paddingTop: p16 },
  picture: { width: p48, height: p48 },
  hint: { marginTop: p16 },
});
