import { Colors } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, Text, View } from 'react-native';
import { default_img } from '../../dnaCase/DnaModuleImages';
import { showPictures } from '../../sku/showPictures';
import { compareStyles } from '../compareStyles';
import { Strip, Strips } from './Strip';
import type { SolutionHead } from './tables';

interface AlbumPictureProps {
  uri?: string;
  /** What a press shows in the viewer; by default the picture itself. */
  album?: (string | undefined)[];
  style: StyleProp<ImageStyle>;
  children?: ReactNode;
}

export const AlbumPicture = ({ uri, album = [uri], style, children }: AlbumPictureProps) => (
  <Press aria-label={children ? undefined : '查看大图'} guard={1500} onPress={() => showPictures(album)}>
    <Picture source={{ uri }} placeholder={default_img} style={style} />
    {children}
  </Press>
);

export const SectionBar = ({ title }: { title: string }) => (
  <View style={styles.section}>
    <Text role="heading" style={compareStyles.heading}>
      {title}
    </Text>
  </View>
);

interface CompareFrameProps {
  titleData: SolutionHead[];
  /** The view's first column holds labels, and its columns stand closer. */
  hasLabels?: boolean;
  noLine?: boolean;
  children: ReactNode;
}

/** The solutions' heads as strip 0, over a body whose strips follow it. */
export const CompareFrame = ({ titleData, hasLabels, noLine, children }: CompareFrameProps) => (
  <Strips>
    <Strip
      number={0}
      style={[styles.heads, !noLine && styles.line]}
      contentContainerStyle={hasLabels && styles.afterLabels}
    >
      {titleData.map(({ solutionName, solutionHeadImgURL }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the columns have no ids and keep their order
        <View key={index} style={hasLabels ? columns.close : columns.wide}>
          <AlbumPicture uri={solutionHeadImgURL} style={styles.headPicture}>
            <Text numberOfLines={1} style={[compareStyles.heading, compareStyles.gold, styles.name]}>
              {solutionName}
            </Text>
          </AlbumPicture>
        </View>
      ))}
    </Strip>
    {children}
  </Strips>
);

const { p2, p10, p12, p20, p24, p30, p40, p80, p146, p180, p260, p280 } = PreDimens;

export const columns = StyleSheet.create({
  close: { width: p260, marginRight: p20 },
  wide: { width: p260, marginHorizontal: p40 },
});

const styles = StyleSheet.create({
  heads: { flexGrow: 0, flexShrink: 0, height: p280 },
  line: { borderBottomWidth: p2, borderColor: Colors.Thin },
  afterLabels: { paddingLeft: p146 },
  headPicture: { width: p260, height: p180, marginTop: p24, borderRadius: p10 },
  name: { marginTop: p12, textAlign: 'center' },
  section: { height: p80, justifyContent: 'center', paddingLeft: p30, backgroundColor: Colors.LightGrey },
});
