/*
 * Draws the top part of a case's detail: the picture carousel, the name with its tags, the design
 * idea, and the floor plans behind a row of tabs. The case comes in whole as a prop, and the one
 * piece of state is which floor plan is selected. A press on the plan hands the complete list of
 * plans to the picture browser, so the reader can go on to the others from there.
 */
import { Press } from 'dovra-design/core';
import { PreColors, PreDimens, PreImage, PreStyles } from 'pre_box';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { withKeys } from '@/component/list/withKeys';
import type { Solution } from '../../decorate/types';
import { UnderlinedTab } from '../components/UnderlinedTab';
import { CasePictureCarousel } from './CasePictureCarousel';
import { browsePictures } from './caseViewers';

/**
 * The tabs and the browser work on the same plans array, so the selected index means the same plan
 * in both. With plans A, B and C and the second tab chosen, selected is 1 and the browser opens at
 * B.
 */
function FloorPlans({ apartmentImageList }: Pick<Solution, 'apartmentImageList'>) {
  // The index is not reset when the plans change; it starts at 0 again when the component is
  // mounted anew, which the detail page brings about by keying its scroll view by the case id.
  const [selected, setSelected] = useState(0);
  // The pictures are renamed to the url and caption shape that browsePictures takes; a missing
  // list becomes an empty one.
  const plans = (apartmentImageList ?? []).map(({ value, copyWriter }) => ({
    url: value,
    caption: copyWriter,
  }));
  // Undefined when there are no plans or the index lies past the end. The square area then stays,
  // empty and without a press.
  const plan = plans[selected];
  return (
    <>
      <View role="tablist" style={styles.labels}>
        {withKeys(plans).map(({ item, index, key }) => (
          <UnderlinedTab
            key={key}
            label={item.caption}
            isSelected={index === selected}
            onPress={() => setSelected(index)}
          />
        ))}
      </View>
      <View style={styles.plan}>
        {plan ? (
          <Press aria-label="查看户型图" guard={500} onPress={() => browsePictures(selected, plans)}>
            <PreImage uri={plan.url} resizeMode="contain" style={styles.plan} />
          </Press>
        ) : null}
      </View>
    </>
  );
}

/**
 * The style name, if there is one, leads the tags in a filled colour and is not part of tagList.
 */
export function CaseDetailHeader({ solution }: { solution: Solution }) {
  const { solutionName, solutionStyleName, tagList, solutionDesignIdea } = solution;
  return (
    <>
      <CasePictureCarousel solution={solution} />
      <View style={styles.texts}>
        <Text style={styles.name}>{solutionName}</Text>
        <View style={styles.tags}>
          {solutionStyleName ? <Text style={[styles.tag, styles.styleTag]}>{solutionStyleName}</Text> : null}
          {withKeys(tagList).map(({ item, key }) => (
            <Text key={key} style={styles.tag}>
              {item}
            </Text>
          ))}
        </View>
        <Text style={styles.heading}>设计理念</Text>
        <View style={PreStyles.line} />
        <Text style={styles.idea}>{solutionDesignIdea}</Text>
      </View>
      <FloorPlans apartmentImageList={solution.apartmentImageList} />
    </>
  );
}

/**
 * The plan style gives a square as wide as the screen and is used for both the frame and the
 * picture, so the layout does not jump between having a plan and having none.
 */
const styles = StyleSheet.create({
  texts: { padding: PreDimens.p30 },
  name: { fontSize: PreDimens.p44, fontWeight: 'bold', color: PreColors.tvBlack4 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: PreDimens.p16, marginTop: PreDimens.p20 },
  tag: {
    paddingHorizontal: PreDimens.p20,
    borderRadius: PreDimens.p22,
    overflow: 'hidden',
    fontSize: PreDimens.p24,
    lineHeight: PreDimens.p44,
    color: PreColors.Orange.orange_4,
    backgroundColor: PreColors.Orange.orange_12,
  },
  styleTag: { color: PreColors.white, backgroundColor: PreColors.Orange.orange_2 },
  heading: { ...PreStyles.tvBlack32Bold, marginTop: PreDimens.p48, marginBottom: PreDimens.p24 },
  idea: { ...PreStyles.tvGray28, marginTop: PreDimens.p24, lineHeight: PreDimens.p48 },
  labels: { flexDirection: 'row', height: PreDimens.p90 },
  plan: { width: PreDimens.fill_width, height: PreDimens.fill_width },
});
