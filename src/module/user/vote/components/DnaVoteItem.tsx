import { setting } from '@kelvra/platform';
import { Dimens } from 'dovra-design';
import { PreImage, PreTouchView } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { colors, look } from '../../look';
import type { VoteDesign } from '../DnaVoteService';
import { VoteButton } from './VoteButton';

interface DnaVoteItemProps {
  design: VoteDesign;
  isLeft: boolean;
  onOpen(): void;
  onVote(): void;
}

const placeholder = () => `${setting('staticHost')}/common-system/staticImage/sample_design.png`;

export function DnaVoteItem({ design, isLeft, onOpen, onVote }: DnaVoteItemProps) {
  const { title, authorName, pictureUrl, pollNum, hasVote } = design;
  return (
    <View style={[styles.cell, isLeft ? styles.left : styles.right]}>
      <PreTouchView aria-label={title} onPress={onOpen} style={styles.card}>
        <View>
          <PreImage uri={pictureUrl || placeholder()} style={styles.picture} />
          <Text numberOfLines={1} style={[look.note, look.white, styles.band]}>
            设计师: {authorName}
          </Text>
        </View>
        <Text numberOfLines={2} style={[look.text, styles.title]}>
          {title}
        </Text>
        <Text style={[look.text, styles.votes, { color: pollNum ? colors.orange : colors.grey }]}>
          {pollNum ?? 0}票
        </Text>
      </PreTouchView>
      <View style={[styles.button, { right: (isLeft ? 10 : 18) + Dimens.p16 }]}>
        <VoteButton hasVote={hasVote} onPress={() => hasVote || onVote()} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { width: Dimens.fill_width / 2, height: Dimens.p540, paddingTop: Dimens.p32 },
  left: { paddingLeft: 18, paddingRight: 10 },
  right: { paddingLeft: 10, paddingRight: 18 },
  card: { flex: 1, borderRadius: Dimens.p16, overflow: 'hidden', backgroundColor: colors.pale },
  picture: { width: '100%', height: Dimens.p310 },
  band: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingHorizontal: Dimens.p16,
    lineHeight: Dimens.p48,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  title: { margin: Dimens.p16, fontWeight: 'bold' },
  votes: { position: 'absolute', left: Dimens.p16, bottom: Dimens.p20, lineHeight: Dimens.p56 },
  button: { position: 'absolute', bottom: Dimens.p20 },
});
