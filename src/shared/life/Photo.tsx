/*
 * Draws a picture that covers its box, with a default image as fallback.
 */
import { Picture } from 'dovra-design/core';
import { PreColors } from 'pre_box';
import type { ImageStyle, StyleProp } from 'react-native';
import { StyleSheet } from 'react-native';
import { ResImages } from '@/component/res';

/**
 * The caller's style comes last and so wins over the grounding style, background included.
 */
export const Photo = ({ uri, style }: { uri?: string | null; style: StyleProp<ImageStyle> }) => (
  <Picture
    source={{ uri: uri ?? '' }}
    fallback={ResImages.default_img}
    resizeMode="cover"
    style={[styles.photo, style]}
  />
);

const styles = StyleSheet.create({ photo: { overflow: 'hidden', backgroundColor: PreColors.bg } });
