import { Picture } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import type { RatioPicture, SizedPicture } from './InfoService';

const width = PreDimens.fill_width;

interface ProportionImageProps extends RatioPicture {
  onClick?: () => void;
}

/** A picture as wide as the window; square when nobody has told its proportions. */
export const ProportionImage = ({ url = '', proportion, onClick }: ProportionImageProps) => (
  <Picture
    source={{ uri: url }}
    resizeMode="contain"
    onPress={onClick}
    style={{ width, height: width * (proportion || 1) }}
  />
);

/** A run of them, from edge to edge. */
export const ProportionImages = ({ pictures }: { pictures: RatioPicture[] }) =>
  pictures.map((picture, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: they never change, and one may come twice
    <ProportionImage key={index} {...picture} />
  ));

/** The same picture for records that tell its width and height. */
export const withProportion = ({ url, width, height }: SizedPicture): RatioPicture => ({
  url,
  proportion: (height || 1) / (width || 1),
});
