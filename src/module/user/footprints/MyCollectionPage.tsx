/*
 * Shows the user's collected resources by handing the shared list page its title, empty text and
 * query; loading and opening happen there.
 */
import type { ScreenProps } from 'pre_box';
import { FootprintApi } from './FootprintApi';
import { ResourceListPage, type ResourceListParams } from './ResourceListPage';

export default function MyCollectionPage(props: ScreenProps<ResourceListParams>) {
  return (
    <ResourceListPage
      {...props}
      title="我的收藏"
      emptyText="暂无收藏"
      query={FootprintApi.getQueryUserCollectResource}
    />
  );
}
