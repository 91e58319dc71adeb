/*
 * Shows the thinking behind a design in a panel of fixed height whose content scrolls: tags first,
 * then the design idea and the advantages. DNATipsCard mounts it above its own body only while the
 * owner has it open. Each part drops out when its data is missing, so partial data leaves no empty
 * heading.
 */
import { PreColors, PreDimens, PreStyles } from 'pre_box';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import * as DnaCaseImages from '../DnaCaseImages';
import type { SchemeDetail } from '../types';

export type DesignData = Pick<SchemeDetail, 'tagList' | 'solutionDesignIdea' | 'advantage'>;

/**
 * Undefined and empty text both give null, so the heading goes too and the container's gap adds no
 * blank space.
 */
const Paragraph = ({ heading, text }: { heading: string; text?: string }) =>
  text ? (
    <View>
      <Text style={PreStyles.tvBlack32Bold}>{heading}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  ) : null;

/**
 * The ternary on the length matters: with && an empty tag list would put a bare 0 into the
 * ScrollView, and React Native does not accept text outside Text.
 */
export const DesignPanel = ({ tagList, solutionDesignIdea, advantage }: DesignData) => (
  <View style={styles.panel}>
    <ScrollView contentContainerStyle={styles.content}>
      {tagList?.length ? (
        <View style={styles.tags}>
          {withKeys(tagList).map(({ item, key }) => (
            <View key={key} style={PreStyles.row}>
              <Image source={DnaCaseImages.tag_head} resizeMode="stretch" style={styles.tagHead} />
              <Text style={styles.tag}>{item}</Text>
            </View>
          ))}
        </View>
      ) : null}
      <Paragraph heading="关于这个家" text={solutionDesignIdea} />
      <Paragraph heading="亮点" text={advantage} />
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  panel: { height: PreDimens.p650, backgroundColor: 'rgba(246, 246, 245, 0.96)' },
  content: { padding: PreDimens.p36, gap: PreDimens.p36 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: PreDimens.p16 },
  tagHead: { width: PreDimens.p10, height: PreDimens.p44 },
  tag: {
    paddingHorizontal: PreDimens.p16,
    fontSize: PreDimens.p24,
    lineHeight: PreDimens.p44,
    color: PreColors.white,
    backgroundColor: PreColors.bgLighOrange,
  },
  text: { ...PreStyles.tvGray28, marginTop: PreDimens.p12, lineHeight: PreDimens.p46 },
});
