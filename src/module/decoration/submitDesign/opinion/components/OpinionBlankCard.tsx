/*
 * Stands in for the opinion list while there are no opinions: a picture, a line of text and a
 * button that calls submitCallback. The card holds no state and leaves it to its parent where the
 * button leads.
 */
import { setting } from '@kelvra/platform';
import { Colors, Dimens } from 'dovra-design';
import { Picture, Press } from 'dovra-design/core';
import { PreStyles } from 'pre_box';
import { StyleSheet, Text, View } from 'react-native';
import { opinionStyles } from './opinionStyles';

/**
 * The picture comes from the static host, whose name is looked up in the settings at each render.
 */
export const OpinionBlankCard = ({ submitCallback }: { submitCallback(): void }) => (
  <View style={styles.card}>
    <Picture
      fallback={null}
      source={{ uri: `${setting('staticHost')}/common-system/staticImage/opinion_blank.png` }}
      style={styles.picture}
    />
    <Text style={opinionStyles.name}>您还没有提交过任何修改意见</Text>
    <Press onPress={submitCallback} style={[PreStyles.center, styles.button]}>
      <Text style={PreStyles.tvNormalWhite}>开始提交意见</Text>
    </Press>
  </View>
);

/**
 * The card's gap alone spaces the picture, text and button, so none of them needs a margin.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', marginTop: Dimens.p300, gap: Dimens.p36 },
  picture: { width: Dimens.p300, height: Dimens.p300 },
  button: {
    width: Dimens.p240,
    height: Dimens.p72,
    borderRadius: Dimens.p20,
    backgroundColor: Colors.Orange,
  },
});
