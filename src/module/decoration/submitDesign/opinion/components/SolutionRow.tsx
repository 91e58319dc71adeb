/*
 * Lays out a solution as a picture beside its title and subtitle, with room for children below
 * them. The header and the order card share it and differ in what they pass as children: a submit
 * button or a count of opinions.
 */
import { Dimens, Image } from 'dovra-design';
import { emptyRoom } from 'dovra-design/core';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { opinionStyles } from './opinionStyles';

export interface SolutionRowProps {
  title?: string;
  subTitle?: string;
  imageURL?: string;
}

export const SolutionRow = ({
  title,
  subTitle,
  imageURL,
  children,
}: SolutionRowProps & { children?: ReactNode }) => (
  <View style={styles.row}>
    <Image
      source={{ uri: imageURL }}
      defaultSource={emptyRoom}
      cornerRadius={Dimens.p32}
      style={styles.picture}
    />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={opinionStyles.name}>
        {title}
      </Text>
      <Text style={[opinionStyles.grey, styles.subTitle]}>{subTitle}</Text>
      {children}
    </View>
  </View>
);

/**
 * The text column stretches to the picture's height, and the subtitle takes the free space in it,
 * which pushes the children to the bottom edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Dimens.p30 },
  picture: { width: Dimens.p280, height: Dimens.p196 },
  texts: { width: Dimens.p350, paddingVertical: Dimens.p10 },
  subTitle: { flex: 1, marginTop: Dimens.p8 },
});
