import { ScrollView, type ScrollViewProps } from 'react-native';

export const InnerScrollView = (props: ScrollViewProps) => <ScrollView nestedScrollEnabled {...props} />;
