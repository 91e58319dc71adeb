import { createContext, useContext } from 'react';
import { type ImageStyle, Text, type TextProps, type TextStyle, type ViewStyle } from 'react-native';

/** Merged into the styles of a product's details where they don't stand on a white page. */
export interface DetailLook {
  text?: TextStyle;
  line?: ViewStyle;
  attribute?: ViewStyle;
  attributeKey?: TextStyle;
  craftPicture?: ImageStyle;
  /** Of the pieces of a switch set. */
  pieceLabel?: TextStyle;
  piecePicture?: ImageStyle;
}

export const DetailLook = createContext<DetailLook>({});

export const DetailText = ({ style, ...props }: TextProps) => (
  <Text {...props} style={[style, useContext(DetailLook).text]} />
);
