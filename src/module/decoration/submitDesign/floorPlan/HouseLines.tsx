/*
 * Puts a house's building and type names above its flat, layout and size. Empty parts are dropped
 * before joining, so no separator is left hanging: a house without a type name shows its building
 * name with no dot.
 */
import { PreDimens } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { type BuildingHouseInfo, flatName } from '../api/DemandHouse';
import { looks } from '../components/demandLooks';

/** The two lines under a floor plan. */
export function HouseLines({ house, dot = ' · ' }: { house: BuildingHouseInfo; dot?: string }) {
  return (
    <View style={[looks.centered, styles.lines]}>
      <Text style={looks.heading}>{[house.buildingName, house.houseTypeName].filter(Boolean).join(dot)}</Text>
      <Text style={looks.note}>{[flatName(house), house.layout, house.size].filter(Boolean).join('  ')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ lines: { gap: PreDimens.p12, padding: PreDimens.p24 } });
