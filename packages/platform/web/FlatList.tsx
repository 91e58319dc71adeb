import type { ComponentType } from 'react';
import type { FlatListProps } from 'react-native';
import { FlatList as ToolkitFlatList } from 'react-native-web';
import { renderScrollComponent } from './listScroll';

// biome-ignore lint/suspicious/noExplicitAny: React Native's lists take rows of any kind
type Props = FlatListProps<any>;
const List = ToolkitFlatList as ComponentType<Props>;

export const FlatList = (props: Props) => <List renderScrollComponent={renderScrollComponent} {...props} />;
