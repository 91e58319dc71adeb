import { PreColors, PreDimens, PreStyles, type ScreenProps } from 'pre_box';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { paramsOf } from '@/component/page/paramsOf';
import { ItemSoftOrderComponent } from '@/component/row/ItemSoftOrderComponent';
import { Title } from '@/component/title';
import { cardText } from '../cards/Card';
import type { HardIncrement, IncrementItemInfo } from '../WholeOrder';

export interface IncrementListParams {
  incrementItemInfo: IncrementItemInfo;
}

interface SectionProps<Row> {
  title: string;
  rows?: Row[] | null;
  renderRow(row: Row): ReactNode;
}

const Section = <Row,>({ title, rows, renderRow }: SectionProps<Row>) =>
  rows?.length ? (
    <View style={styles.section}>
      <Text style={[cardText.strong, styles.padded]}>{title}</Text>
      <View style={PreStyles.line} />
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the lines have no id
        <View key={index}>
          {renderRow(row)}
          <View style={[PreStyles.line, index < rows.length - 1 && styles.indented]} />
        </View>
      ))}
    </View>
  ) : null;

const hardRow = ({ hardItemName, hardCount, measure }: HardIncrement) => (
  <View style={[PreStyles.space_between, styles.padded]}>
    <Text style={cardText.value}>{hardItemName}</Text>
    <Text style={cardText.note}>
      {hardCount}
      {measure}
    </Text>
  </View>
);

/** What was added to the order and what was taken out. */
export default function IncrementListPage(props: ScreenProps<IncrementListParams>) {
  const { softProductInfoList, hardChargeInfoList, hardReductionInfoList } =
    paramsOf(props).incrementItemInfo ?? {};
  return (
    <View style={styles.page}>
      <Title {...props} title="增减项目" />
      <ScrollView>
        <Section
          title="软装增项"
          rows={softProductInfoList}
          renderRow={(row) => <ItemSoftOrderComponent rowData={row} />}
        />
        <Section title="硬装增项" rows={hardChargeInfoList} renderRow={hardRow} />
        <Section title="硬装减项" rows={hardReductionInfoList} renderRow={hardRow} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PreColors.bg },
  section: { marginBottom: PreDimens.p20, backgroundColor: PreColors.white },
  padded: { padding: PreDimens.p30 },
  indented: { marginLeft: PreDimens.p20 },
});
