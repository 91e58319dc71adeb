export { ScrollView } from 'react-native';
export { FlatList, type FlatListProps } from './FlatList';
export { InnerScrollView } from './InnerScrollView';
export { RefreshLayout, type RefreshLayoutProps } from './RefreshLayout';
export { RefreshListView, type RefreshListViewProps } from './RefreshListView';
export { RefreshScrollView, type RefreshScrollViewProps } from './RefreshScrollView';
export { ViewPager, ViewPager as RecyclerViewPager, type ViewPagerProps } from './ViewPager';
