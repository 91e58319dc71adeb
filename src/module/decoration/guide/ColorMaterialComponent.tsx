import { statusBarHeight } from '@kelvra/platform';
import { Picture } from 'dovra-design/core';
import { PreColors, PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import type { ProgramGuide } from '../decorate/types';
import { braced, gold, radius, width } from './guideLook';

const diagramHeight = (1.3 * width) / 2;
const sampleSize = (width - 75) / 4;

/** The colours and the materials of the design. */
export function ColorMaterialComponent({ data }: { data: ProgramGuide }) {
  const colors = data.colorTextList ?? [];
  const height = diagramHeight / (colors.length || 1) - 10;
  return (
    <View style={styles.card}>
      <View style={[PreStyles.space_between, styles.colors]}>
        <Picture source={{ uri: data.colorDiagramUrl }} fallback={null} style={styles.diagram} />
        <View>
          {colors.map(({ color, wordColor, colorText }, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a colour may be listed twice
              key={index}
              style={[
                PreStyles.center,
                styles.chip,
                { height, borderRadius: height / 2, backgroundColor: color },
              ]}
            >
              <Text style={[styles.chipText, { color: wordColor || '#F3E1AD' }]}>{braced(colorText)}</Text>
            </View>
          ))}
        </View>
      </View>
      <Text style={[styles.caption, styles.essay]}>{braced(data.colorEssay)}</Text>
      <Picture source={{ uri: data.materialDiagramUrl }} fallback={null} style={styles.materials} />
      <View style={PreStyles.row}>
        {data.materialList?.map(({ materialUrl, materialName }) => (
          <View key={`${materialName}/${materialUrl}`} style={styles.material}>
            <Picture source={{ uri: materialUrl }} fallback={null} style={styles.sample} />
            <Text style={styles.caption}>{braced(materialName)}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    paddingTop: statusBarHeight(),
    paddingBottom: 48,
    backgroundColor: PreColors.white,
  },
  colors: { marginHorizontal: 15 },
  diagram: { width: width / 2, height: diagramHeight, borderRadius: radius },
  chip: { width: width / 2 - 45, marginVertical: 5 },
  chipText: { fontSize: 14 },
  caption: { fontSize: 12, fontWeight: 'bold', textAlign: 'center', color: gold },
  essay: { margin: 24, fontSize: 14, lineHeight: 22 },
  materials: { width: width - 30, height: (width - 30) / 2.7, alignSelf: 'center', borderRadius: radius },
  material: { width: sampleSize, marginTop: 20, marginLeft: 15 },
  sample: { width: sampleSize, height: sampleSize, marginBottom: 8, borderRadius: sampleSize / 2 },
});
