import type { ScreenProps } from 'pre_box';
import { Page } from '@/services/tracking';
import { UpdateNotice } from '@/shell';

/** This version has no life content yet. */
const LifePage = (_: ScreenProps) => <UpdateNotice />;

export default Page({ name: '首页-生活', id: 'home_life' })(LifePage);
