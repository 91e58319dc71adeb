import { Pager, Picture, type PictureProps } from 'dovra-design/core';
import { PreColors, PreDimens } from 'pre_box';
import { type ImageStyle, type StyleProp, StyleSheet, Text, View } from 'react-native';
import { staticPicture } from '../staticPicture';

const { fill_width: W } = PreDimens;

export const Paragraph = ({ children }: { children: string }) => (
  <Text style={styles.paragraph}>{children}</Text>
);

export const Caption = ({ children }: { children: string }) => <Text style={styles.caption}>{children}</Text>;

interface StaticImageProps extends Pick<PictureProps, 'placeholder'> {
  name: string;
  /** The window's, by default. */
  width?: number;
  height: number;
  /** The width at which the host shall send it; 0 sends it as it is stored. */
  sentWidth?: number;
  style?: StyleProp<ImageStyle>;
}

/** A fixed picture of the static-content host. Without a placeholder its place stays empty until it comes. */
export const StaticImage = ({
  name,
  width = W,
  height,
  sentWidth = width,
  placeholder,
  style,
}: StaticImageProps) => (
  <Picture
    source={{ uri: staticPicture(name, sentWidth) }}
    placeholder={placeholder}
    fallback={null}
    style={[{ width, height }, style]}
  />
);

interface PictureRowsProps extends Omit<StaticImageProps, 'name' | 'style'> {
  names: string[];
  /** Space to the window's edges. */
  margin?: number;
  rowGap?: number;
}

/** Rounded pictures, two to a row, that reach from margin to margin. */
export const PictureRows = ({
  names,
  margin = PreDimens.p40,
  rowGap = PreDimens.p40,
  ...picture
}: PictureRowsProps) => (
  <View style={[styles.rows, { marginHorizontal: margin, rowGap }]}>
    {names.map((name) => (
      <StaticImage key={name} name={name} {...picture} style={styles.rounded} />
    ))}
  </View>
);

const carouselWidth = 0.52 * W;

/** Pictures that turn one by one, the neighbours in sight; it opens on the second. */
export const Carousel = ({ names }: { names: string[] }) => (
  <Pager
    count={names.length}
    initialPage={1}
    pageWidth={carouselWidth + PreDimens.p20}
    style={styles.carousel}
    renderPage={(index) => (
      <StaticImage
        name={names[index]!}
        width={carouselWidth}
        height={PreDimens.p280}
        sentWidth={0}
        style={styles.carouselPicture}
      />
    )}
  />
);

const styles = StyleSheet.create({
  paragraph: {
    marginTop: PreDimens.p40,
    marginHorizontal: PreDimens.p40,
    fontSize: PreDimens.p28,
    lineHeight: PreDimens.p46,
    color: PreColors.tvGray,
  },
  caption: {
    marginTop: PreDimens.p60,
    fontSize: PreDimens.p28,
    lineHeight: PreDimens.p40,
    fontWeight: 'bold',
    textAlign: 'center',
    color: PreColors.greyishBrown,
  },
  rows: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginTop: PreDimens.p40,
  },
  rounded: { borderRadius: PreDimens.p8 },
  carousel: { width: W, height: PreDimens.p280, marginTop: PreDimens.p40 },
  carouselPicture: { marginHorizontal: PreDimens.p10, borderRadius: PreDimens.p8 },
});
