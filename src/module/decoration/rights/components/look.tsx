/*
 * Holds the look that the rights pages share: colours, text and layout styles, and `Remote` for
 * pictures of the service. The type of `Remote` leaves `source` out of its props, so a caller
 * can't bypass the choice between the address and the default picture.
 */
import { Picture } from 'dovra-design/core';
import { PreDimens } from 'pre_box';
import { type ImageProps, StyleSheet } from 'react-native';
import { default_img } from '../RightsImages';

export const rightsColors = {
  ink: '#423F3D',
  grey: '#8D8B8A',
  gold: '#A29174',
  orange: '#ED7100',
  line: '#E3E3E3',
  pale: '#F9F9F9',
} as const;

/**
 * `white` and `centred` set a single property and are meant to be combined; in a style array they
 * have to follow a style that sets the same property.
 */
export const text = StyleSheet.create({
  heading: { fontSize: PreDimens.p36, fontWeight: 'bold', color: rightsColors.ink },
  bold: { fontSize: PreDimens.p28, fontWeight: 'bold', color: rightsColors.ink },
  plain: { fontSize: PreDimens.p28, color: rightsColors.ink },
  note: { fontSize: PreDimens.p24, lineHeight: PreDimens.p38, color: rightsColors.grey },
  link: { fontSize: PreDimens.p28, color: rightsColors.orange },
  white: { color: 'white' },
  centred: { textAlign: 'center' },
});

/**
 * `backdrop` lies outside the flow and fills its parent. Later siblings are painted over it, so it
 * belongs first among the children.
 */
export const layout = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  fill: { flex: 1 },
  paleBar: { backgroundColor: rightsColors.pale },
  row: { flexDirection: 'row', alignItems: 'center' },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  backdrop: { position: 'absolute', width: '100%', height: '100%' },
  divider: { height: PreDimens.p2, marginHorizontal: PreDimens.p40, backgroundColor: rightsColors.line },
});

/** A picture of the service, or the default one without an address. */
export const Remote = ({ uri, ...props }: { uri?: string } & Omit<ImageProps, 'source'>) => (
  <Picture fallback={null} source={uri ? { uri } : default_img} {...props} />
);
