import { type Navigation, PreColors, PreDimens } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { looks } from '../components/demandLooks';
import { PictureModal } from '../components/PictureModal';
import type { DemandDocument } from '../models/theFourStepModel';
import { DemandPhotoGrid } from './DemandPhotoGrid';

interface Needs {
  description: string;
  documents: DemandDocument[];
}

interface MoreNeedsFormProps extends Needs {
  navigation: Pick<Navigation, 'navigate'>;
  /** A longer text from a record is counted in full, not as 500. */
  showsTrueLength?: boolean;
  onChange(change: Partial<Needs>): void;
}

const MAX_LENGTH = 500;

/** The text and pictures that staff add to a demand. */
export function MoreNeedsForm({
  navigation,
  description,
  documents,
  showsTrueLength,
  onChange,
}: MoreNeedsFormProps) {
  const [previewed, setPreviewed] = useState<number>();
  const { length } = description;
  return (
    <View style={styles.card}>
      <Text style={looks.heading}>如果用户还有其他需求，可在此补充</Text>
      <TextInput
        multiline
        maxLength={MAX_LENGTH}
        placeholder="输入文字信息..."
        placeholderTextColor="#BFBFBF"
        value={description}
        onChangeText={(description) => onChange({ description })}
        style={[looks.text, styles.input]}
      />
      <Text style={[looks.note, styles.counter, length >= MAX_LENGTH && styles.full]}>
        {showsTrueLength ? length : Math.min(length, MAX_LENGTH)}/{MAX_LENGTH}
      </Text>
      <DemandPhotoGrid
        onlyImage
        navigation={navigation}
        fileList={documents}
        onChange={(documents) => onChange({ documents })}
        onPreview={setPreviewed}
      />
      <PictureModal
        pictures={documents.map(({ url }) => url)}
        index={previewed}
        onClose={() => setPreviewed(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingHorizontal: PreDimens.p40,
    paddingVertical: PreDimens.p24,
    backgroundColor: PreColors.white,
  },
  input: {
    height: PreDimens.p300,
    marginTop: PreDimens.p24,
    padding: PreDimens.p24,
    borderRadius: PreDimens.p12,
    textAlignVertical: 'top',
    backgroundColor: PreColors.Grey.grey_8,
  },
  counter: { marginTop: PreDimens.p12, textAlign: 'right' },
  full: { color: '#F5222D' },
});
