import { StyleSheet, TextInput, View } from 'react-native';
import { placeholderColor } from '../../components/fieldStyles';
import { HouseNoFields } from '../../components/HouseNoInput';
import { digitsOf } from '../../components/ItemInput';
import * as HouseImages from '../../HouseImages';
import type { TypedAddress } from '../../typedAddress';
import { FieldRow, fieldStyles } from './FieldRow';

type TypedFlat = Pick<TypedAddress, 'houseNo' | 'area'>;

/** A flat in a community that the service doesn't know. */
export const TypedFlatRows = ({
  houseNo,
  area,
  onChange,
}: TypedFlat & { onChange: (values: Partial<TypedFlat>) => void }) => (
  <>
    <FieldRow icon={HouseImages.icon_building} label="楼栋房号">
      <View style={styles.parts}>
        <HouseNoFields houseNo={houseNo} onChange={(changed) => onChange({ houseNo: changed })} />
      </View>
    </FieldRow>
    <FieldRow icon={HouseImages.icon_floor} label="户型面积(㎡)">
      <TextInput
        aria-label="户型面积"
        value={area}
        maxLength={20}
        placeholder="请输入户型面积"
        placeholderTextColor={placeholderColor}
        keyboardType="number-pad"
        onChangeText={(text) => onChange({ area: digitsOf(text) })}
        style={fieldStyles.value}
      />
    </FieldRow>
  </>
);

const styles = StyleSheet.create({ parts: { flex: 1 } });
