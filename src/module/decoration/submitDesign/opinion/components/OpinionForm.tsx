/*
 * Shows an opinion space by space: a tab bar picks the space, and below it stand its tags as
 * checkboxes and a box for remarks. The form keeps only the index of the open tab; the spaces
 * belong to the parent. An edit builds a changed copy of the list and hands it to onChange, and
 * the parent must pass it back as spaces for the edit to show. Leaving onChange out turns the same
 * layout into a detail view.
 */
import { Colors, Dimens } from 'dovra-design';
import { Press } from 'dovra-design/core';
import { PreColors, PreStyles } from 'pre_box';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { CommitRequestImages } from '../CommitRequestImages';
import type { OpinionSpace } from '../Opinion';
import { isChosen, toggleTag } from '../opinionRules';
import { opinionStyles } from './opinionStyles';
import { SpaceTabBar } from './SpaceTabBar';

interface OpinionFormProps {
  /**
   * The order matters: a tab's index is the index of its space in this list.
   */
  spaces: OpinionSpace[];
  /** Without it the form is read-only. */
  onChange?(spaces: OpinionSpace[]): void;
}

/**
 * Hard tags come before soft ones in a single row of chips, and either list may be missing. A
 * chip's key joins id and name, so tags that share just one of the two stay apart. Taps are
 * handled while the keyboard is up, so a chip or tab responds at once after typing.
 */
export function OpinionForm({ spaces, onChange }: OpinionFormProps) {
  // Stays as it is when the parent passes changed spaces, so an edit doesn't throw the user back
  // to the first tab.
  const [spaceIndex, setSpaceIndex] = useState(0);
  // Undefined for an empty list; the heading then stands alone, with no tabs, chips or text box.
  const space = spaces.at(spaceIndex);
  // Finds the open space by identity and swaps it, leaving the others as the same objects. With
  // spaces [a, b, c] and index 2, the parent gets [a, b, changed], so input made under other tabs
  // is kept. Without onChange nothing happens.
  const change = (changed: OpinionSpace) =>
    onChange?.(spaces.map((other) => (other === space ? changed : other)));

  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      <View style={opinionStyles.intro}>
        <Text style={opinionStyles.heading}>{onChange ? '提交修改意见' : '修改意见详情'}</Text>
        {onChange && (
          <Text style={opinionStyles.grey}>
            您可以在这里帮用户记录他们对方案的修改意见，根据用户的意见内容选择关联的问题标签，如果有更详细的内容可以通过备注补充。
          </Text>
        )}
      </View>
      <View style={opinionStyles.separator} />
      {space && (
        <>
          <SpaceTabBar
            dataSource={spaces.map(({ roomUsageName }) => roomUsageName)}
            tabIndexSelected={spaceIndex}
            tabChangeCallback={setSpaceIndex}
          />
          <View style={styles.chips}>
            {[...(space.hardTagList ?? []), ...(space.softTagList ?? [])].map((tag) => (
              <Press
                key={`${tag.tagId}/${tag.tagName}`}
                role="checkbox"
                aria-checked={isChosen(space, tag)}
                disabled={!onChange}
                onPress={() => change(toggleTag(space, tag))}
                style={[styles.chip, isChosen(space, tag) && styles.chosen]}
              >
                <Text style={[opinionStyles.grey, isChosen(space, tag) && opinionStyles.orange]}>
                  {tag.tagName}
                </Text>
              </Press>
            ))}
          </View>
          <TextInput
            multiline
            readOnly={!onChange}
            value={space.remarks ?? ''}
            onChangeText={(remarks) => change({ ...space, remarks })}
            placeholder={
              onChange ? '如果用户对于此空间分类下有更详细的修改意见，可以在这里帮他们记录' : '暂无备注'
            }
            placeholderTextColor={PreColors.Grey.grey_15}
            style={styles.box}
          />
          {onChange && (
            <View style={[PreStyles.rowCenter, styles.tip]}>
              <Image source={CommitRequestImages.attention} style={styles.tipIcon} />
              <Text style={[PreStyles.tvSmallGrayLight, styles.tipText]}>
                您可以切换不同空间标签，分别输入修改意见后一起提交哦
              </Text>
            </View>
          )}
        </>
      )}
    </ScrollView>
  );
}

/**
 * The text box has a fixed height, and textAlignVertical makes its text start at the top on
 * Android instead of in the middle.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', padding: Dimens.p30, gap: Dimens.p20 },
  chip: {
    paddingVertical: Dimens.p10,
    paddingHorizontal: Dimens.p24,
    borderRadius: Dimens.p32,
    borderWidth: 1,
    borderColor: Colors.Grey,
  },
  chosen: { borderColor: Colors.Orange },
  box: {
    height: Dimens.p400,
    marginHorizontal: Dimens.p30,
    padding: Dimens.p24,
    borderRadius: Dimens.p16,
    textAlignVertical: 'top',
    fontSize: Dimens.p28,
    color: Colors.Dark,
    backgroundColor: Colors.LightGrey,
  },
  tip: { height: Dimens.p100, paddingHorizontal: Dimens.p30, gap: Dimens.p10 },
  tipText: { flexShrink: 1 },
  tipIcon: { width: Dimens.p28, height: Dimens.p28 },
});
