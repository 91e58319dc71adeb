import type { ComponentType } from 'react';
import type { SectionListProps } from 'react-native';
import { SectionList as ToolkitSectionList } from 'react-native-web';
import { renderScrollComponent } from './listScroll';

// biome-ignore lint/suspicious/noExplicitAny: React Native's lists take rows of any kind
type Props = SectionListProps<any>;
const List = ToolkitSectionList as ComponentType<Props>;

/** In a file of its own: the home alone needs it at once, and the other bundles start without it. */
export const SectionList = (props: Props) => (
  <List renderScrollComponent={renderScrollComponent} {...props} />
);
