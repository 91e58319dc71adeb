import { colors } from '../tab/colors';

/** What the parts of the home feed have in common. */
export const feedColors = {
  ...colors,
  /** What is selected among texts. */
  selected: '#FA8C16',
  grey: '#919191',
  warmGrey: '#8C8279',
  faint: '#B0A89F',
  line: '#E8E4DF',
  /** Stands for content that is loading. */
  bone: '#F5F5F5',
};
