import { Dimens } from 'dovra-design';
import { PreTouchView } from 'pre_box';
import { StyleSheet, Text } from 'react-native';
import { colors, look } from '../../look';

interface VoteButtonProps {
  hasVote?: boolean;
  isLarge?: boolean;
  onPress(): void;
}

export const VoteButton = ({ hasVote, isLarge, onPress }: VoteButtonProps) => (
  <PreTouchView
    time={1000}
    onPress={onPress}
    style={[look.centred, styles.button, isLarge && styles.large, hasVote && styles.voted]}
  >
    <Text style={[isLarge ? look.title : look.text, hasVote ? look.orange : look.white]}>
      {hasVote ? '已投票' : '投票'}
    </Text>
  </PreTouchView>
);

const styles = StyleSheet.create({
  button: {
    minWidth: Dimens.p136,
    height: Dimens.p56,
    borderRadius: Dimens.p40,
    backgroundColor: colors.amber,
  },
  large: { height: Dimens.p80 },
  voted: { backgroundColor: colors.paleAmber },
});
