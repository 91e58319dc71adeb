/*
 * Shows the resources the user has viewed through the shared list page, and wraps the result for
 * page tracking under its own name.
 */
import type { ScreenProps } from 'pre_box';
import { Page } from '@/services/tracking';
import { FootprintApi } from './FootprintApi';
import { ResourceListPage, type ResourceListParams } from './ResourceListPage';

const MyFootPrintPage = (props: ScreenProps<ResourceListParams>) => (
  <ResourceListPage
    {...props}
    title="我的足迹"
    emptyText="暂无足迹"
    query={FootprintApi.getQueryUserFootMarkResource}
  />
);

export default Page({ name: '我的足迹页面' })(MyFootPrintPage);
