/*
 * Lays out a signed scheme as one scrolling list: the scheme's name, the service items, the spaces
 * with their hard and soft rows, and a closing note about the pictures. The record comes in
 * complete from the page; `SpaceBlock` has the row builders turn each space's raw items into rows,
 * which `SkuSection` displays. The outer component is memoized, which helps as long as the caller
 * passes the same `record` and `navigation` objects from render to render.
 */
import { Colors } from 'dovra-design';
import { Gradually } from 'dovra-design/core';
import { type Navigation, PreColors, PreDimens, PreStyles } from 'pre_box';
import { memo } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { HomeFrameConst } from '../../mainFrame/HomeFrameConst';
import { HomeDesignImages } from '../../res/HomeDesignImages';
import { ServiceItemBlock } from '../../solution/components/ServiceItemBlock';
import { ListSectionHeader } from '../components/ListSectionHeader';
import { SkuSection, sectionStyles } from '../components/SkuListRow';
import { SpacePictureHeader } from '../components/SpacePictureHeader';
import { contractHardRow, contractSoftRow, spacePictures } from '../rows/contractRows';
import { isWholeHouse } from '../rows/SkuRow';
import type { ChecklistRecord, ChecklistSpace } from '../types';

interface ContractChecklistProps {
  record: ChecklistRecord;
  /**
   * May be a number or text, as it comes from the route params.
   */
  purchaseType?: number | string;
  navigation: Pick<Navigation, 'navigate'>;
}

/**
 * With this `orderSource` the closing note about the pictures is left out.
 */
const PLACED_BY_STAFF = 6;
const { caseValet, goodsValet } = HomeFrameConst.PURCHASE_TYPE;

/**
 * One space with its picture and two lists. The whole house has no picture header, so its list
 * titles carry the prefix 全屋 to tell them from those of a single room.
 */
function SpaceBlock({
  space,
  navigation,
}: {
  space: ChecklistSpace;
  navigation: Pick<Navigation, 'navigate'>;
}) {
  // Worked out once, because the header and the rows of both lists use the same pictures.
  const pictures = spacePictures(space);
  const prefix = isWholeHouse(space) ? '全屋' : '';
  // A missing item list counts as an empty one, so `SkuSection` gets an array in any case.
  const hardRows = (space.hardItemList ?? []).map((item) => contractHardRow(item, pictures));
  const softRows = (space.optionalSoftResponseList ?? []).map((item) => contractSoftRow(item, pictures));
  return (
    <>
      {prefix ? null : (
        <SpacePictureHeader
          spaceName={space.spaceUsageName}
          spaceImage={pictures}
          drawProgress={space.drawProgress}
          extData={space.extData}
        />
      )}
      <SkuSection title={`${prefix}硬装清单`} rows={hardRows} navigation={navigation} />
      <SkuSection title={`${prefix}软装清单`} rows={softRows} navigation={navigation} />
    </>
  );
}

/**
 * Both a missing list and one of length 0 take the `null` branch, so the heading doesn't stand
 * above an empty body.
 */
const ServiceSection = ({ serviceItemList, solutionInfo }: ChecklistRecord) =>
  serviceItemList?.length ? (
    <>
      <ListSectionHeader text="服务项目清单" />
      <View style={sectionStyles.body}>
        {serviceItemList.map((item, index) => (
          <ServiceItemBlock
            // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no id and keep their order
            key={index}
            dataSource={item}
            imageArr={[solutionInfo?.reformApartmentUrl]}
            desc={item.priceDesc}
            orderMode
          />
        ))}
      </View>
    </>
  ) : null;

/** Memoized, so that opening a dialog doesn't re-render every row. */
export const ContractChecklist = memo(({ record, purchaseType, navigation }: ContractChecklistProps) => {
  // The `{}` keeps the destructuring from throwing on a record without `solutionInfo`; both names
  // are then undefined and the scheme band is hidden.
  const { solutionName, styleName } = record.solutionInfo ?? {};
  // `Number` lets a type that arrived as text match the constants. A missing type becomes NaN,
  // which equals nothing, so the scheme's name is shown.
  const isValet = [caseValet, goodsValet].some((type) => type === Number(purchaseType));
  // The service items depend on `spaceDesignSelected` too: while it is null neither they nor the
  // spaces appear, but an empty array still lets the services through.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {solutionName && styleName && !isValet ? (
        <View style={styles.scheme}>
          <Text style={styles.caption}>合同签约方案</Text>
          <Text style={styles.name}>{`${solutionName} · ${styleName}`}</Text>
        </View>
      ) : null}
      {record.spaceDesignSelected ? <ServiceSection {...record} /> : null}
      <Gradually>
        {(record.spaceDesignSelected ?? []).map((space, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no id and keep their order
          <SpaceBlock key={index} space={space} navigation={navigation} />
        ))}
      </Gradually>
      {record.orderSource === PLACED_BY_STAFF ? null : (
        <View style={styles.tip}>
          <Image source={HomeDesignImages.exclamation} style={styles.tipIcon} />
          <Text style={styles.tipText}>
            由于光线、角度、出图范围等原因，
            <Text style={styles.warning}>各空间效果图仅供参考，请以实际商品清单为准。</Text>
          </Text>
        </View>
      )}
    </ScrollView>
  );
});

const { p4, p16, p24, p28, p30, p36, p110, p160 } = PreDimens;

/**
 * The bottom padding equals the height of `ConfirmBar`, which lets the last rows scroll clear of
 * it.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: p160 },
  scheme: { ...PreStyles.rowCenter, gap: p30, minHeight: p110, padding: p30 },
  caption: { fontSize: p28, color: Colors.LightDark },
  name: { flex: 1, textAlign: 'right', fontSize: p30, fontWeight: 'bold', color: Colors.Dark },
  tip: { flexDirection: 'row', gap: p16, padding: p30, backgroundColor: PreColors.Orange.orange_17 },
  tipIcon: { width: p28, height: p28, marginTop: p4 },
  tipText: { flex: 1, fontSize: p24, lineHeight: p36, color: Colors.LightDark },
  warning: { color: Colors.Orange },
});
