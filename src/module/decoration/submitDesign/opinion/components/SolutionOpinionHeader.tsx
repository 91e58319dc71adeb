/*
 * Shows a solution with an optional submit button beside its picture, and below it an optional
 * sentence on the number of opinions and a description. Each part appears only if its prop is
 * given.
 */
import { Press } from 'dovra-design/core';
import { Text, View } from 'react-native';
import { opinionStyles as styles } from './opinionStyles';
import { SolutionRow, type SolutionRowProps } from './SolutionRow';

interface SolutionOpinionHeaderProps extends SolutionRowProps {
  /**
   * Zero hides the sentence as well. The check is a ternary because count && would give the bare 0
   * to a View, which React Native refuses outside a Text.
   */
  count?: number;
  goToCommit?(): void;
  desc?: string;
}

export const SolutionOpinionHeader = ({
  count,
  goToCommit,
  desc,
  ...solution
}: SolutionOpinionHeaderProps) => (
  <View style={styles.intro}>
    <SolutionRow {...solution}>
      {goToCommit && (
        <Press onPress={goToCommit}>
          <Text style={[styles.name, styles.orange]}>提交意见</Text>
        </Press>
      )}
    </SolutionRow>
    {count ? (
      <Text style={styles.grey}>
        您已经针对该方案为用户提交了<Text style={styles.dark}>{count}份</Text>
        修改意见，请注意关注修改意见的进度状态。
      </Text>
    ) : null}
    {desc ? <Text style={styles.grey}>{desc}</Text> : null}
  </View>
);
