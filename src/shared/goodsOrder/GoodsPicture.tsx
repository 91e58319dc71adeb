/*
 * Shows a square product picture, with the default image when the address is missing or empty and
 * as the `Picture`'s fallback.
 */
import { Picture } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { StyleSheet } from 'react-native';
import { ResImages } from '@/component/res';
import { colors } from './looks';

export const GoodsPicture = ({ uri, size = PreDimens.p140 }: { uri?: string; size?: number }) => (
  <Picture
    source={uri ? { uri } : ResImages.default_head}
    fallback={ResImages.default_head}
    resizeMode="cover"
    style={[styles.picture, { width: size, height: size }]}
  />
);

/**
 * `overflow` clips the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  picture: { borderRadius: PreDimens.p12, borderWidth: 1, borderColor: colors.ground, overflow: 'hidden' },
});
