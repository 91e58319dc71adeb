import { Dimens } from 'dovra-design';
import { PreImage } from 'pre_box';
import { Image, StyleSheet, Text, View } from 'react-native';
import { look } from '../../look';
import * as UserImages from '../../UserImages';
import type { VoteDesign } from '../DnaVoteService';

const medals = [UserImages.ranking1, UserImages.ranking2, UserImages.ranking3];

export const DnaVoteRankingItem = ({ design, rank }: { design: VoteDesign; rank: number }) => (
  <View style={[look.row, look.underlined, styles.row]}>
    {rank <= medals.length ? (
      <Image source={medals[rank - 1]} aria-label={`第${rank}名`} style={styles.medal} />
    ) : (
      <Text style={[look.title, styles.rank]}>{rank}</Text>
    )}
    <PreImage uri={design.pictureUrl} style={styles.picture} />
    <View style={[look.fill, styles.words]}>
      <Text numberOfLines={2} style={look.text}>
        {design.title}
      </Text>
      <Text style={look.note}>{design.authorName}</Text>
    </View>
    <Text style={[look.title, look.orange]}>{design.pollNum ?? 0}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { gap: Dimens.p24, marginHorizontal: Dimens.p40, paddingVertical: Dimens.p24 },
  medal: { width: Dimens.p56, height: Dimens.p64 },
  rank: { width: Dimens.p56, textAlign: 'center' },
  picture: { width: Dimens.p160, height: Dimens.p112, borderRadius: Dimens.p10 },
  words: { gap: Dimens.p8 },
});
