/*
 * Sets up LevelSheet for four levels whose lists are nested in one another: a province has its
 * `cityList`, a city its `buildingList`, an estate its `zoneList`. The whole tree comes with
 * `data`, so no level loads anything. A code user can instead type a community at the end of the
 * first three lists; that way reports through `editCallBack` and not through `onSelectedCallBack`.
 */
import { PreColors, PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import type { Province } from '../HomeBuildingService';
import { LevelSheet } from './LevelSheet';
import { type CommunityNames, TypedCommunityRow } from './TypedCommunityRow';

/**
 * Taken from `Province` by index, so these types follow the nested lists of the service.
 */
export type City = Province['cityList'][number];
export type Estate = City['buildingList'][number];
export type Zone = Estate['zoneList'][number];

export interface HouseSelectModalProps {
  showHouseSelectMode: boolean;
  /**
   * Without data the list of provinces is empty.
   */
  data?: readonly Province[] | null;
  seletedProvince?: Province;
  seletedCity?: City;
  seletedHouse?: Estate;
  seletedPartition?: Zone;
  /**
   * The four picks from the top level down, followed by 4 for the number of levels; the sheet
   * closes right after.
   */
  onSelectedCallBack: (province: Province, city: City, community: Estate, zone: Zone, level: 4) => void;
  cancelModal: () => void;

  /** Lets the owner type a community that is not listed. */
  isCodeUser?: boolean;
  /** What was typed before; while it is there the fields show. */
  editBuildingInfo?: CommunityNames | null;
  /**
   * Called by the button for typing by hand. The fields appear only when the parent then sets
   * `editBuildingInfo`.
   */
  showCardHouseInfo?: () => void;
  /**
   * Submitting does not close the sheet, so the parent has to do that.
   */
  editCallBack?: (province: string, city: string, community: string) => void;
  /**
   * Fills the typed field only while no province is picked; a pick goes first.
   */
  provinceInput?: string;
  cityInput?: string;
}

/**
 * Index of the last entry in `levels`. There the community is already picked, so the row for
 * typing one is left out.
 */
const zoneStep = 3;

/** Picks the community of a house, from the province down to the part of the community. */
export function HouseSelectModal(props: HouseSelectModalProps) {
  // Even an empty `editBuildingInfo` object counts as typed: it shows the fields and removes the
  // notice under the list.
  const { data, isCodeUser, editBuildingInfo } = props;
  return (
    <LevelSheet<[Province, City, Estate, Zone]>
      visible={props.showHouseSelectMode}
      levels={[
        { name: '省', label: ({ provinceName }) => provinceName, items: () => data ?? [] },
        { name: '市', label: ({ cityName }) => cityName, items: ([province]) => province.cityList },
        { name: '小区', label: ({ buildingName }) => buildingName, items: ([, city]) => city.buildingList },
        { name: '分区', label: ({ zoneName }) => zoneName, items: ([, , estate]) => estate.zoneList },
      ]}
      picked={[props.seletedProvince, props.seletedCity, props.seletedHouse, props.seletedPartition]}
      onDone={(picks) => props.onSelectedCallBack(...picks, 4)}
      onClose={props.cancelModal}
      renderListEnd={({ step, picks: [province, city], showToast }) =>
        isCodeUser && step !== zoneStep ? (
          <TypedCommunityRow
            typed={editBuildingInfo}
            province={province?.provinceName ?? props.provinceInput}
            city={city?.cityName ?? props.cityInput}
            onOpen={props.showCardHouseInfo}
            onSubmit={props.editCallBack}
            showToast={showToast}
          />
        ) : null
      }
      renderFooter={editBuildingInfo ? undefined : () => <CoverageNotice />}
    />
  );
}

const CoverageNotice = () => (
  <View style={styles.notice}>
    <Text style={styles.text}>如果Tavora的服务暂未覆盖到您的小区，还请见谅。</Text>
    <Text style={styles.text}>我们会继续努力扩大服务范围，希望未来能够为您服务。</Text>
  </View>
);

const styles = StyleSheet.create({
  notice: { paddingVertical: PreDimens.p24 },
  text: {
    fontSize: PreDimens.p24,
    lineHeight: PreDimens.p40,
    color: PreColors.warmGrey,
    textAlign: 'center',
  },
});
