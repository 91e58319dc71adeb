import type { ScreenProps } from 'pre_box';
import { Page } from '@/services/tracking';
import { type FamilyPageParams, Introduction } from './Introduction';

const FamilyAccountInstructionsPage = (props: ScreenProps<FamilyPageParams>) => <Introduction {...props} />;

export default Page({ name: '家庭账号介绍' })(FamilyAccountInstructionsPage);
