export { RefreshScrollView as PullToRefresh, ViewPager as PreViewPage } from 'dovra-design';
export { PreListView, type PreListViewProps } from './PreListView';
export { PreWebListView, type PreWebListViewProps } from './PreWebListView';
