// biome-ignore-all lint/suspicious/noArrayIndexKey: the columns have no ids and keep their order
import { Colors } from 'dovra-design';
import { log, PreDimens } from 'pre_box';
import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { icon_tag } from '../../dnaCase/DnaModuleImages';
import { compareStyles } from '../compareStyles';
import { CompareFrame, columns, SectionBar } from './parts';
import { Strip } from './Strip';
import type { Introduction, SolutionHead } from './tables';

const { p6, p10, p16, p20, p24, p30, p32, p40, p48, p58 } = PreDimens;

interface DnaDescCompareViewProps {
  titleData: SolutionHead[];
  descCompareList: Introduction[];
}

const Tag = ({ text }: { text: string }) => (
  <View style={[compareStyles.row, styles.tag]}>
    <Image source={icon_tag} resizeMode="contain" style={styles.tagMark} />
    <View style={styles.tagLabel}>
      <Text numberOfLines={1} style={styles.tagText}>
        {text}
      </Text>
    </View>
  </View>
);

export function DnaDescCompareView({ titleData, descCompareList }: DnaDescCompareViewProps) {
  const height = p58 * Math.max(0, ...descCompareList.map(({ tagList }) => tagList.length)) + p40;
  useEffect(() => {
    log('开始渲染');
    log(`高度--${height}`);
  }, [height]);
  return (
    <CompareFrame titleData={titleData} noLine>
      <ScrollView>
        <Strip number={1} style={{ height }}>
          {descCompareList.map(({ tagList }, column) => (
            <View key={column} style={columns.wide}>
              {tagList.map((tag) => (
                <Tag key={tag} text={tag} />
              ))}
            </View>
          ))}
        </Strip>
        <SectionBar title="关于这个家" />
        <Strip number={2}>
          {descCompareList.map(({ solutionDesignIdea, advantage }, column) => (
            <View key={column} style={[columns.wide, styles.texts]}>
              {solutionDesignIdea ? (
                <Text style={[compareStyles.text, styles.prose]}>{solutionDesignIdea}</Text>
              ) : null}
              {advantage ? (
                <>
                  <Text style={[compareStyles.heading, compareStyles.gold, styles.advantage]}>亮点</Text>
                  <Text style={[compareStyles.text, compareStyles.gold, styles.prose]}>{advantage}</Text>
                </>
              ) : null}
            </View>
          ))}
        </Strip>
      </ScrollView>
    </CompareFrame>
  );
}

const styles = StyleSheet.create({
  tag: { marginTop: p10 },
  tagMark: { width: p32, height: p48 },
  tagLabel: {
    flexShrink: 1,
    height: p48,
    justifyContent: 'center',
    paddingHorizontal: p16,
    borderTopRightRadius: p6,
    borderBottomRightRadius: p6,
    backgroundColor: Colors.Gold,
  },
  tagText: { fontSize: p24, color: Colors.White },
  texts: { paddingTop: p20, paddingBottom: p40 },
  prose: { lineHeight: p40 },
  advantage: { marginTop: p30, marginBottom: p10 },
});
