import type { LeaveRule } from '@/component/leavePage';
import { EmptyView } from '@/shared/designEmpty/EmptyView';
import { empty_order } from '../UserImages';

export const backToMine: LeaveRule = { to: 'host', tabBar: 'before' };

export const NoWorkSite = () => (
  <EmptyView image={empty_order} tipTitle="开始施工后您可以在这里查看软硬装的进度" isShowBtn={false} />
);
