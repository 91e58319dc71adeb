import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { ResStrings } from '@/component/common/constants/ResStrings';
import { withKeys } from '@/component/list/withKeys';
import type { Company } from '../order/ProductProgramFlowService';
import type { SearchEntry } from './projectSearch';

interface CompanyProps {
  company: Company;
  onBuilding(building: SearchEntry): void;
}

function TagComponent({ company: { buildingInfoList, companyName }, onBuilding }: CompanyProps) {
  if (!buildingInfoList?.length) return <Text style={styles.none}>{ResStrings.no_online_house}</Text>;
  return (
    <View style={styles.tags}>
      {withKeys(buildingInfoList).map(({ item: { buildingId, buildingName }, key }) => (
        <Press
          key={key}
          guard={500}
          onPress={() => onBuilding({ id: buildingId, name: buildingName ?? '', companyName })}
          style={styles.tag}
        >
          <Text style={PreStyles.tvBlack28}>{buildingName}</Text>
        </Press>
      ))}
    </View>
  );
}

export const ItemProjectCaseComponent = (props: CompanyProps) => (
  <View style={styles.card}>
    <View style={PreStyles.rowCenter}>
      <View style={styles.bar} />
      <Text style={PreStyles.tvBlack32Bold}>{props.company.companyName}</Text>
    </View>
    <TagComponent {...props} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: PreDimens.p30,
    marginBottom: PreDimens.p24,
    padding: PreDimens.p30,
    gap: PreDimens.p28,
    borderRadius: PreDimens.p16,
    backgroundColor: PreColors.white,
  },
  bar: {
    width: PreDimens.p6,
    height: PreDimens.p30,
    marginRight: PreDimens.p16,
    backgroundColor: PreColors.light_orange,
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: PreDimens.p20 },
  tag: {
    ...PreStyles.center,
    height: PreDimens.p64,
    paddingHorizontal: PreDimens.p24,
    borderWidth: PreDimens.PIXEL,
    borderRadius: PreDimens.p32,
    borderColor: PreColors.light_orange,
  },
  none: { ...PreStyles.tvNormalGrayLight, textAlign: 'center' },
});
