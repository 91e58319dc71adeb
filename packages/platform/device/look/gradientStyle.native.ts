/*
 * Hands the image text unparsed to React Native's experimental background style.
 */
import type { ViewStyle } from 'react-native';

export const gradientStyle = (image: string): ViewStyle => ({ experimental_backgroundImage: image });
