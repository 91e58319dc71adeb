import { ScrollView, type ScrollViewProps } from 'react-native';

/** A scroll view that stands inside another one. */
export const InnerScrollView = (props: ScrollViewProps) => <ScrollView nestedScrollEnabled {...props} />;
