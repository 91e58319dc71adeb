/*
 * Puts the image text under its CSS name, which the cast passes as a native style.
 */
import type { ViewStyle } from 'react-native';

export const gradientStyle = (backgroundImage: string) => ({ backgroundImage }) as ViewStyle;
