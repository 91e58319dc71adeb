import { ImageBackground, PreColors, PreDimens, PreStyles } from 'pre_box';
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import { type CachedChoices, chosenAddBags, chosenUpgrades } from '../actions/cachedChoices';
import * as DnaModuleImages from '../DnaModuleImages';
import type { FurnitureChoice } from '../furniture/softGroups';
import { ItemCommitAddBagComponent, ItemCommitFurnitureComponent, ItemCommitUpgradeComponent } from './rows';

interface OrderCardProps extends CachedChoices {
  furniture: FurnitureChoice[];
  total: number | null;
}

const Section = ({ label, children }: { label: string; children?: ReactNode }) => (
  <>
    <Image source={DnaModuleImages.dotted} resizeMode="repeat" style={styles.rule} />
    <Text style={styles.label}>{label}</Text>
    {children}
  </>
);

const Total = ({
  name,
  price,
  isBold,
}: {
  name?: string;
  price?: number | string | null;
  isBold?: boolean;
}) => (
  <View style={styles.total}>
    <Text style={[PreStyles.tvBlack32, styles.name, isBold && styles.bold]}>{name}</Text>
    <Text style={PreStyles.tvBlack32}>
      <Text style={styles.bold}>{price || ' - '}</Text>元
    </Text>
  </View>
);

export function OrderCard({
  furniture,
  total,
  selectedCaseDataSource,
  upgradesList,
  addBagDataSource,
}: OrderCardProps) {
  const scheme = selectedCaseDataSource?.programListModel;
  const upgrades = withKeys(chosenUpgrades(upgradesList));
  const addBags = withKeys(chosenAddBags(addBagDataSource));
  return (
    <View style={styles.card}>
      <Image source={DnaModuleImages.bg_card_top} resizeMode="stretch" style={styles.edge} />
      <ImageBackground source={DnaModuleImages.bg_card_middle} style={styles.content}>
        <Text style={styles.heading}>请确认您的方案明细</Text>
        {furniture.length > 0 ? (
          <Section label="已替换家具">
            {withKeys(furniture).map(({ item, key }) => (
              <ItemCommitFurnitureComponent key={key} {...item} />
            ))}
          </Section>
        ) : null}
        {upgrades.length + addBags.length > 0 ? (
          <Section label="已选配">
            {upgrades.map(({ item, key }) => (
              <ItemCommitUpgradeComponent key={key} rowData={item} />
            ))}
            {addBags.map(({ item, key }) => (
              <ItemCommitAddBagComponent key={key} rowData={item} />
            ))}
          </Section>
        ) : null}
        <Section label="基础方案">
          <Total name={scheme?.name} price={scheme?.discountPrice} />
        </Section>
        <View style={PreStyles.line} />
        <Total name="总价" price={total} isBold />
      </ImageBackground>
      <Image source={DnaModuleImages.bg_card_bottom} resizeMode="stretch" style={styles.edge} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { margin: PreDimens.p30 },
  edge: { width: '100%', height: PreDimens.p24 },
  content: { paddingHorizontal: PreDimens.p30, backgroundColor: PreColors.white },
  heading: {
    ...PreStyles.tvBlack32Bold,
    paddingTop: PreDimens.p10,
    paddingBottom: PreDimens.p30,
    textAlign: 'center',
  },
  rule: { width: '100%', height: 1, marginTop: -1, backgroundColor: PreColors.white },
  label: { ...PreStyles.tvSmallGrayLight, marginTop: PreDimens.p24 },
  total: {
    ...PreStyles.space_between,
    alignItems: 'center',
    gap: PreDimens.p20,
    minHeight: PreDimens.p100,
  },
  name: { flexShrink: 1 },
  bold: { fontWeight: 'bold' },
});
